import { type Paise, toRupees } from '@money';
import { type PlayedGame, playedCashGames } from '../world/playedGames';
import { keep, type World } from '../world/world';
import { regularsOf } from './regulars';
import type { Board, Group } from './timetable';

export interface Entry {
  player: number;
  name: string;
  score: number;
}

/** When each player joined, by group. */
const joinedIn = keep(() => new Map<number, Map<number, number>>());

const joinsOf = (world: World, { id }: Group): ReadonlyMap<number, number> =>
  joinedIn(world).get(id) ?? new Map();

export const hasJoined = (world: World, group: Group, userId: number): boolean =>
  joinsOf(world, group).has(userId);

export function join(world: World, group: Group, userId: number) {
  if (hasJoined(world, group, userId)) return;
  joinedIn(world).set(
    group.id,
    new Map([...joinsOf(world, group), [userId, world.clock.now()] as const]),
  );
}

/** Everybody on a board, with their names. Who joins the group later is on the boards that follow. */
export function participantsOf(world: World, { group, endsAt }: Board): Map<number, string> {
  const players = [...joinsOf(world, group)]
    .filter(([, joinedAt]) => joinedAt < endsAt)
    .map(([id]) => [id, world.accounts.find(id)?.displayName ?? ''] as const);
  return new Map([...regularsOf(world).map(({ id, name }) => [id, name] as const), ...players]);
}

/**
 * Nothing is counted up: the ranks follow from the games that ended in the board's time, so they stand
 * still once it is over. Of two with the same score the first is who reached it first.
 */
export function standingsOf(world: World, board: Board): Entry[] {
  const participants = participantsOf(world, board);
  const totals = new Map<number, { score: Paise; reachedAt: number }>();
  for (const game of playedCashGames(world, board.startsAt, board.endsAt)) {
    const points = pointsIn(game);
    for (const player of game.results.keys()) {
      if (points === 0 || !participants.has(player)) continue;
      const score = (totals.get(player)?.score ?? 0) + points;
      totals.set(player, { score, reachedAt: game.endedAt });
    }
  }
  return [...totals]
    .sort(([, a], [, b]) => b.score - a.score || a.reachedAt - b.reachedAt)
    .map(([player, { score }]) => ({
      player,
      name: participants.get(player) ?? '',
      score: toRupees(score),
    }));
}

/** The same for all who played: what was won at a Points table is shared out, other games count their entry fee. */
export function pointsIn({ variant, results }: PlayedGame): Paise {
  if (variant.game !== 'points') return variant.stake;
  return Math.floor(Math.max(0, ...results.values()) / results.size);
}
