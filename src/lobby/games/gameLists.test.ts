/*
 * Checks that 1004, 2004 and 4004 all lead to game type 4.
 */
import { getNormalisedGameType } from './gameLists';

it('finds the game type behind any list', () => {
  expect([1004, 2004, 4004, 4, 1005].map(getNormalisedGameType)).toEqual([4, 4, 4, 4, 5]);
});
