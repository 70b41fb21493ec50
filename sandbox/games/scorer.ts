import { gameStartsIn, notePlayedGame, type PlayedDeal } from '../world/playedGames';
import type { World } from '../world/world';
import type { Table } from './table/table';

/** Writes down how games ended. At Points tables every deal is a game of its own. */
export function createScorer(world: World) {
  const dealsSoFar = new Map<number, PlayedDeal[]>();
  const startedAt = gameStartsIn(world);
  /** From then on the next game counts, unless the table has to wait for players. */
  const lastEndedAt = new Map<number, number>();

  return (before: Table, after: Table) => {
    const { id: tableId, phase, gameId, variant, lastDeal, players } = after;
    if (phase === before.phase) return;
    const now = world.clock.now();
    if (phase === 'waiting' || phase === 'closed') lastEndedAt.delete(tableId);
    if (before.deals === 0 && after.deals === 1) {
      startedAt.set(tableId, lastEndedAt.get(tableId) ?? now);
    }
    const deals = dealsSoFar.get(tableId) ?? [];
    if (phase === 'settled' && lastDeal) dealsSoFar.set(tableId, [...deals, lastDeal]);

    const isPoints = variant.game === 'points';
    if (phase !== (isPoints ? 'settled' : 'over')) return;
    notePlayedGame(world, {
      gameId,
      tableId,
      variant,
      startedAt: startedAt.get(tableId) ?? now,
      endedAt: now,
      results: new Map(
        isPoints
          ? lastDeal?.rows.map(({ player, amount }) => [player, amount])
          : players.map(({ id, won }) => [id, won]),
      ),
      deals: dealsSoFar.get(tableId) ?? [],
    });
    dealsSoFar.delete(tableId);
    startedAt.delete(tableId);
    lastEndedAt.set(tableId, now);
  };
}
