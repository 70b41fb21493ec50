import type { Paise } from '@money';
import type { Variant } from './variants';
import { keep, type World } from './world';

/** A game that has come to its end, for everybody who played it. */
export interface PlayedGame {
  gameId: number;
  tableId: number;
  variant: Variant;
  startedAt: number;
  endedAt: number;
  /** By player: the prize; at Points tables what was won or, below zero, lost. */
  results: ReadonlyMap<number, Paise>;
  deals: readonly PlayedDeal[];
  /** It broke off, and everybody got their money back. */
  isCancelled?: boolean;
}

export interface PlayedDeal {
  joker: string;
  rows: readonly {
    player: number;
    name: string;
    cards: readonly (readonly string[])[];
    result: string;
    points: number;
    total: number;
    amount: number;
  }[];
}

const playedIn = keep((): PlayedGame[] => []);

export const notePlayedGame = (world: World, game: PlayedGame) => playedIn(world).push(game);

/** When the games began that are still played, by their tables. */
export const gameStartsIn = keep(() => new Map<number, number>());

/** A player's games that are still played, as if they ended now. */
export const runningGamesOf = (
  world: World,
  userId: number,
): Pick<PlayedGame, 'variant' | 'startedAt' | 'endedAt'>[] => {
  const endedAt = world.clock.now();
  return world.games.tablesOf(userId).map(({ tableId, variant }) => ({
    variant,
    startedAt: gameStartsIn(world).get(tableId) ?? endedAt,
    endedAt,
  }));
};

/** A player's games, newest first. */
export const gamesOf = (world: World, userId: number): PlayedGame[] =>
  playedIn(world)
    .filter(({ results }) => results.has(userId))
    .reverse();

/** Those for money. */
export const cashGamesOf: typeof gamesOf = (world, userId) =>
  gamesOf(world, userId).filter(({ variant }) => variant.currency === 'cash');

/** Everybody's, by the time at which they ended. */
export const playedCashGames = (world: World, since: number, until: number): PlayedGame[] =>
  playedIn(world).filter(
    ({ variant, endedAt }) => variant.currency === 'cash' && endedAt >= since && endedAt < until,
  );
