/*
 * Joins the shared arbitration to the tooltip counters and adds how long the tooltip stays.
 */
import {
  type GUI_ELEMENTS_PRIORITY_MAP,
  TOOLTIP_VISIBILITY_KEY_MAP,
  TOOLTIPS_VISIBILITY_DURATION,
} from '@/constants/tooltips';
import { getShowTooltipBasedOnASCount, incrementTooltipCountAs } from './tooltipCounts';
import { type Occasion, useArbitration } from './useArbitration';

type Tooltip = keyof typeof TOOLTIP_VISIBILITY_KEY_MAP & keyof typeof GUI_ELEMENTS_PRIORITY_MAP;

/**
 * Made once, outside the hook: its functions are effect dependencies in `useArbitration`, and new
 * ones at each render would start the offer over.
 */
const count = {
  mayShow: getShowTooltipBasedOnASCount,
  increment: (id: Tooltip) => incrementTooltipCountAs(TOOLTIP_VISIBILITY_KEY_MAP[id]),
};

/** For the `TooltipBubble` of a tooltip that waits until it may have the player's attention. */
export function useArbitratedTooltip(id: Tooltip, occasion: Occasion) {
  const { isVisible, close } = useArbitration(id, occasion, count);
  return { isVisible, onClose: close, displayDuration: TOOLTIPS_VISIBILITY_DURATION[id] };
}
