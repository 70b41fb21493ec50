import { UNICODE_SYMBOLS } from '../locale/symbols';
import { SIZES } from './style';

export const TOOLTIP_THEMES = {
  DANGER: 'danger',
  WARNING: 'warning',
  SUCCESS: 'success',
  INFO: 'info',
} as const;

/** The side of its control on which a tooltip sits. */
export const TOOLTIP_DIRECTION = {
  TOP: 'top',
  BOTTOM: 'bottom',
  RIGHT: 'right',
  LEFT: 'left',
} as const;

/** Of the tooltips that ask to be shown, the one with the highest number may. */
export const TOOLTIP_PRIORITY = {
  PARALLEL_GAME_NUDGE_PRIORITY: 1,
  MARK_LAST_GAME: 2,
  ADD_CASH_TOOLTIP: 3,
  PARALLEL_GAME_NUDGE_BRAND_MESSAGE_PRIORITY: 8,
  BATTERY_CHARGING_TOOLTIP: 9,
  BATTERY_LOW_TOOLTIP: 10,
  POOL_PRIZE_UPDATED_TOOLTIP: 11,
} as const;

/** How often a tooltip shows on one device, ever. */
export const MAX_TOOLTIP_SHOW_COUNT = { DEFAULT: 3, MARK_LAST_GAME: 1 } as const;

// All durations are milliseconds.
export const TOOLTIP_DURATION = {
  BATTERY_TOOLTIP_DURATION: 1500,
  ADD_CASH_TOOLTIP_DURATION: 1500,
  MARK_LAST_GAME_TOOLTIP_DURATION: 3000,
} as const;
export const DEFAULT_TOOLTIP_DELAY = 1000;

/** The nudge to play a second game. Its message is the one at the number of nudges already seen. */
export const PARALLEL_GAME_NUDGE_PROPERTIES = {
  PARALLEL_GAME_NUDGE_MESSAGES: [
    {
      title: `Add a new game ${UNICODE_SYMBOLS.sparkles}`,
      subTitle: 'Play multiple games at once',
    },
    {
      title: `Play multiple games ${UNICODE_SYMBOLS.sparkles}`,
      subTitle: 'Try this and earn more in less time',
    },
    {
      title: `Waiting for your turn? ${UNICODE_SYMBOLS.sparkles}`,
      subTitle: 'Play multiple games while you wait',
    },
  ],
  /** Whoever won the toss isn't waiting for a turn. */
  PARALLEL_GAME_NUDGE_MESSAGES_EXCEPTION_INDEX: 2,
  NUDGE_ANIM_DURATIONS: { BOUNCE_ANIM_DURATION: 1200, OPACITY_ANIM_DURATION: 200 },
  PARALLEL_GAME_NUDGE_DELAY: { SHOW_NUDGE_DELAY: 3000, HIDE_NUDGE_DELAY: 5000 },
  PARALLEL_GAME_NUDGE_COUNT: 'PARALLEL_GAME_NUDGE_COUNT',
  BOUNCE_ANIM_DEFAULT_VALUE: SIZES.s_18,
  BOUNCE_ANIM_TRAVEL_VALUE: SIZES.s_8,
  OPACITY_ANIM_DEFAULT_VALUE: 0,
  OPACITY_ANIM_TRAVEL_VALUE: 1,
} as const;
