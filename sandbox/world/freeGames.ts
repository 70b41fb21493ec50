import type { Account } from './accounts';
import { keep, type World } from './world';

export interface FreeGame {
  variantId: number;
  startTime: number;
  /** Infinity for a game that stays free until it is played. */
  endTime: number;
  /** The player's next seat in this game is free. */
  isClaimed?: boolean;
  isSpent?: boolean;
}

const freeGamesIn = keep(() => new Map<number, FreeGame[]>());

/** Lets a player join a game once without paying for it. */
export function giveFreeGame(world: World, player: Account, game: FreeGame) {
  freeGamesIn(world).set(player.userId, [...givenTo(world, player), game]);
}

const givenTo = (world: World, { userId }: Account): readonly FreeGame[] =>
  freeGamesIn(world).get(userId) ?? [];

/** Free games that are neither over nor used. What was claimed in time stays free. */
export const freeGamesOf = (world: World, player: Account): FreeGame[] =>
  givenTo(world, player).filter(
    ({ endTime, isClaimed, isSpent }) => !isSpent && (isClaimed || endTime > world.clock.now()),
  );

/** Why a game that may have been free costs something now. */
export function whyNotFree(world: World, player: Account, id: number): string {
  const last = givenTo(world, player).findLast(({ variantId }) => variantId === id);
  if (last?.isSpent) return 'You have used this free game already';
  const isOver = last !== undefined && last.endTime <= world.clock.now();
  return isOver ? 'The time for this free game is over' : 'This game is not free for you now';
}

export const claimedGameOf = (world: World, player: Account, id: number): FreeGame | undefined =>
  freeGamesOf(world, player).find(({ variantId, isClaimed }) => variantId === id && isClaimed);

export function spendFreeGame(game: FreeGame) {
  game.isSpent = true;
}
