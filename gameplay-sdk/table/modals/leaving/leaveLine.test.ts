/*
 * Checks the sentence about the cost of leaving, case by case, without rendering anything. A row
 * holds its name, the changes to a default table, the changes to a default player and the expected
 * line. A plain string needs to occur somewhere in the line, while the anchored patterns fix the
 * whole of it, above all the empty one.
 */
import { ConfigController } from '../../../foundation/config/ConfigController';
import { tableWith } from '../../../testing/store';
import { leaveLine } from './leaveLine';

/**
 * A positive pointDenom is needed for a sum to be named; with 0 the line would speak of the
 * complete amount, as it does for the pool without a fee.
 */
const points = { variantType: 100 as const, pointDenom: 1, isPracticeGame: false };
const pool = { variantType: 200 as const, joiningFee: 50, isPracticeGame: false };
/**
 * A player with 250 at the table, none of it given, who may leave: before a Points game this
 * yields 250 - 0 = 250.
 */
const me = { seat: { amount: 250 }, isOnTable: true, isLeaveAllowed: true };

// As a cash app the refund is named as a sum and written with Rs. Otherwise a real-money table
// would get a general sentence without a number.
beforeEach(() => ConfigController.init({ additionalParams: { isCashApp: true } }));

// The free seats show the subtraction: 100 with 40 given leaves 60 to pay back, while 40 with 40
// given leaves 0 and so no promise of money. A dealCount of 1 means the pool has begun, which
// turns its fee of 50 from refunded into lost. The tournament row has a dropped player on purpose,
// since a drop there does not end the tournament.
it.each([
  ['before a Points game', { common: points }, {}, 'Rs 250 will be added back to your balance'],
  [
    'before a game on a free seat',
    { common: points },
    { seat: { amount: 40, given: 40 } },
    /^You will be dropped from the game.$/,
  ],
  [
    'with a win from a free seat',
    { common: points },
    { seat: { amount: 100, given: 40 } },
    'Rs 60 will be added back',
  ],
  [
    'before a practice game',
    { common: { ...points, isPracticeGame: true } },
    {},
    '250 chips will be added back to your balance',
  ],
  ['before the first deal of a pool', { common: pool }, {}, 'Rs 50 will be added back'],
  [
    'before a free pool',
    { common: { ...pool, joiningFee: 0 } },
    {},
    'complete amount will be added',
  ],
  [
    'between two deals of a pool',
    { common: { ...pool, dealCount: 1 } },
    {},
    'You will be dropped from the game. The entry fee of Rs 50 is not returned.',
  ],
  [
    'during a deal of a pool',
    {
      currentState: 'running' as const,
      common: { ...pool, dealCount: 1, playerMetaData: { expectedDropPoints: '20' } },
    },
    {},
    'dropped by 20 points. The entry fee of Rs 50 is not returned.',
  ],
  [
    'during play',
    {
      currentState: 'running' as const,
      common: {
        playerMetaData: {
          expectedDropPoints: '40',
          showDropAndMove: false,
          isAutoDropEnabled: 0 as const,
        },
      },
    },
    {},
    'If you leave now you will be dropped by 40 points.',
  ],
  [
    'during a tournament, also after a drop',
    { currentState: 'running' as const, common: { variantType: 400 as const } },
    { seat: { state: 'Dropped' } },
    'you give up your place in this tournament and your entry',
  ],
  ['after a drop', { currentState: 'running' as const }, { seat: { state: 'Dropped' } }, /^$/],
  ['while others play', { currentState: 'running' as const }, { seat: { state: 'Waiting' } }, /^$/],
  [
    'between two deals, once eliminated',
    { common: { ...pool, dealCount: 1 } },
    { seat: { state: 'eliminated' } },
    /^$/,
  ],
  [
    'after the last deal of a pool',
    { currentState: 'complete' as const, common: { ...pool, dealCount: 3 } },
    {},
    /^$/,
  ],
  [
    'with a picked card',
    { currentState: 'running' as const },
    { isLeaveAllowed: false },
    'Please complete your turn',
  ],
  [
    'just before the start',
    { currentState: 'timerRunning' as const },
    { isLeaveAllowed: false },
    'not allowed in last 3 seconds',
  ],
])('%s the menu says what leaving costs', (_when, table, change, line) => {
  // The spread is shallow: a row that names a seat replaces the default one entirely, so { state:
  // 'Dropped' } comes without the amount of 250.
  expect(leaveLine(tableWith(table), { ...me, ...change })).toMatch(line);
});
