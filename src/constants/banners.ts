/*
 * Holds the numbers, texts and defaults by which promotions, banners and Lottie animations are
 * told apart. The tables are separate number spaces: the same number means one thing as a widget,
 * another as a banner template and another as a promotion type, so a value must be compared with
 * its own table.
 */
import { buildConfig } from '@/platform/build';
import { SIZES } from '@/ui/theme';

/** Both the kind of a promotion widget and the place that its button leads to. */
export const WIDGET_PROMOTIONS = {
  addCash: 1,
  referralOffer: 2,
  widgetOffer: 4,
  cashGamesTab: 13,
  withdrawal: 16,
  referralCTA: 17,
  whatsapp: 18,
  shareOffer: 19,
  tournaments: 20,
  referralProgress: 21,
  privateTables: 22,
  freeGamesPopup: 23,
  wallet: 24,
  tickets: 25,
  earnMoney: 26,
  myInvitesInReferral: 28,
  pool61Games: 30,
  vorozEzaraGames: 31,
  referralLeaderBoard: 32,
  expressGames: 33,
  bonusHourPlay: 34,
  bonusHourGoToLobby: 35,
  bonusHourClaim: 36,
  scratchCardsHistory: 37,
  spinTheWheelHistory: 38,
  leaderboardTab: 39,
  fairPlayPolicy: 40,
  wow: 41,
} as const;

/**
 * Has no name for template 6, which the map below lets through and `BANNER_TEMPLATE_TYPES_BY_ID`
 * calls `REFERRAL_LEADERBOARD_BANNERS`.
 */
export const LOBBY_BANNERS_TEMPLATE = {
  TYPE_ONE: 1,
  TYPE_TWO: 2,
  TYPE_THREE: 3,
  TYPE_FOUR: 4,
  TYPE_EIGHT: 8,
} as const;

/** Banners of any other template are left out of the carousel. */
export const AVAILABLE_LOBBY_BANNERS_TEMPLATE_REVERSE_MAP = {
  1: true,
  2: true,
  3: true,
  4: true,
  6: true,
  8: true,
} as const;

export const BANNER_TEMPLATE_TYPES_BY_ID = {
  DEFAULT_BANNERS: 1,
  BANNER_WITH_CUSTOM_CTA_LINK: 2,
  DLC_BANNER: 3,
  REFFERAL_AND_QUEST_BANNER: 4,
  REFERRAL_LEADERBOARD_BANNERS: 6,
  TIMER_AND_TEXT_BANNERS: 8,
} as const;

export const LOBBY_PROMO_TYPE = {
  lobby: 1,
  quest: 2,
  customized: 3,
  pool61: 4,
  vorozEzara: 5,
  NON_ADD_CASH_WOW: 6,
} as const;

/**
 * Counted apart from `LOBBY_PROMO_TYPE`: 3 is a referral here, but `customized` there.
 */
export const LOBBY_PROMO_SUB_TYPE = { dlc: 1, quest: 2, referral: 3, bonusHourQuest: 4 } as const;

/**
 * The games tab is 0, which is falsy: test a source against undefined, not for truth.
 */
export const PROMOTION_BANNER_SOURCES = { lobbyGamesTab: 0, lobbyEarnMoneyTab: 1 } as const;

export const DEFAULT_STATIC_BANNER_URL = `${buildConfig.hosts.static}/promotions/Offer Lobby 4_1597672148071 (1)_1597951404736.png`;

export const BONUS_HOUR_WIDGET_ID = 1000987;

export const TOTAL_DLC_DAYS = 5;

export const DLC_BANNER_ICONS_SPERATOR = '#';

/**
 * Each marker has the separator at both ends, so splitting "Get #BN_ICON#50" at "#" gives "Get ",
 * "BN_ICON" and "50".
 */
export const DLC_BANNER_ICONS_IDENTIFIER = { BONUS: '#BN_ICON#', EXTRA_CASH: '#EC_ICON#' } as const;

export const expiryFormatType = { DAY: 'day', TIMER: 'timer' } as const;

export const LOTTIE_TYPE = { earnMoney: 'earnMoney', lobby: 'lobby' } as const;

export const LOTTIE_FEATURE_TYPE = { GENERIC: 'generic', REWARDS: 'rewards' } as const;

export const APP_LOTTIE_TYPES = { LEADERBOARD_TAB: 'LEADERBOARD_TAB' } as const;

export const LOBBY_LOTTIE_ALIGNMENT_TYPE = { top: 'top', bottom: 'bottom' } as const;

/**
 * Has the same keys as `LOBBY_LOTTIE_ALIGNMENT_TYPE`, so an alignment finds its offset directly.
 * The bottom one is negative.
 */
export const LOBBY_LOTTIE_ALIGNMENT_VALUE = { top: 0, bottom: -SIZES.s_24 } as const;

export const LOBBY_LOTTIE_DEFAULT_BACKGROUND_COLOR = 'transparent';

export const REFERRAL_SUCCESS_LOTTIE_DEFAULT_BACKGROUND_COLOR = 'rgba(0, 0, 0, 0.75)';

/**
 * The values differ in number: "lobby", but "widgets".
 */
export const PromotionsType = { LOBBY: 'lobby', WIDGET: 'widgets' } as const;
