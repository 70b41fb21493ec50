/** The kinds of rummy a table can play (`variantType`). */
export const VARIANT_TYPE = {
  Points: 100,
  Pool101: 200,
  Pool201: 201,
  Pool61: 202,
  Deals: 300,
  Tournament: 400,
} as const;
/**
 * Derived from the object, so a new kind added above makes IS_POOL and VARIANT_NAME_FOR_TYPE fail
 * to compile until each has an entry for it.
 */
export type VariantType = (typeof VARIANT_TYPE)[keyof typeof VARIANT_TYPE];

/**
 * The declared type accepts any number as a key, while the satisfies clause still demands one
 * entry for each known kind.
 */
const IS_POOL: Readonly<Record<number, boolean>> = {
  [VARIANT_TYPE.Points]: false,
  [VARIANT_TYPE.Pool101]: true,
  [VARIANT_TYPE.Pool201]: true,
  [VARIANT_TYPE.Pool61]: true,
  [VARIANT_TYPE.Deals]: false,
  [VARIANT_TYPE.Tournament]: false,
} satisfies Record<VariantType, boolean>;

/**
 * A number without an entry, such as the 0 of a table not yet known, reads as undefined and
 * becomes false. 201 gives true and 300 gives false.
 */
export const isPool = (variantType: number): boolean => !!IS_POOL[variantType];

/**
 * 300 and 400 share one name, so a name cannot be turned back into its type.
 */
export const VARIANT_NAME_FOR_TYPE = {
  100: 'Points Rummy',
  200: '101 Pool',
  201: '201 Pool',
  202: '61 Pool',
  300: 'Deals',
  400: 'Deals',
} as const satisfies Record<VariantType, string>;

/** A table's `state` as the server numbers it. */
export const SERVER_TABLE_STATES = {
  NEW: 1,
  READY: 2,
  TIMER: 3,
  RUNNING: 4,
  DEAL: 5,
  PICK: 6,
  DISCARD: 7,
  FINISH: 8,
  DECLARE: 9,
  SETTLEMENT: 10,
  COMPLETED: 11,
} as const;
export type ServerTableState = (typeof SERVER_TABLE_STATES)[keyof typeof SERVER_TABLE_STATES];

/** The engine's own table states. The numbers rise along a game, so they can be compared for order. */
export const GAME_TABLE_STATES = {
  new: 1,
  ready: 2,
  timerRunning: 3,
  toss: 4,
  running: 5,
  finish: 8,
  declare: 9,
  settlement: 10,
  complete: 11,
} as const;
export type GameTableStateName = keyof typeof GAME_TABLE_STATES;
/**
 * The numbers have a gap: 6 and 7 are server states that the engine folds into running, so no
 * engine state carries them.
 */
export type GameTableState = (typeof GAME_TABLE_STATES)[GameTableStateName];

/** From the toss to the last declaration. */
export const isDealUnderWay = (state: GameTableStateName): boolean =>
  GAME_TABLE_STATES[state] >= GAME_TABLE_STATES.toss &&
  GAME_TABLE_STATES[state] < GAME_TABLE_STATES.settlement;

/**
 * The inverse of GAME_TABLE_STATES, kept by hand. The compiler checks that every number has an
 * entry and that it is some state name, but not that it is the matching one, so change both tables
 * together.
 */
export const GAME_TABLE_STATES_REVERSE = {
  1: 'new',
  2: 'ready',
  3: 'timerRunning',
  4: 'toss',
  5: 'running',
  8: 'finish',
  9: 'declare',
  10: 'settlement',
  11: 'complete',
} as const satisfies Record<GameTableState, GameTableStateName>;

/** Whether the player on turn has yet to pick a card, or must discard or show. */
export const GAME_TABLE_RUNNING_STATES = { pick: 1, discard: 2 } as const;
export type GameTableRunningState =
  (typeof GAME_TABLE_RUNNING_STATES)[keyof typeof GAME_TABLE_RUNNING_STATES];

export const TABLE_DECK_TYPE = { close: 'close', open: 'open', finish: 'finish' } as const;
export type TableDeckType = keyof typeof TABLE_DECK_TYPE;

/**
 * The open deck is 0 and therefore falsy. Compare with the constant instead of testing for truth.
 */
export const PICK_CARD_SOURCE = { open: 0, close: 1 } as const;
export type PickCardSource = (typeof PICK_CARD_SOURCE)[keyof typeof PICK_CARD_SOURCE];

/** A player's `state` in the player list and a score row's `result`. The odd letter cases are the server's. */
export const USER_STATUS = {
  Playing: 'playing',
  Dropped: 'Dropped',
  Waiting: 'Waiting',
  Won: 'Won',
  Eliminated: 'eliminated',
  Tied: 'Tied',
  Qualified: 'Qualified',
  Invalid: 'Invalid',
  Lost: 'Lost',
  Rebuy: 'rebuy',
  Finish: 'FINISH',
  Empty: 'empty',
} as const;
export type UserStatus = (typeof USER_STATUS)[keyof typeof USER_STATUS];

/**
 * These strings are compared with the timer type in a table's data: toss tells a toss from a turn,
 * and graceMove marks the extra time of a turn.
 */
export const TIMER_TYPE = {
  startGame: 'START_GAME',
  toss: 'TOSS',
  finish: 'FINISH',
  declare: 'DECLARE',
  playerMove: 'PLAYER_MOVE',
  graceMove: 'GRACE_MOVE',
  maxMovesSettlement: 'MAX_MOVES_SETTLEMENT',
  rejoin: 'REJOIN',
  rematch: 'REMATCH',
} as const;
export type TimerType = (typeof TIMER_TYPE)[keyof typeof TIMER_TYPE];

/**
 * Only allowed lets mayRejoin offer anything. The initial table holds -1, which is none of these
 * values.
 */
export const REJOIN_STATUS = { insufficientBalance: 0, allowed: 1, notAllowed: 2 } as const;
export type RejoinStatus = (typeof REJOIN_STATUS)[keyof typeof REJOIN_STATUS];

export const REMATCH_STATUS = { disable: 0, enable: 1 } as const;
export type RematchStatus = (typeof REMATCH_STATUS)[keyof typeof REMATCH_STATUS];

/**
 * Waiting is the falsy value, while a refusal (-1) is truthy like an acceptance (1). Code that
 * wants to know whether somebody answered compares with waiting, as maySplit does.
 */
export const SPLIT_STATUS = { rejected: -1, waiting: 0, accepted: 1 } as const;
export type SplitStatus = (typeof SPLIT_STATUS)[keyof typeof SPLIT_STATUS];

/** What a table is played for (`winType`). */
export const GAME_TYPE = { practice: 1, cash: 2, tournament: 3 } as const;
export type GameType = (typeof GAME_TYPE)[keyof typeof GAME_TYPE];

export const REVERSE_GAME_TYPE_MAPING = {
  1: 'practice',
  2: 'cash',
  3: 'tournament',
} as const satisfies Record<GameType, keyof typeof GAME_TYPE>;

/**
 * Both values are non-empty strings, so '0' is truthy too and has to be compared, not tested.
 */
export const SHOW_TIPS_TO_DECLARE = { show: '1', hide: '0' } as const;

/**
 * A pure sequence is 0, so a truth test would take it for no meld type at all.
 */
export const MELD_TYPE = { pureSequence: 0, sequence: 1, set: 2, invalid: 3 } as const;
export type MeldType = (typeof MELD_TYPE)[keyof typeof MELD_TYPE];

export const HISTORICAL_DECLARE_STATUS = {
  neitherBestDeclareNeitherBestHandPresent: 0,
  bestDeclareProvided: 1,
  bestDeclareNotProvidedBestHandPresent: 2,
} as const;
export type HistoricalDeclareStatus =
  (typeof HISTORICAL_DECLARE_STATUS)[keyof typeof HISTORICAL_DECLARE_STATUS];

export const TOURNAMENT_COMPLETION_STATUS = { completed: '1' } as const;

/**
 * The size of a hand before its pick. isMissed relies on it: a hand still at 13 shows that a pick
 * was not made, and one at 14 shows that it was.
 */
export const NUMBER_OF_CARD_IN_PICK_STATE = 13;
/**
 * One more than in the pick state, 13 + 1, until the discard brings the hand back to 13.
 */
export const NUMBER_OF_CARD_IN_DISCARD_STATE = 14;
export const NUMBER_OF_CARD_IN_FINISH_STATE = 14;

/** What a table's bubble tells about it. */
export const DISPLAY_STATES = {
  loading: 0,
  waiting: 1,
  startsIn: 2,
  nextDealIn: 3,
  toss: 4,
  yourTurnPlayerMoveTimer: 5,
  yourTurnGraceTimer: 6,
  running: 7,
  finish: 8,
  declareIn: 9,
  results: 10,
  won: 11,
  lost: 12,
  dropped: 13,
  toBeDetermined: 14,
  autoDrop: 15,
  markedAsLastGame: 16,
  rejoinIn: 17,
  rebuyIn: 18,
  splitIn: 19,
} as const;
export type DisplayState = (typeof DISPLAY_STATES)[keyof typeof DISPLAY_STATES];
