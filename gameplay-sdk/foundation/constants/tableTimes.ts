// All durations are milliseconds.

export const ANIMATION_TIME = {
  xxxxs: 50,
  xxxs: 100,
  xxs: 200,
  xs: 300,
  sm: 400,
  md: 500,
  lg: 600,
  xl: 700,
} as const;
export const TABLE_IMAGE_ANIMATION_TIME = ANIMATION_TIME.md;
export const PICK_DISCARD_FINISH_BASE_ANIMATION_TIME = ANIMATION_TIME.xxs;
export const HAND_DECK_ANIMATION_TIME = ANIMATION_TIME.xxxs;
export const HAND_DECK_PAN_IN_PROGRESS_ANIMATION_TIME = ANIMATION_TIME.xxxxs;

export const ALERT_MESSAGE_DEFAULT_TIME = 3000;
export const TIPS_ROTATION_INTERVAL = 6000;
/** This close to the start of a game the player may no longer leave the table. */
export const TIMER_RUNNING_LEAVE_TABLE_THRESHOLD = 3000;
export const HS_REJOIN_INFO_TOOLTIP_TIME = 3000;
export const UPDATED_POOL_PRIZE_TOOLTIP_TIME = 3000;
export const GET_USER_SUMMARY_AC_DELAY = 3000;

export const TIME_CONSTANTS = {
  TABLE_MESSAGES: 5000,
  HINT_BASE_TIME: 3000,
  RESHUFFLE_TAG_VISIBILTY: 3000,
  REALLOCATION_MESSAGE_VISIBILITY: 6000,
  SOCIAL_MESSAGE_VISIBILITY: 8000,
  START_TO_END_REALLOCATION_EVENT_DURATION: 3000,
  END_REALLOCATION_TO_JOIN_GAME_RESPONSE_EVENT_DURATION: 3000,
} as const;

export const TABLE_ALERT_MESSAGE_CODES = {
  default: 1,
  tableReallocation: 2,
  socialEventMessage: 3,
} as const;

// Poll periods until the host or the server names others.
export const GAMES_REFRESH_INTERVAL = 5000;
export const JOINED_GAMES_REFRESH_INTERVAL = 2000;
export const TOURNAMENTS_REFRESH_INTERVAL = 10000;
export const GAMEPLAY_JOINED_GAMES_REFRESH_INTERVAL = 15000;
