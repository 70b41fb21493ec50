/*
 * Feeds made-up refusals through the reader and compares the smaller amount it offers, for both
 * kinds of limit and for answers that are no breach.
 */
import { readLimitBreach } from './limitBreach';

const refusal = (code: string, availableAddCashAmt: number, maxLimit?: number) => [
  {
    code,
    message: '',
    data: {
      availableAddCashAmt,
      ...(maxLimit && { addCashLimits: { nonKycVerifiedUser: { maxLimit } } }),
    },
  },
];

it.each([
  ['what is left of all deposits', refusal('6002', 300, 10_000), 300],
  ['the most for one deposit', refusal('6001', 300, 10_000), 10_000],
  ['nothing below the least deposit', refusal('6002', 10, 10_000), 0],
  ['nothing while the limits are unknown', refusal('6001', 300), 0],
  ['no sheet for another failure', refusal('500', 300, 10_000), undefined],
  ['no sheet for a lost connection', new Error('Network Error'), undefined],
])('offers %s', (_what, answer, remaining) => {
  // With a minimum of 20, the available 10 gives 0, while undefined means no breach was found; the
  // optional chaining keeps the two apart.
  expect(readLimitBreach(answer, 20)?.remaining).toBe(remaining);
});
