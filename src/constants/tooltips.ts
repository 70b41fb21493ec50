/** A backdrop tap closes low modals only, the back button low and medium ones. */
export const MODAL_IMPORTANCE = { low: 1, medium: 2, high: 3 } as const;

/**
 * The values are the keys of three maps below, for storage key, duration and priority. A new
 * tooltip needs an entry in each of them, or its lookup gives undefined. Refer to the constant
 * rather than retyping its name: the value of HEADER_TICKETS_TOOLTIP has a prefix that the key
 * lacks.
 */
export const TOOLTIP_TYPES = {
  HEADER_TICKETS_TOOLTIP: 'TOOLTIP_TYPES_HEADER_TICKETS_TOOLTIP',
  USER_STATEMENT_TOOLTIP: 'USER_STATEMENT_TOOLTIP',
  MISSIONS_TOOLTIP: 'MISSIONS_TOOLTIP',
  RAPID_RUMMY_FILTER_TOOLTIP: 'RAPID_RUMMY_FILTER_TOOLTIP',
  PLAYER_PROFILE_TOOLTIP: 'PLAYER_PROFILE_TOOLTIP',
  PRIZE_POOL_UPDATED_TOOLTIP: 'PRIZE_POOL_UPDATED_TOOLTIP',
  HELP_CENTER_LANGUAGE_TOOLTIP: 'HELP_CENTER_LANGUAGE_TOOLTIP',
} as const;

/** Storage keys of the counts. They follow no pattern, but counts already stored must be found. */
export const TOOLTIP_VISIBILITY_KEY_MAP = {
  [TOOLTIP_TYPES.HEADER_TICKETS_TOOLTIP]: 'SHOW_HEADER_TICKETS_TOOLTIP_AS',
  [TOOLTIP_TYPES.USER_STATEMENT_TOOLTIP]: 'SHOW_USER_STATEMENT_TOOLTIP_AS',
  [TOOLTIP_TYPES.MISSIONS_TOOLTIP]: 'SHOW_MISSIONS_TOOLTIP_AS',
  [TOOLTIP_TYPES.RAPID_RUMMY_FILTER_TOOLTIP]: 'SHOW_RAPID_RUMMY_FILTER_TOOLTIP_AS',
  [TOOLTIP_TYPES.PLAYER_PROFILE_TOOLTIP]: 'PLAYER_PROFILE_TOOLTIP_AS',
  [TOOLTIP_TYPES.PRIZE_POOL_UPDATED_TOOLTIP]: 'PRIZE_POOL_UPDATED_TOOLTIP_AS',
  [TOOLTIP_TYPES.HELP_CENTER_LANGUAGE_TOOLTIP]: 'HELP_CENTER_LANGUAGE_TOOLTIP',
} as const;

/**
 * Milliseconds for each tooltip; the language tooltip of the help center stays longest, at 7000.
 */
export const TOOLTIPS_VISIBILITY_DURATION = {
  [TOOLTIP_TYPES.HEADER_TICKETS_TOOLTIP]: 5000,
  [TOOLTIP_TYPES.USER_STATEMENT_TOOLTIP]: 3000,
  [TOOLTIP_TYPES.MISSIONS_TOOLTIP]: 3000,
  [TOOLTIP_TYPES.RAPID_RUMMY_FILTER_TOOLTIP]: 5000,
  [TOOLTIP_TYPES.PLAYER_PROFILE_TOOLTIP]: 3000,
  [TOOLTIP_TYPES.PRIZE_POOL_UPDATED_TOOLTIP]: 5000,
  [TOOLTIP_TYPES.HELP_CENTER_LANGUAGE_TOOLTIP]: 7000,
} as const;

/**
 * Counts showings, not time. Promotions and the UPI downtime modal have limits of their own below,
 * 2 and 5.
 */
export const DEFAULT_TOOLTIP_VISIBILITY_COUNT = 3;

/**
 * These share one ranking with the tooltips in GUI_ELEMENTS_PRIORITY_MAP: expressPromotions, at 8,
 * wins over the missions tooltip at 7 but gives way to the prize pool tooltip at 9.
 */
export const PROMOTIONS_MODAL_TYPES = {
  pool61Promotions: 'pool61Promotions',
  vorozEzaraPromotions: 'vorozEzaraPromotions',
  expressPromotions: 'expressPromotions',
} as const;

export const DEFAULT_PROMOTIONS_MODAL_VIBILITY_COUNT = 2;

/**
 * Serves as a key in GUI_ELEMENTS_PRIORITY_MAP, which reads it while the module loads, so it has
 * to be declared before that map.
 */
export const UPI_DOWNTIME_MODAL = 'UPI_DOWNTIME_MODAL';

export const DEFAULT_UPI_DOWNTIME_MODAL_VIBILITY_COUNT = 5;

export const BONUS_HOUR_BUBBLE_GUI_ELEMENT_TYPE = 'BonusHourBubble';

export const CARD_TOKENIZATION_POPUP_TYPE = 'CardTokenizationPopup';

/**
 * Its value ranks 12 in the priority map, so only the registration gift goes before it.
 */
export const LOBBY_POPUP_TYPES = { userOnboarding: 'user_onboarding' } as const;

/**
 * Ranks highest of all in the priority map, with 13. It is not the same string as
 * USER_GIFTS_VARIANTS.registrationGift, which is 'registration_gift'.
 */
export const REGISTRATION_GIFT = 'RegistrationGift';

/** Only the registered element with the largest number may show. */
export const GUI_ELEMENTS_PRIORITY_MAP = {
  [REGISTRATION_GIFT]: 13,
  [LOBBY_POPUP_TYPES.userOnboarding]: 12,
  [UPI_DOWNTIME_MODAL]: 11,
  [TOOLTIP_TYPES.HELP_CENTER_LANGUAGE_TOOLTIP]: 10,
  [TOOLTIP_TYPES.PRIZE_POOL_UPDATED_TOOLTIP]: 9,
  [PROMOTIONS_MODAL_TYPES.expressPromotions]: 8,
  [TOOLTIP_TYPES.MISSIONS_TOOLTIP]: 7,
  [PROMOTIONS_MODAL_TYPES.vorozEzaraPromotions]: 6,
  [TOOLTIP_TYPES.RAPID_RUMMY_FILTER_TOOLTIP]: 5,
  [PROMOTIONS_MODAL_TYPES.pool61Promotions]: 4,
  [TOOLTIP_TYPES.USER_STATEMENT_TOOLTIP]: 3,
  [TOOLTIP_TYPES.PLAYER_PROFILE_TOOLTIP]: 3,
  [TOOLTIP_TYPES.HEADER_TICKETS_TOOLTIP]: 1,
} as const;

export const INSUFFICIENT_BALANCE_MODAL_SOURCE = {
  GameItems: 'GameItems',
  TournamentCTA: 'TournamentCTA',
} as const;

export const BONUS_HOUR_MODAL_VISIBILITY_SOURCE = {
  bonusHourBubble: 'bonusHourBubble',
  offersTnC: 'offersTnC',
} as const;

export const PARALLEL_GAME_NUDGE_MESSAGE_TYPE = { bonusHourMessage: 'bonusHourMessage' } as const;

export const PROFILE_MODALS = { language: 'language' } as const;

/** Names of the measured screens, as performance traces carry them. */
export const COMPONENT_DISPLAY_NAME_MAP = {
  GamesHelp: 'GamesHelp',
  AboutUs: 'AboutUs',
  RNGCertificate: 'RNGCertificate',
  MyProfile: 'MyProfile',
  TermsAndConditions: 'TermsAndConditions',
  Preferences: 'Preferences',
  Packs: 'Packs',
  PaymentModes: 'PaymentModes',
} as const;
