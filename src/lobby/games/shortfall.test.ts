/*
 * Holds the shortfall text and the price of a seat to the exact paisa. The stakes come from a
 * pared-down list entry run through `stakesOf`, so `needed` is worked out by code and not typed
 * into the tests.
 */
import { stakesOf } from '@gameplay-sdk';
import { shortfallText } from './shortfall';

function stakeOf(kind: 'pointValue' | 'entryFee', value: number) {
  const stakes = { values: { 2: [value] }, sdkParams: { 2: [{ variantId: 1 }] } };
  const options = { playersPerTable: { values: ['2'], selectedIndex: 0 }, [kind]: stakes };
  const [stake] = stakesOf({ displayName: '', onlinePlayersCount: 0, options }, '2');
  if (!stake) throw new Error('The lobby offers no such stake');
  return stake;
}

// The Points row implies a need of 19.90 + 0.10 = ₹20 for a point worth ₹0.25, which is 80 times
// its value.
test.each([
  ['pays in part', stakeOf('entryFee', 5), 'Deals', 0.56, '₹5 Deals Table. Add another ₹4.44 '],
  ['has nothing', stakeOf('entryFee', 1000), 'Deals', 0, '₹1000 Deals Table. Add another ₹1,000 '],
  [
    'plays Points',
    stakeOf('pointValue', 0.25),
    'Points',
    19.9,
    '₹0.25 Points Table. Add another ₹0.10 ',
  ],
])('whoever %s is told what to add', (_who, stake, game, balance, told) => {
  expect(shortfallText(stake, game, balance)).toContain(told);
});

test('whoever adds what they are told to has exactly what they need', () => {
  const stake = stakeOf('entryFee', 5);
  // Tries each balance from 0 to 500 paise. A text the pattern cannot read yields NaN, which
  // differs from 500 and so counts as wrong.
  const wrong = Array.from({ length: 501 }, (_, paise) => paise).filter((paise) => {
    const text = shortfallText(stake, 'Deals', Number(`${paise}e-2`));
    const [, rupees, rest = '0'] = /another ₹(\d)(?:\.(\d\d))? /.exec(text) ?? [];
    return Number(rupees) * 100 + Number(rest) + paise !== 500;
  });
  expect(wrong).toEqual([]);
});

test('a seat at a Points table can be paid to the last paisa', () => {
  // 7 paise times 80 is 560 paise, and `toBe` forgives no floating-point remainder.
  expect(stakeOf('pointValue', 0.07).needed).toBe(5.6);
});
