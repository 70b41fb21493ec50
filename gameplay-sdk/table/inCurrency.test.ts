/*
 * Checks the three ways an amount is named; the last case shows that a practice game means chips
 * even in the cash app.
 */
import { ConfigController } from '../foundation/config/ConfigController';
import { inCurrency } from './inCurrency';

it.each([
  ['for rupees', true, false, '₹5'],
  ['for nothing, in the practice app', false, false, '5 Duveraredu'],
  ['for chips', true, true, '5 Chips'],
])('names an amount at a table that is played %s', (_what, isCashApp, isPracticeGame, expected) => {
  ConfigController.init({ additionalParams: { isCashApp } });
  expect(inCurrency(5, isPracticeGame)).toBe(expected);
});
