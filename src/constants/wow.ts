/**
 * Holds the fixed names and figures of the WOW screens, among them feature names, states, themes
 * and animation settings, each marked as const so that its exact values become part of its type.
 */
export const WOW_FEATURES = {
  leaderboard: 'leaderboard',
  scratchCard: 'scratchCard',
  spinTheWheel: 'spinTheWheel',
  missions: 'missions',
  allOffers: 'allOffers',
  tournament: 'tournament',
  gcHour: 'gcHour',
  wowMission: 'wowMission',
  addCash: 'addCash',
  referral: 'referral',
} as const;

/**
 * The spread copies every WOW feature, so one added above turns up here too without a second
 * entry.
 */
export const HOF_FEATURES = {
  ...WOW_FEATURES,
  userTopRanksData: 'userTopRanksData',
  allWinningsLeaderboard: 'allWinningsLeaderboard',
} as const;

export const WOW_STATES = {
  preLive: 'preLive',
  live: 'live',
  postLive: 'postLive',
  noWow: 'noWow',
  nonAddCashWow: 'nonAddCashWow',
} as const;

export const WOW_THEME = { default: 'wow-theme-default', diwali: 'wow-theme-diwali' } as const;

export const DEFAULT_WOW_CARDS_LENGTH = 8;

export const WOW_BENEFIT_ADD_CASH_COUNT = 1;

export const MIN_ITEMS_IN_HOF_LB = 3;

/** Share of the card's width. */
export const WOW_LOADER_SHIMMER_WIDTH = 0.25;

export const WOW_CLOUD_CONFIG = { offsetFactor: 1.25, rotateY: '180deg', scale: 1.2 } as const;

export const ANIMATION_RANGE = { default: [0, 1] } as const;
