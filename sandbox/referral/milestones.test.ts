/*
 * Checks that a played game alone, without any deposit, brings a friend's milestone and the
 * referrer's leaderboard points in the practice app.
 */
import { notePlayedGame } from '../world/playedGames';
import { findVariant, type Variant } from '../world/variants';
import { createWorld } from '../world/world';
import { leaderboardFor } from './leaderboard';
import { reachedBy, rewardReferral } from './milestones';

test("in the practice app a friend's game counts, though the seat was free", () => {
  const world = createWorld({ port: 0, flavour: 'practice' });
  const player = world.accounts.open('9000000001');
  const friend = world.accounts.open('9000000002', { referredBy: player.userId });
  // Rewards come first, because `reachedBy` counts payments and not games.
  const standing = () => {
    rewardReferral(world, friend);
    return [reachedBy(world, friend), leaderboardFor(world, player).playerPoints];
  };
  // Signing up gives 50 points but reaches no milestone.
  expect(standing()).toEqual([0, '50']);
  notePlayedGame(world, {
    gameId: 1,
    tableId: 1,
    variant: findVariant(79) as Variant,
    startedAt: world.clock.now(),
    endedAt: world.clock.now(),
    results: new Map([[friend.userId, 0]]),
    deals: [],
  });
  // One game is enough for the first milestone and adds 500 points; the friend's result of 0 does
  // not matter.
  expect(standing()).toEqual([1, '550']);
});
