/*
 * Checks the statement's pure functions: the text of a row, its progress, the entry fee, the rows
 * of the details and the grouping by day. Each case lays a few fields over a plain entry and reads
 * it against one fixed picture of joined tables and tournaments. No component is drawn, and status
 * words come from a small English table instead of the locale.
 */
import type { AccountStatementEntry } from '../walletRecords';
import { groupByDay } from './dayGroups';
import { getTxnModalContent } from './details';
import {
  getFinalAmount,
  getRowText,
  getTxnBuyIn,
  getTxnModalAmount,
  getTxnProgress,
  inWords,
  type Running,
} from './results';

/**
 * Noon in local time on 20 December, as months count from 0. Being local, it reads as 12:00 PM in
 * any time zone.
 */
const now = new Date(2024, 11, 20, 12).getTime();
const texts = {
  playing: 'playing',
  inProgress: 'in progress',
  yetToBegin: 'yet to begin',
  cancelled: 'cancelled',
};

/**
 * The player sits at table 7. The cases expect tournament 1 to be in progress, 2 to start one
 * millisecond from now and 3 to be over; an id not listed here counts as unknown.
 */
const running: Running = {
  joinedGames: { 7: {} },
  tournaments: {
    1: { status: 5, startsAt: now - 1 },
    2: { status: 3, startsAt: now + 1 },
    3: { status: 6, startsAt: now - 1 },
  },
  now,
};

/**
 * The given fields come last, so they replace the defaults. Without a game or tournament flag the
 * entry is a plain transaction.
 */
const entry = (fields: Partial<AccountStatementEntry>): AccountStatementEntry => ({
  id: 1,
  date: new Date(now).toISOString(),
  title: 'Cash added',
  modalTitle: 'Game',
  ...fields,
});
const pool = { title: 'Pool Table', isGameTxn: true };
const points = { title: 'Points Table', isGameTxn: true, isPointsGame: true };
const tournament = { title: 'Tournament Game', isTournamentTxn: true };

// Game cash is added to the net result: 150 - 100 + 20 gives 70, and 90 - 100 + 20 turns a loss
// into + 10. For cancelled Points the refund and penalty count too: 100 + 10 - 20 - 50 gives 40. A
// prize goes before the status of its tournament, so 90 - 10 shows as + 80 while tournament 1
// still runs.
test.each([
  ['a deposit', { amount: 500 }, '₹ 500'],
  ['a withdrawal', { amount: '-250.50' }, '- ₹ 250.50'],
  ['a prize', { ...pool, finalAmount: '150.1', amountOut: 100 }, '+ ₹ 50.10'],
  ['a loss with paise', { ...pool, finalAmount: 0.56, amountOut: 5 }, '- ₹ 4.44'],
  [
    'game cash won on top',
    { ...pool, finalAmount: 150, amountOut: 100, ruvaRozoAmountIn: 20 },
    '+ ₹ 70',
  ],
  [
    'game cash lost in part',
    { ...pool, finalAmount: 40, amountOut: 100, ruvaRozoAmountIn: 20 },
    '- ₹ 40',
  ],
  [
    'more game cash than loss',
    { ...pool, finalAmount: 90, amountOut: 100, ruvaRozoAmountIn: 20 },
    '+ ₹ 10',
  ],
  ['neither won nor lost', { ...pool, finalAmount: 100, amountOut: 100 }, '+ ₹ 0'],
  [
    'a penalty and a refund',
    {
      ...points,
      isCancelled: true,
      finalAmount: 100,
      penaltyAmount: 20,
      refundAmount: 10,
      amountOut: 50,
    },
    '+ ₹ 40',
  ],
  ['a cancelled pool', { ...pool, isCancelled: true, finalAmount: 0, amountOut: 50 }, 'cancelled'],
  ['a table in play', { ...pool, tableId: 7, finalAmount: 0, amountOut: 50 }, 'playing'],
  ['a tournament in play', { ...tournament, tournamentId: 1 }, 'in progress'],
  [
    'its prize, paid early',
    { ...tournament, tournamentId: 1, transactionType: [6, 24], finalAmount: 90, amountOut: 10 },
    '+ ₹ 80',
  ],
  ['a tournament to come', { ...tournament, tournamentId: 2 }, 'yet to begin'],
  [
    'a tournament that is over',
    { ...tournament, tournamentId: 3, finalAmount: 0, amountOut: 10 },
    '- ₹ 10',
  ],
  [
    'an unknown tournament',
    { ...tournament, tournamentId: 9, finalAmount: 0, amountOut: 10 },
    '- ₹ 10',
  ],
  ['no amounts at all', pool, ''],
])('%s', (_what, fields, expected) => {
  expect(inWords(getRowText(entry(fields), running), texts)).toBe(expected);
});

// Without the cancelled flag the same kinds of entry read as a loss of 10, so the flag alone makes
// the difference.
test('a cancelled game or tournament, which was paid back, reads as no loss when it is opened', () => {
  const opened = (fields: Partial<AccountStatementEntry>) =>
    inWords(getTxnModalAmount(entry({ ...fields, amountOut: 10 }), running).shown, texts);
  for (const kind of [pool, tournament]) {
    expect(opened({ ...kind, isCancelled: true, finalAmount: 0, refundAmount: 10 })).toBe(
      'cancelled',
    );
    expect(opened({ ...kind, finalAmount: 0 })).toBe('- ₹ 10');
  }
});

// Leaving the table is enough to end its progress; the entry itself stays the same.
test('a table is in progress as long as the player sits there', () => {
  const table = entry({ ...pool, tableId: 7 });
  expect(getTxnProgress(table, running)).toBe('playing');
  expect(getTxnProgress(table, { ...running, joinedGames: {} })).toBeUndefined();
  expect(
    getFinalAmount(entry({ ...pool, finalAmount: 60, amountOut: 30 }), running).netProfit,
  ).toBe(30);
});

// 0.25 + 10 - 1.12 gives 9.13, and amountIn arrives as text here. For Points the flag isPointsGame
// decides, whatever the amounts are.
test('the entry fee counts without game cash, and Points have none', () => {
  const fields = { amountIn: '0.25', amountReJoin: 10, ruvaRozoAmountReJoin: 1.12 };
  expect(getTxnBuyIn(entry({ ...pool, ...fields }))).toBe(9.13);
  expect(getTxnBuyIn(entry({ ...points, ...fields }))).toBe(0);
});

// The ids shown are masked: table 123 reads as 246 and table 1 as 2. Refunds, penalty and tds
// appear only when they are above 0.
test.each([
  [
    {
      ...points,
      amountIn: 1234.5,
      amountReBuy: '50',
      finalAmount: 20,
      tdsAmount: 10,
      tableId: 123,
    },
    'type Game|amountIn ₹1,234.50|reBuy ₹50|amountOut ₹20|tds ₹10|playedOn 12:00 PM, 20 Dec 2024|tableId 246',
  ],
  [
    { ...pool, amountIn: 50, amountReJoin: 50, refundAmount: 1, penaltyAmount: 2, tableId: 1 },
    'type Game|amountIn ₹50|reJoin ₹50|amountOut ₹0|refunds ₹1|penalty ₹2|playedOn 12:00 PM, 20 Dec 2024|tableId 2',
  ],
  [{ refundAmount: 5 }, 'type Cash added|refunds ₹5|date 12:00 PM, 20 Dec 2024|transactionId 1'],
])('the details of an entry stand in their order', (fields, expected) => {
  const rows = getTxnModalContent(entry(fields)).flat();
  expect(
    rows.map(({ id, value, isMoney }) => `${id} ${isMoney ? '₹' : ''}${value}`).join('|'),
  ).toBe(expected);
});

// The clock is set to the 20th so that "Today" and "Yesterday" have a fixed meaning.
test('entries stand by day, and each day but the oldest has its name', () => {
  jest.useFakeTimers({ now });
  // One minute past local midnight: ahead of UTC the ISO text already names the day before, so
  // grouping must go by the local day.
  const on = (day: number, fields = {}) =>
    entry({ date: new Date(2024, 11, day, 0, 1).toISOString(), ...fields });
  const entries = [on(20, pool), on(20), on(19), on(5, pool), on(1)];
  const labels = (filter: number) => groupByDay(entries, filter).map(({ label }) => label);
  expect(labels(0)).toEqual(['Today', 'Yesterday', '05 Dec 2024', undefined]);
  // Filter 1 keeps the two Pool entries, of the 20th and the 5th. The 5th is then the oldest day
  // left and loses its label.
  expect(labels(1)).toEqual(['Today', undefined]);
  expect(labels(2)).toEqual([]);
  jest.useRealTimers();
});
