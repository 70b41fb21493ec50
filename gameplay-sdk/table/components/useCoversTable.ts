import { useEffect } from 'react';
import { ANIMATION_TIME } from '../../foundation/constants/tableTimes';
import { GUIElementsController } from '../../foundation/guiElementsController';
import { resetTooltipState } from '../../store/tooltipActions';

let uncoveredAt = Number.NEGATIVE_INFINITY;

/** For a dialog, a menu or a sheet: while it is open, hints stay away. */
export function useCoversTable(isOpen: boolean) {
  useEffect(() => {
    if (!isOpen) return;
    resetTooltipState();
    GUIElementsController.getInstance().setIsAnyModalVisible(true);
    return () => {
      uncoveredAt = Date.now();
      GUIElementsController.getInstance().setIsAnyModalVisible(false);
    };
  }, [isOpen]);
}

/**
 * Whether a touch of the table comes so soon that it was meant for what lay over it: the second half
 * of a double tap, or a tap on a sheet that gave way.
 */
export const isTouchedUnawares = (): boolean => Date.now() - uncoveredAt < ANIMATION_TIME.md;
