/*
 * Holds the sizes shared by drawing and placing a tooltip, and the hints' names.
 */
import { SIZES } from '../../foundation/constants/style';

/**
 * Equal to the height: the arrow is a square that gets rotated.
 */
export const TOOLTIP_ARROW_WIDTH = SIZES.s_8;
export const TOOLTIP_ARROW_HEIGHT = SIZES.s_8;
export const TOOLTIP_DISTANCE_FROM_PARENT_COMPONENT = SIZES.s_10;

/** The names by which hints take turns and are counted on the device. */
export const TOOLTIP_TYPES = {
  batteryLowTooltip: 'SDK_BATTERY_LOW_TOOLTIP',
  batteryChargingTooltip: 'SDK_BATTERY_CHARGING_TOOLTIP',
  parallelGameNudgeTooltip: 'PARALLEL_GAME_NUDGE_TOOLTIP',
  addCashTooltip: 'ADD_CASH_TOOLTIP',
  markLastGameTooltip: 'MARK_LAST_GAME_TOOLTIP',
  parallelGameNudgeBrandMessageTooltip: 'PARALLEL_GAME_NUDGE_BRAND_MESSAGE_TOOLTIP',
  poolPrizeUpdatedTooltip: 'POOL_PRIZE_UPDATED_TOOLTIP',
} as const;
/**
 * The union of the values, not the keys: 'ADD_CASH_TOOLTIP' fits, 'addCashTooltip' doesn't.
 */
export type TooltipType = (typeof TOOLTIP_TYPES)[keyof typeof TOOLTIP_TYPES];
