import { SIZES } from './style';

// All durations are milliseconds.

export const TOAST_DURATIONS = { SHORT: 1000, MEDIUM: 2000, LONG: 3000, EXTRA_LONG: 5000 } as const;
export const GENERAL_DELAY = { SHORT: 100, MEDIUM: 300, LONG: 1000 } as const;
export const VIBRATION_DELAY = GENERAL_DELAY;
export const VIBRATION_DURATIONS = GENERAL_DELAY;
export const LEAVE_TABLE_DIALOG_SMOOTH_UX_DELAYS = { SHORT: 500, LONG: 1000 } as const;

export const SPLIT_ACCEPTED_VISIBILITY_TIME = 2000;
export const REMATCH_REJECTED_VISIBILITY_TIME = 1000;
export const UPSELL_VISIBILITY_DELAY = 1000;

export const GAMES_SORT_DEBOUNCE_INTERVAL = 200;
export const RAPID_RUMMY_FILTER_TOGGLE_DEBOUNCE_INTERVAL = 500;

export const BATTERY_PERCENTAGE_BOUNDS = { HIGH_LOWER_BOUND: 66, LOW_UPPER_BOUND: 10 } as const;
/** How often the battery is read: the shorter while it is low. */
export const BATTERY_UPDATE_DELAY = { SHORTER_DELAY: 5000, LONGER_DELAY: 20000 } as const;

export const TOURNAMENT_CARD_SIT_AND_GO_ANIMATION_CONFIG = {
  duration: 1000,
  delay: 2000,
  lowerTextTranslateYDefaultValue: SIZES.s_16,
} as const;
