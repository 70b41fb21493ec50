import { isPool, VARIANT_TYPE } from '../../engine/protocol/enums';

// A list's id is a base, which tells cash from practice and public from private, and the number
// of the game. There is no private Pool 61.

export const GAME_TYPES_IDENTIFIER = {
  Points: 1,
  Pool101: 2,
  Pool201: 3,
  Deals: 4,
  Pool61: 5,
} as const;
export type GameTypeNumber = (typeof GAME_TYPES_IDENTIFIER)[keyof typeof GAME_TYPES_IDENTIFIER];

export const GAME_TYPE_NAME_MAP = {
  1: 'Points',
  2: 'Pool 101',
  3: 'Pool 201',
  4: 'Deals',
  5: 'Pool 61',
} as const satisfies Record<GameTypeNumber, string>;

export const GAME_TYPES_BASE_VALUE = {
  Real: 1000,
  Practice: 2000,
  PrivateReal: 3000,
  PrivatePractice: 4000,
} as const;
export const REAL_TO_PRACTICE_ADD_FACTOR = 1000;

export const REAL_GAME_TYPES = [1001, 1002, 1003, 1004, 1005] as const;
export const PRACTICE_GAME_TYPES = [2001, 2002, 2003, 2004, 2005] as const;
export const PRIVATE_PRACTICE_GAME_TYPES = [4001, 4002, 4003, 4004] as const;

export const REAL_GAME_TYPES_MAP = {
  Points: 1001,
  Pool101: 1002,
  Pool201: 1003,
  Deals: 1004,
  Pool61: 1005,
} as const;
export const PRIVATE_REAL_GAME_TYPES_MAP = {
  Points: 3001,
  Pool101: 3002,
  Pool201: 3003,
  Deals: 3004,
} as const;

/** How many players a table seats, as the game lists key it. */
export const GAME_VARIANTS = { twoPlayer: '2', sixPlayer: '6' } as const;

export const SPEED_VARIANT_TYPES = { ultra: 'ultra', turbo: 'turbo', normal: 'normal' } as const;

export const EXPRESS_TABS = { deal1: 1, deal2: 2 } as const;

export const REMATCH_APPLICABLE_VARIANT_TYPES = [
  VARIANT_TYPE.Deals,
  ...Object.values(VARIANT_TYPE).filter(isPool),
] as const;

export const TABLE_TYPE = { PRIVATE: 'PRIVATE', NORMAL: '' } as const;
export const TABLE_TYPE_DISPLAY_MAP = { PRIVATE: '- PT', NORMAL: '' } as const;

export const GAMELIST_PRACTICE_CONSTANTS = {
  DEZUVOVED_GAME_VARIANT: 'DEZUVOVED_VARIANT',
  PRACTICE_GAME_VARIANT: 'PRACTICE_GAME_VARIANT',
} as const;

export const MISS_MOVE_COUNT = { one: '1', three: '3' } as const;

export const PLAYER_STATUS_IN_ROUND_COMPLETION_RESPONSE = {
  cash: '1',
  promo: '2',
  promoCash: '3',
  qualifier: '4',
  eliminated: '5',
} as const;

/** A Points player needs this many times the value of a point to sit down. */
export const POINTS_TO_MONEY_NEEDED_CONVERSION_FACTOR = 80;

export const BALANCE_TYPE = { cash: 'cash', ticket: 'ticket' } as const;
