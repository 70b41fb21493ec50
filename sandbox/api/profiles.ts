/*
 * Answers with short public profiles for a list of user ids: name, verification marks, wins of the
 * last week and some recent games. An id without an account may be a bot, which gets its name from
 * nameOfBot and the standing of a newcomer. The rest is worked out from the games in the same way
 * for both.
 */
import { toRupees } from '@money';
import { nameOfBot } from '../games/bots/names';
import { signedIn } from '../http/routes';
import type { Account } from '../world/accounts';
import { day } from '../world/clock';
import { isVerified } from '../world/kyc';
import { cashGamesOf, type PlayedGame } from '../world/playedGames';
import { buyInOf } from '../world/variants';
import type { World } from '../world/world';
import { nameOfGame } from './games';

const week = 7 * day;
const gamesShown = 5;

export const profileRoutes = signedIn({
  'GET /playerProfile': ({ world, input }) =>
    Object.fromEntries(
      input.list('userIds').flatMap((id) => {
        // Ids that are neither a player nor a bot are missing from the reply, without an error.
        const profile = profileOf(world, Number(id));
        return profile ? [[id, profile]] : [];
      }),
    ),
});

/** What players may know of each other, and of the bots that fill their tables. */
function profileOf(world: World, userId: number) {
  const account = world.accounts.find(userId);
  const userName = account?.displayName ?? nameOfBot(userId);
  if (!userName) return undefined;
  const games = cashGamesOf(world, userId);
  // A game without a result for this user counts as not won.
  const hasWon = ({ results }: PlayedGame) => (results.get(userId) ?? 0) > 0;
  const aWeekAgo = world.clock.now() - week;
  return {
    userName,
    ...(account ? standingOf(account, world.clock.now()) : newcomer),
    gamesWon: games.filter((game) => hasWon(game) && game.endedAt > aWeekAgo).length,
    lastGames: games.slice(0, gamesShown).map((game) => ({
      variantName: nameOfGame(game.variant),
      maxPlayers: game.variant.players,
      entryFee: toRupees(buyInOf(game.variant)),
      gameWon: hasWon(game),
    })),
  };
}

/**
 * Serves bots, and its type also fixes the shape that standingOf must return.
 */
const newcomer = { isPanVerified: false, isBankVerified: false, mileStoneYear: 0 };

const standingOf = ({ kyc, createdAt }: Account, now: number): typeof newcomer => ({
  isPanVerified: isVerified(kyc.panStatus),
  isBankVerified: isVerified(kyc.bankStatus),
  mileStoneYear: anniversary(createdAt, now),
});

/** The year that a player completed within the last week, or 0. */
function anniversary(since: number, now: number): number {
  // Two years are tried because the week may cross New Year. For somebody who joined on 30
  // December 2020, on 3 January 2024 this year's date is still ahead, but 30 December 2023 falls
  // within the week, so the answer is 3.
  const [begun, today, aWeekAgo] = [new Date(since), new Date(now), new Date(now - week)];
  for (const day of [today, aWeekAgo]) {
    const years = day.getFullYear() - begun.getFullYear();
    // A copy, since setFullYear changes the date in place and begun is needed for the next round.
    const date = new Date(begun);
    date.setFullYear(day.getFullYear());
    // The check on years keeps the week of joining itself from counting as an anniversary.
    if (years > 0 && date <= today && date > aWeekAgo) return years;
  }
  return 0;
}
