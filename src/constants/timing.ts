// Milliseconds, unless the name says otherwise.

export const TOAST_DURATIONS = { SHORT: 1000, MEDIUM: 2000, LONG: 3000 } as const;
/**
 * Same figures as the toast durations, but set apart, so changing one leaves the other as it is.
 */
export const THREAD_DELAY = { SHORT: 1000, MEDIUM: 2000, LONG: 3000 } as const;
export const VIBRATION_DURATIONS = { SHORT: 100, MEDIUM: 300, LONG: 1000 } as const;
export const VIBRATION_DELAY = { SHORT: 100, MEDIUM: 300, LONG: 1000 } as const;
export const DEFAULT_TOOLTIP_DELAY = 1000;
export const FAQ_EXPAND_DURATION = 300;
export const MIXPANEL_LOBBY_LOAD_BUFFER_TIME = 400;
export const KEYBOARD_SHOW_DELAY_AFTER_SCREEN_LOAD = 100;
export const SCROLL_VIEW_EVENT_THROTTLE_DELAY = 500;

/**
 * 60 minutes of 60 seconds of 1000 ms. The underscores only group the digits.
 */
export const MILLISEC_IN_AN_HOUR = 3_600_000;
export const MILLISEC_IN_A_MIN = 60_000;
/**
 * 24 times 3,600,000 is 86,400,000, the same as MILLISEC_IN_A_DAY; the figures are written out
 * separately and have to agree.
 */
export const TIMESTAMPS = { HOURS_24: 86_400_000, HOURS_1: 3_600_000 } as const;
export const MILLISEC_IN_A_DAY = 86400000;
export const MILLISEC_IN_3_DAYS = 259200000;
export const MILLISEC_IN_5_MINS = 300000;
/**
 * From here to TIMER_60_SECS the figures are seconds, apart from the days of a month. Multiply by
 * 1000 before handing one to setTimeout, or 30 seconds shrink to 30 ms.
 */
export const SECS_IN_1_MIN = 60;
/**
 * A flat month, good for rough spans only: a date in January moved on by it can still fall in
 * January.
 */
export const DAYS_IN_MONTH = 30;
export const TIMER_2_SECS = 2;
export const TIMER_30_SECS = 30;
export const TIMER_60_SECS = 60;

export const REFRESH_USER_QUESTS_INTERVAL = 20000;
export const REFRESH_WITHDRAWAL_STATEMENT_INTERVAL = 3000;
/**
 * The slower of two paces: 3000 ms makes 20 refreshes a minute, 8000 ms only 7 or 8.
 */
export const REFRESH_WITHDRAWAL_STATEMENT_INTERVAL_AFTER_60_SEC = 8000;
export const RETRY_BONUS_HOUR_QUEST_FETCH_TIMEOUT = 10000;
export const REFRESH_BONUS_HOUR_QUESTS_BUFFER = 5000;
export const GET_TASK_STATUS_INTERVAL = 2000;
export const PROMOTIONS_BANNER_AURO_SCROLL_INTERVAL = 5000;
/**
 * One step a minute, so an hour passes in 60 steps.
 */
export const BONUS_HOUR_CIRCULAR_PROGRESS_UPDATION_INTERVAL = 60000;
export const DYNAMIC_COHORT_UPDATION_BUFFER = 5000;
export const COUNTDOWN_RESET_TIMER_BUFFER = 1500;
export const GET_DLC_TIME_DELAY = 1000;
export const LEADERBOARD_ICON_LOTTIE_DELAY = 3000;
export const CHECK_AC_NO_DELAY = 2000;
export const DELETE_CARD_POPUP_INTERVAL = 3000;
export const CLOSE_INVITE_DETAILS_MODAL_DELAY = 200;

/**
 * One hour, as is the next value. They are separate settings, so a change to one does not move the
 * other.
 */
export const BONUS_HOUR_HANDLE_VISIBILITY_BEFORE_QUEST_DURATION = 3600000;
export const PLAY_CTA_VISIBILITY_WIDGET_BEFORE_BONUS_HOUR = 3600000;

/** Taps that follow so soon were not meant for what the first of them has put there. */
export const HASTY_TAPS_MS = 500;
/**
 * With a debounce, calls that follow each other faster than this count as one, which keeps a
 * double tap from acting twice.
 */
export const CLAIM_BONUS_HOUR_QUEST_DEBOUNCE_INTERVAL = 500;
export const TOURNAMENTS_WINNING_SHARE_DEBOUNCE_INTERVAL = 500;
export const RAPID_RUMMY_FILTER_TOGGLE_DEBOUNCE_INTERVAL = 500;
export const TOGGLE_PREFERENCE_DEBOUNCE_INTERVAL = 200;
export const VPA_VALIDATION_DEBOUNCE_TIME = 500;
export const KYC_FUNCTIONS_DEBOUNCE_TIME = 200;

export const API_TIMEOUTS = {
  extractPanDetails: 14000,
  getKycLottie: 3000,
  getWithdrawalLottie: 3000,
  getWowLottie: 350000,
} as const;
export const LOCATION_REQUEST_TIMEOUT = 25000;
export const DELAY_IN_LOCATION_RECURSION_FLOW = 100;

export const SCRATCHVIEW_DEFAULT_TIMEOUT_DELAY = 300;
export const REFERRAL_MILESTONE_ANIMATION_DURATION = 1000;
export const WITHDRAWAL_DETAILS_ANIMATION_DURATION = 1500;
export const WOW_HEADER_ANIMATION_TIME = 2000;
export const ANIMATION_DURATIONS = {
  wowLoader: 1000,
  wowClouds: 20000,
  wowCloudsOpacity: 2500,
  wowDiwaliPattern: 30000,
} as const;
export const EXTRA_FREE_CASH_ANIMATION = { animationDuration: 500, pauseDuration: 2000 } as const;
/**
 * Even steps of 200 ms, so stars that take different entries start one after another.
 */
export const KYC_WHITE_STAR_DELAY = { delay200: 200, delay400: 400, delay600: 600 } as const;
export const GAMEPLAY_QUEST_WIDGET_ANIMATION_CONFIG = {
  duration: 800,
  delay: 200,
  iteration: 2,
} as const;
