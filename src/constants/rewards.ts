/** Marker rows of the two-column grids: section titles, and the fillers beside them. */
export const BONUS_HEADERS = {
  active: 'Active',
  emptyActive: 'EmptyActive',
  emptyActiveSecond: 'EmptyActiveSecond',
  upcoming: 'Upcoming',
  emptyUpcoming: 'EmptyUpcoming',
  emptyUpcomingSecond: 'EmptyUpcomingSecond',
  claimed: 'Claimed',
  emptyClaimed: 'EmptyClaimed',
  emptyClaimedSecond: 'EmptyClaimedSecond',
  missed: 'Missed',
  emptyMissed: 'EmptyMissed',
} as const;

export const BONUS_TYPE = { CASHBACK: 1, RUVAROZO: 2 } as const;

/**
 * TICKET_TYPE_MAP below is the reverse of this table: Tournament gives 2, and 2 gives
 * 'Tournament'. A new type has to go into both, and into TICKET_TYPE_HEADERS.
 */
export const TICKET_TYPE = { Cash: 1, Tournament: 2 } as const;

export const TICKET_TYPE_HEADERS = { Cash: 'Cash', Tournament: 'Tournament' } as const;

export const TICKET_TYPE_MAP = { 1: 'Cash', 2: 'Tournament' } as const;

export const REWARD_TYPE_NAME = {
  Bonus: 'Bonus',
  ExtraCash: 'Extra Cash',
  Ticket: 'Ticket',
} as const;

export const MIN_DAYS_TO_SHOW_RED_EXPIRY = 5;

export const USER_GIFTS_VARIANTS = {
  registrationGift: 'registration_gift',
  registrationGiftReferral: 'registration_gift_referral',
} as const;

/**
 * Compare with the named values, not by truthiness: NONE is -1 and counts as true, while NO_REWARD
 * is 0 and counts as false.
 */
export const SURPRISE_REWARD_TYPE = {
  NONE: -1,
  NO_REWARD: 0,
  EXTRA_CASH: 1,
  BONUS: 2,
  TICKET: 3,
} as const;

/**
 * The keys match those of VARIABLE_REWARD_TYPE_STRING, which links number and text: 2 is
 * SPIN_THE_WHEEL, whose text is 'spinTheWheel'.
 */
export const VARIABLE_REWARD_TYPE = {
  SCRATCH_CARD: 1,
  SPIN_THE_WHEEL: 2,
  SLOT_MACHINE: 3,
} as const;

export const VARIABLE_REWARD_TYPE_STRING = {
  SCRATCH_CARD: 'scratchCard',
  SPIN_THE_WHEEL: 'spinTheWheel',
  SLOT_MACHINE: 'slotMachine',
} as const;

export const VARIABLE_REWARD_ALLOCATION = { SCHEDULED: 1, REWARD: 2 } as const;

/**
 * CLAIMED is 0, so a plain truthiness test would take a claimed reward for one without a state.
 * VARIABLE_REWARD_STATUS numbers differently: there 0 is NONE and 1 is ALLOCATED.
 */
export const VARIABLE_REWARD_STATE = {
  CLAIMED: 0,
  ACTIVE: 1,
  MISSED: 2,
  LOCKED: 3,
  IN_PROGRESS: 4,
  NONE: 5,
} as const;

/** How a claim stands. */
export const VARIABLE_REWARD_STATUS = {
  NONE: 0,
  ALLOCATED: 1,
  EXPIRED: 2,
  RELEASED: 3,
  FAILED: 4,
} as const;

/**
 * Both answered states are truthy, so a truthiness test tells only whether there was an answer,
 * not whether it was right.
 */
export const VARIABLE_REWARD_QUESTION_STATE = {
  NOT_ANSWERED: 0,
  ANSWERED_CORRECTLY: 1,
  ANSWERED_INCORRECTLY: 2,
} as const;

export const SPIN_THE_WHEEL_STATES = { INITIAL: 0, SPINNING: 1, FINISHED: 2 } as const;

export const SCRATCH_CARD_DEFAULT_CONFIG = {
  THRESHOLD: 25,
  BRUSH_SIZE: 20,
  RESIZE_MODE: 'stretch',
  BACKDROP_OPACITY: 0.95,
} as const;

/**
 * The interactionType numbers are those of VARIABLE_REWARD_TYPE, written out: 1 for scratch cards,
 * 2 for the wheel. Both requests ask for 20 entries and do not use PAGE_SIZE, which is 10. Six
 * equal segments of a 360 degree turn take 60 degrees each. The objects are shared and read-only
 * to the compiler alone, so copy the parameters before changing a page number.
 */
export const VARIABLE_REWARDS_DEFAULT = {
  PAGE: 1,
  PAGE_SIZE: 10,
  REWARD_POOL: false,
  GET_ALL_SCRATCH_CARDS_REQUEST_PARAMS: {
    interactionType: 1,
    page: 1,
    size: 20,
    rewardPool: false,
  },
  GET_ALL_SPIN_THE_WHEEL_REQUEST_PARAMS: {
    interactionType: 2,
    page: 1,
    size: 20,
    rewardPool: true,
  },
  REFERENCE_ID_PREFIX: 'vq_add_cash_',
  REWARD_POOL_SIZE: 6,
  FORTUNE_WHEEL_DURATION: 5000,
  FORTUNE_WHEEL_WINNER_DEFAULT: null,
  FORTUNE_WHEEL_SEGMENTS: 6,
  SHOW_FIRST_ACTIVE: 'firstActive',
  SHOW_FIRST_EXPIRY: 'firstExpiry',
  COMPLETE_ROTATION_ANGLE: 360,
  MS_TO_SEC: 1000,
  QUESTION_BANK_SIZE: 3,
} as const;

export const QUESTS_WIN_TYPE = { Practice: 'Practice', Cash: 'Cash' } as const;

/**
 * The last value contains a hyphen, so a property of that name can be read only with brackets, not
 * with a dot.
 */
export const GAME_PLAY_QUEST_CONDITIONS_FIELD = {
  GameVariant: 'gameVariant',
  EntryFee: 'entryFee',
  MaxPlayers: 'maxPlayers',
  WinType: 'winType',
  MetadataTableType: 'metadata-tableType',
} as const;

export const OPERATORS = {
  LessThan: 1,
  greaterThan: 2,
  equalTo: 3,
  greaterThanEqualTo: 4,
  lessThanEqualTo: 5,
  notEqualTo: 6,
  in: 7,
  notIn: 8,
  between: 9,
} as const;

/** Percent. */
export const QUEST_PROGRESS_MILESTONES = [40, 60, 80] as const;

export const TOP_THREE_PRIZESTRUCTURE_VALUE = 3;

export const LobbyConstants = {
  EXPIRED: 'EXPIRED',
  UPCOMING: 'UPCOMING',
  CLAIMED: 'CLAIMED',
  ACTIVE: 'ACTIVE',
} as const;

/**
 * The plural 'TICKETS' here and the singular 'TICKET' in ScratchRewardTypes are different strings;
 * a value from one table never equals the other's.
 */
export const RewardType = { BONUS: 'BONUS', CASHBACK: 'CASHBACK', TICKETS: 'TICKETS' } as const;

export const ScratchRewardTypes = {
  BONUS: 'BONUS',
  TICKET: 'TICKET',
  IC: 'IC',
  NO_REWARD: 'NO_REWARD',
} as const;
