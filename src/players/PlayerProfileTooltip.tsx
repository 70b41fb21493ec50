import { TOOLTIP_TYPES, TOOLTIPS_VISIBILITY_DURATION } from '@/constants/tooltips';
import { useResourceController } from '@/locale';
import { type TableArbiter, useTableTooltip } from '@/overlays/tooltips/useTableTooltip';
import { TooltipBubble } from '@/ui/TooltipBubble';
import { TooltipNote } from '@/ui/TooltipNote';

const textKeys = {
  heading: 'PlayerProfile.Tooltip.Header',
  details: 'PlayerProfile.Tooltip.Details',
} as const;

const { PLAYER_PROFILE_TOOLTIP } = TOOLTIP_TYPES;

interface PlayerProfileTooltipProps {
  GUIElementsController: { getInstance(): TableArbiter };
}

/** Tells players, below a seat, that it leads to a profile. */
export function PlayerProfileTooltip({ GUIElementsController }: PlayerProfileTooltipProps) {
  const texts = useResourceController(textKeys);
  const tooltip = useTableTooltip(GUIElementsController.getInstance(), PLAYER_PROFILE_TOOLTIP);
  return (
    <TooltipBubble
      isVisible={tooltip.isVisible}
      displayDuration={TOOLTIPS_VISIBILITY_DURATION[PLAYER_PROFILE_TOOLTIP]}
      onClose={tooltip.close}
      content={(close) => (
        <TooltipNote heading={texts.heading} text={texts.details} onClose={close} />
      )}
    >
      {null}
    </TooltipBubble>
  );
}
