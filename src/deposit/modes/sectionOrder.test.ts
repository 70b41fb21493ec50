/*
 * Checks the order of the sections for a deposit of 500 under various offers.
 */
import { sectionOrder } from './sectionOrder';

/**
 * `offers(['wallet', 100])` gives `{ wallet: [{ minAmount: 100 }] }`.
 */
const offers = (...modes: [string, number | string][]) =>
  Object.fromEntries(modes.map(([mode, minAmount]) => [mode, [{ minAmount }]]));

it.each([
  ['no offer', {}, 'PREFERRED UPI CARD WALLET NB'],
  ['an offer for wallets', offers(['wallet', 100]), 'WALLET PREFERRED UPI CARD NB'],
  ['an offer that asks for more', offers(['creditCards', 501]), 'PREFERRED UPI CARD WALLET NB'],
  [
    'offers for all',
    offers(['netBanking', '500'], ['upiIntent', 1], ['debitCards', 1], ['wallet', 1]),
    'CARD WALLET UPI NB PREFERRED',
  ],
  ['an offer without content', { wallet: [] }, 'PREFERRED UPI CARD WALLET NB'],
])('with %s', (_what, quests, expected) => {
  // An offer from 501 is not reached, while one from `'500'`, given as text, just is.
  expect(sectionOrder(quests, 500).join(' ')).toBe(expected);
});
