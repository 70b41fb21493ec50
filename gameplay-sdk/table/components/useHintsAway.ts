import { useEffect } from 'react';
import { GUIElementsController } from '../../foundation/GUIElementsController';
import { resetTooltipState } from '../../store/tooltipActions';

/** Hints stay away while a dialog, a menu or a sheet is open. */
export function useHintsAway(isOpen: boolean) {
  useEffect(() => {
    if (!isOpen) return;
    resetTooltipState();
    GUIElementsController.getInstance().setIsAnyModalVisible(true);
    return () => GUIElementsController.getInstance().setIsAnyModalVisible(false);
  }, [isOpen]);
}
