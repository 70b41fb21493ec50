/*
 * Checks the prizes of each paid offer without a guarantee, for every number of players from two
 * to full.
 */
import { prizesFor, totalOf } from './prizes';
import { timetable } from './timetable';

const paid = timetable.filter(({ isGuaranteed, fee }) => !isGuaranteed && fee > 0);

it('pays out nine tenths of all entries, however few have come', () => {
  expect(paid.length).toBeGreaterThan(0);
  for (const offer of paid) {
    for (let players = 2; players <= offer.seats; players++) {
      const prizes = prizesFor(offer, players);
      expect(totalOf(prizes)).toBe(Math.floor(0.9 * offer.fee * players));
      // With 2 players at most two prizes remain, and the first takes the rest.
      expect(prizes.length).toBeLessThanOrEqual(players);
      const amounts = prizes.map(({ amount }) => amount);
      expect(amounts).toEqual(amounts.toSorted((a, b) => b - a));
    }
  }
});
