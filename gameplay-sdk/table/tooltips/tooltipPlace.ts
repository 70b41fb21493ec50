/*
 * Works out where a tooltip goes beside its control and where its arrow sits on the tooltip. The
 * corner comes first, in screen coordinates and held back at the screen's edges; the arrow is then
 * computed from that final corner, so it still aims at the control when the tooltip was pushed
 * aside. Both are pure functions of their arguments and the shared sizes.
 */
import { TOOLTIP_DIRECTION } from '../../foundation/constants/tooltips';
import type { Tooltip } from '../../store/records/overlays';
import {
  TOOLTIP_ARROW_HEIGHT,
  TOOLTIP_ARROW_WIDTH,
  TOOLTIP_DISTANCE_FROM_PARENT_COMPONENT,
} from './tooltipConstants';

type Direction = Tooltip['direction'];

/** The upper left corner of a tooltip beside its control. */
export function getUpdatedTooltipCoordinates(
  direction: Direction,
  parentX: number,
  parentY: number,
  width: number,
  height: number,
  parentWidth: number,
  parentHeight: number,
  screenWidth: number,
  screenHeight: number,
): { x: number; y: number } {
  const gap = TOOLTIP_DISTANCE_FROM_PARENT_COMPONENT;
  // A tooltip 200 wide under a control at 300 that is 100 wide starts at 300 + 50 - 100 = 250.
  // With the control at 10 the sum is -40, and 0 is used.
  const centredX = Math.max(parentX + parentWidth / 2 - width / 2, 0);
  const centredY = Math.max(parentY + parentHeight / 2 - height / 2, 0);
  switch (direction) {
    case TOOLTIP_DIRECTION.TOP:
      return { x: centredX, y: Math.max(parentY - (height + TOOLTIP_ARROW_HEIGHT + gap), 0) };
    case TOOLTIP_DIRECTION.BOTTOM:
      // On a screen 360 high, a tooltip of 30 under a control that ends at 360 is held at 330 less
      // the arrow's height.
      return {
        x: centredX,
        y: Math.min(parentY + parentHeight + gap, screenHeight - height - TOOLTIP_ARROW_HEIGHT),
      };
    case TOOLTIP_DIRECTION.LEFT:
      return { x: Math.max(parentX - (TOOLTIP_ARROW_WIDTH + width + gap), 0), y: centredY };
    case TOOLTIP_DIRECTION.RIGHT:
      return {
        x: Math.min(
          parentX + parentWidth + TOOLTIP_ARROW_WIDTH + gap,
          screenWidth - width - TOOLTIP_ARROW_WIDTH,
        ),
        y: centredY,
      };
    default:
      return { x: 0, y: 0 };
  }
}

export interface Arrow {
  translateX: number;
  translateY: number;
  rotation: string;
  /** Which of the tooltip's three colours it continues. */
  stop: 0 | 1 | 2;
}

/** A part of the control's width at which the arrow points. */
const DIVISORS = { start: 6, center: 2, end: 1.25 } as const;

/** The arrow is a small square that stands half out of the edge towards the control. */
export function arrowOf(
  { direction, parentXCoordinate, parentWidth, arrowPosition }: Tooltip,
  frame: { x: number; width: number; height: number },
): Arrow {
  // From the tooltip's left edge to the arrow's. For 'end', a control at 500 that is 100 wide is
  // met at 500 + 100 / 1.25 = 580; with the tooltip at 450 that is 130 inside it, less half an
  // arrow to centre it.
  const along =
    parentXCoordinate -
    frame.x +
    parentWidth / (DIVISORS[arrowPosition] ?? DIVISORS.center) -
    TOOLTIP_ARROW_WIDTH / 2;
  const middle = frame.height / 2 - TOOLTIP_ARROW_WIDTH / 2;
  // Shifting by half the square puts its centre on the edge.
  const half = TOOLTIP_ARROW_HEIGHT / 2;
  switch (direction) {
    case TOOLTIP_DIRECTION.TOP:
      return { translateX: along, translateY: frame.height - half, rotation: '45deg', stop: 2 };
    case TOOLTIP_DIRECTION.BOTTOM:
      return { translateX: along, translateY: -half, rotation: '225deg', stop: 0 };
    case TOOLTIP_DIRECTION.RIGHT:
      return { translateX: -half, translateY: middle, rotation: '135deg', stop: 1 };
    case TOOLTIP_DIRECTION.LEFT:
      return { translateX: frame.width - half, translateY: middle, rotation: '-45deg', stop: 1 };
  }
}
