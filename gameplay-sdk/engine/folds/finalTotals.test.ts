/*
 * Pins the order, the gaps and the empty case of the final totals.
 */
import { getOrderedFinalTotalDetails } from './finalTotals';

it('lists final totals in the order of the score board', () => {
  const totals = [1, 2, 3].map((userId) => ({ userId, total: userId * 10 }));
  const board = [{ scores: [{ userId: 3 }, { userId: 1 }, { userId: 4 }] }];
  // User 2 is not on the board and drops out; user 4 has no total and yields {}.
  expect(getOrderedFinalTotalDetails(totals, board)).toEqual([totals[2], totals[0], {}]);
  expect(getOrderedFinalTotalDetails(totals, [])).toEqual([]);
});
