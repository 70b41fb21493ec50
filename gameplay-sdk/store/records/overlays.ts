import type { HIDING_INFO_BEFORE_TOSS_TABLE_STATES } from '../../foundation/constants/host';

export interface Tooltip {
  showTooltip: boolean;
  message: string;
  parentXCoordinate: number;
  parentYCoordinate: number;
  parentWidth: number;
  parentHeight: number;
  theme: 'danger' | 'warning' | 'success' | 'info';
  /** The side of its control on which the tooltip sits. */
  direction: 'top' | 'bottom' | 'right' | 'left';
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
