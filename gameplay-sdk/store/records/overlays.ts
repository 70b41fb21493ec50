import type { HIDING_INFO_BEFORE_TOSS_TABLE_STATES } from '../../foundation/constants/host';
import type { TOOLTIP_DIRECTION, TOOLTIP_THEMES } from '../../foundation/constants/tooltips';

export interface Tooltip {
  showTooltip: boolean;
  message: string;
  parentXCoordinate: number;
  parentYCoordinate: number;
  parentWidth: number;
  parentHeight: number;
  theme: (typeof TOOLTIP_THEMES)[keyof typeof TOOLTIP_THEMES];
  direction: (typeof TOOLTIP_DIRECTION)[keyof typeof TOOLTIP_DIRECTION];
  showCloseIcon: boolean;
  arrowPosition: 'start' | 'center' | 'end';
  imageProperties?: { imageUrl: unknown; imageWidth: number; imageHeight: number };
  /** Milliseconds until it hides. */
  duration?: number;
}

/** What a table shows while it hides its players before the toss. Progress runs from 0 to 100. */
export interface PreTossTable {
  isEnabledForThisTable: boolean;
  state: keyof typeof HIDING_INFO_BEFORE_TOSS_TABLE_STATES | null;
  progressBarValue: number;
  messageToDisplay: string;
  gameBubbleProgressValue: number;
}
