import { toRupees } from '@money';
import { type Route, signedIn } from '../http/routes';
import type { Account } from '../world/accounts';
import { day } from '../world/clock';
import { isVerified } from '../world/kyc';
import { cashGamesOf, type PlayedGame } from '../world/playedGames';
import type { World } from '../world/world';
import { nameOfGame } from './games';

const week = 7 * day;
const gamesShown = 5;

export const profileRoutes: Route[] = signedIn({
  'GET /playerProfile': ({ world, input }) => {
    const players = input.list('userIds').map((userId) => world.accounts.find(Number(userId)));
    return Object.fromEntries(
      players.flatMap((player) => (player ? [[player.userId, profileOf(world, player)]] : [])),
    );
  },
});

/** What other players may know. */
function profileOf(world: World, { userId, displayName, kyc, createdAt }: Account) {
  const games = cashGamesOf(world, userId);
  const hasWon = ({ results }: PlayedGame) => (results.get(userId) ?? 0) > 0;
  const aWeekAgo = world.clock.now() - week;
  return {
    userName: displayName,
    isPanVerified: isVerified(kyc.panStatus),
    isBankVerified: isVerified(kyc.bankStatus),
    mileStoneYear: anniversary(createdAt, world.clock.now()),
    gamesWon: games.filter((game) => hasWon(game) && game.endedAt > aWeekAgo).length,
    lastGames: games.slice(0, gamesShown).map((game) => ({
      variantName: nameOfGame(game.variant),
      maxPlayers: game.variant.players,
      entryFee: toRupees(game.variant.stake),
      gameWon: hasWon(game),
    })),
  };
}

/** The year that a player completed within the last week, or 0. */
function anniversary(since: number, now: number): number {
  const [begun, today, aWeekAgo] = [new Date(since), new Date(now), new Date(now - week)];
  for (const day of [today, aWeekAgo]) {
    const years = day.getFullYear() - begun.getFullYear();
    const date = new Date(begun);
    date.setFullYear(day.getFullYear());
    if (years > 0 && date <= today && date > aWeekAgo) return years;
  }
  return 0;
}
