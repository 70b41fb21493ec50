import { type Route, signedIn } from '../http/routes';
import type { Account } from '../world/accounts';
import { changeFor } from '../world/ledger';
import { type Paise, toRupees } from '../world/money';
import { findVariant } from '../world/variants';
import type { World } from '../world/world';
import { nameOfGame } from './games';

const week = 7 * 24 * 3600_000;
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
  const aWeekAgo = world.clock.now() - week;
  return {
    userName: displayName,
    isPanVerified: kyc.panStatus === 4,
    isBankVerified: kyc.bankStatus === 4,
    mileStoneYear: anniversary(createdAt, world.clock.now()),
    gamesWon: games.filter(({ at, won }) => won > 0 && at > aWeekAgo).length,
    lastGames: games.slice(0, gamesShown).map(({ variantId, won }) => {
      const variant = findVariant(variantId);
      return {
        variantName: variant ? nameOfGame(variant) : '',
        maxPlayers: variant?.players ?? 2,
        entryFee: toRupees(variant?.stake ?? 0),
        gameWon: won > 0,
      };
    }),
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

/** The tables at which a player had money, latest first, with what each brought in the end. */
function cashGamesOf({ ledger }: World, userId: number) {
  const tables = new Map<number, { variantId: number; at: number; won: Paise }>();
  for (const booking of ledger.bookingsOf(userId)) {
    const { about, at } = booking;
    const change = changeFor(userId, booking, ['deposits', 'winnings']);
    if (about?.kind !== 'table' || change === 0) continue;
    const won = (tables.get(about.tableId)?.won ?? 0) + change;
    tables.set(about.tableId, { variantId: about.variantId, at, won });
  }
  return [...tables.values()].sort((a, b) => b.at - a.at);
}
