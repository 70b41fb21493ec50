/** The flavours lay out their tabs differently, so a number means another tab in each. */
export const LOBBY_TAB_INDEXES = {
  games: 0,
  wallet: 1,
  practiceWallet: 2,
  contactUs: 1,
  earnMoney: 2,
  offers: 2,
  referral: 3,
  support: 4,
} as const;

/**
 * The first tab is 0, which is falsy, so a missing tab has to be told by undefined.
 */
export const GAMES_TAB_INDEXES = {
  games: 0,
  tournament: 1,
  privateTables: 2,
  leaderboard: 3,
} as const;

export const OFFERS_TAB_INDEXES = { offers: 0, myRewards: 1 } as const;

export const REFERRAL_TAB_INDEXES = { referFriends: 0, myInvites: 1, leaderBoard: 2 } as const;

export const PRIVATE_TABLES_TAB_INDEXES = { create: 0, join: 1 } as const;

/**
 * The values of `PRIVATE_TABLES_TAB_INDEXES` in order; a tab added there has to be added here as
 * well.
 */
export const PRIVATE_TABLES_TAB_INDEXES_ARRAY = [0, 1] as const;

export const YOUR_REWARDS_TAB_INDEXES = { lifetimeBonus: 0, lifetimeExtraCash: 1 } as const;

/**
 * Counts from 1, while `YOUR_REWARDS_TAB_INDEXES` counts from 0: index 1 is the extra cash, but
 * key 1 here is "Lifetime Bonus".
 */
export const YOUR_REWARDS_TAB_MAP = { 1: 'Lifetime Bonus', 2: 'Lifetime Extra Cash' } as const;

/**
 * Counts from 1, unlike the tab indexes above.
 */
export const EXPRESS_TABS = { deal1: 1, deal2: 2 } as const;

export const LOBBY_GAMES_TABS = {
  games: 'Games',
  tournaments: 'Tournaments',
  privateTables: 'PrivateTables',
  leaderboard: 'GameplayLeaderboard',
} as const;

/** A game list's id is one of these plus the number of its game type. */
export const GAME_TYPES_BASE_VALUE = {
  Real: 1000,
  Practice: 2000,
  PrivateReal: 3000,
  PrivatePractice: 4000,
} as const;

/**
 * The distance from a real list to its practice twin in `GAME_TYPES_BASE_VALUE`, for public and
 * private tables alike: 1002 becomes 2002, and 3002 becomes 4002. It holds only while both pairs
 * of bases lie equally far apart.
 */
export const REAL_TO_PRACTICE_ADD_FACTOR = 1000;

export const GAME_TYPE = { practice: 1, cash: 2, tournament: 3 } as const;

/**
 * Keyed by the numbers of `GAME_TYPE`, so 2 gives "addCash" and 3 gives "tournament".
 */
export const WIN_TYPE_SCREEN_MAPING = {
  [GAME_TYPE.cash]: 'addCash',
  [GAME_TYPE.tournament]: 'tournament',
  [GAME_TYPE.practice]: 'practice',
} as const;

/** Player counts that a game can be chosen by. */
export const AVAILABLE_GAME_VARIANTS: readonly string[] = ['2', '6'];

export const GAMELIST_PRACTICE_CONSTANTS = {
  DEZUVOVED_GAME_VARIANT: 'DEZUVOVED_VARIANT',
  PRACTICE_GAME_VARIANT: 'PRACTICE_GAME_VARIANT',
} as const;

export const GAMES_SORT_ORDER = {
  ASCENDING: 'ASCENDING',
  DESCENDING: 'DESCENDING',
  NEUTRAL: 'NEUTRAL',
} as const;

/**
 * `NEUTRAL` has no number here, so looking it up gives undefined; a caller has to treat the
 * unsorted state on its own.
 */
export const GAMES_SORT_ORDER_REVERSE = { ASCENDING: 1, DESCENDING: 2 } as const;

export const CREATE_PRIVATE_TABLE_OPTIONS_OBJECT = { autoStart: 0 } as const;

export const BALANCE_TYPE = { cash: 'cash', ticket: 'ticket' } as const;

export const LOBBY_TEXT_CONSTANTS = {
  PlayButtonText: 'Play',
  AddCashButtonText: 'Add Cash',
  CreateTableText: 'Create',
  JoinTableText: 'Join',
  ContinueText: 'Continue',
} as const;

export const PRACTICE_AND_LEARN = 'PRACTICE & LEARN';

export const TOURNAMENT_FILTER_TYPES = {
  all: 'ALL',
  myJoined: 'MY_JOINED',
  regOpen: 'REG_OPEN',
  upcoming: 'UPCOMING',
} as const;

export const TOURNAMENT_CARD_TAG_TYPES = { exclusive: 'exclusive', default: 'default' } as const;

/**
 * Each `faqKey` repeats the key of its entry, so an entry handed on alone still tells which
 * questions it stands for.
 */
export const TOURNAMENT_FAQ_DETAILS = {
  cashTournament: { header: 'Cash Tournament FAQs', faqKey: 'cashTournament' },
  freeTournament: { header: 'Free Tournament FAQs', faqKey: 'freeTournament' },
  satelliteTournament: { header: 'Satellite Tournament FAQs', faqKey: 'satelliteTournament' },
} as const;

export const extraFreeVariantsKeyName = {
  isInExtraFreeVariant: 'isInExtraFreeVariant',
  beforeExtraFreeVariant: 'beforeExtraFreeVariant',
} as const;
