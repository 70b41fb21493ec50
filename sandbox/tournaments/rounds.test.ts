/*
 * Checks the plan of rounds twice: a few fields against their exact tables, then 2 to 200 players
 * against rules for all.
 */
import { planRounds } from './rounds';

const all = Array.from({ length: 200 }, (_, i) => i + 1);

// For 36, six tables send on 2 each; those 12 fill two tables, which send on 3 each to the last.
it.each([
  [2, '1'],
  [6, '1'],
  [7, '2 1'],
  [18, '3 1'],
  [36, '6 2 1'],
  [72, '12 4 2 1'],
])('%d players meet at so many tables: %s', (players, tables) => {
  const rounds = planRounds(players);
  expect(rounds.map((round) => round.tables).join(' ')).toBe(tables);
  expect(rounds.at(-1)?.qualifying).toBe(0);
});

it('leaves nobody alone at a table, and somebody out in every round', () => {
  for (const players of all.slice(1)) {
    let left = players;
    for (const { tables, qualifying } of planRounds(players)) {
      expect(Math.floor(left / tables)).toBeGreaterThan(1);
      expect(tables * qualifying).toBeLessThan(left);
      left = tables * qualifying;
    }
  }
});
