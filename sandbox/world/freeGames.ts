import type { Account } from './accounts';
import { keep, type World } from './world';

export interface FreeGame {
  variantId: number;
  startTime: number;
  /** Infinity for a game that stays free until it is played. */
  endTime: number;
  /** The player's next seat in this game is free. */
  isClaimed?: boolean;
}

const freeGamesIn = keep(() => new Map<number, FreeGame[]>());

/** Lets a player join a game once without paying for it. */
export function giveFreeGame(world: World, player: Account, game: FreeGame) {
  freeGamesIn(world).set(player.userId, [...freeGamesOf(world, player), game]);
}

/** Free games that are neither over nor used. */
export function freeGamesOf(world: World, { userId }: Account): FreeGame[] {
  const games = freeGamesIn(world).get(userId) ?? [];
  return games.filter(({ endTime }) => endTime > world.clock.now());
}

export const claimedGameOf = (world: World, player: Account, id: number): FreeGame | undefined =>
  freeGamesOf(world, player).find(({ variantId, isClaimed }) => variantId === id && isClaimed);

export function spendFreeGame(world: World, player: Account, used: FreeGame) {
  const left = freeGamesOf(world, player).filter((game) => game !== used);
  freeGamesIn(world).set(player.userId, left);
}
