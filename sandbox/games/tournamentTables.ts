/*
 * Seats the players whom a tournament has drawn and reports back to it through a watcher kept for
 * each table. `playRound` opens the table and registers the watcher, `hear` compares the table
 * before and after a change to report who left and how it ended, and `waitForRound` reads the
 * progress of the round from the same watcher. After `forget`, a table reports nothing more.
 */
import type { RoundWaitRecord } from '../../gameplay-sdk/engine/connection/messages';
import type { Account } from '../world/accounts';
import type { RoundSeat, RoundWatcher } from '../world/gameServers';
import type { Variant } from '../world/variants';
import type { World } from '../world/world';
import type { Habits, RunningTable } from './runningTable';
import { ranking } from './table/round';
import { NotAllowed } from './table/step';
import { present, type Table } from './table/table';

/** How often the app asks how the round goes on. */
const pollInterval = 5000;
/**
 * Seats without an account are bots and get this limit.
 */
const botsMissedLimit = 3;

interface Tables {
  open(variant: Variant, habits: Habits): RunningTable;
  leave(userId: number, tableId: number): void;
  tellSeat(table: Table, userId: number, prevTableId: number): void;
  missedLimitOf(account: Account, variant: Variant): number;
}

/** Tables whose players a tournament has drawn, and which report to it how they end. */
export function createTournamentTables(
  { accounts, connections }: World,
  { open, leave, tellSeat, missedLimitOf }: Tables,
) {
  const watchers = new Map<number, RoundWatcher>();

  // Bots have no account and always count as there. Anybody else needs a connection to a table;
  // one to the lobby is not enough.
  const isThere = (id: number): boolean =>
    !accounts.find(id) ||
    connections.all().some(({ userId, to }) => userId === id && to === 'table');

  return {
    playRound(variant: Variant, seats: readonly RoundSeat[], watcher: RoundWatcher) {
      const running = open(variant, { keepsBots: true, callsBots: false, pace: watcher.pace });
      // Registered before the first player joins, so that the watcher is in place for whatever
      // joining sets off.
      watchers.set(running.table.id, watcher);
      for (const { id, name } of seats) {
        const account = accounts.find(id);
        const missedLimit = account ? missedLimitOf(account, variant) : botsMissedLimit;
        running.join({ id, name, missedLimit });
        if (!isThere(id)) running.note(id, { isConnected: false });
      }
      // A second pass, so that the new table is complete when players hear of it. Those without
      // `from` have no old table to leave.
      for (const { id, from } of seats) {
        if (from === undefined) continue;
        tellSeat(running.table, id, from);
        // Who goes on leaves the old table without giving up.
        watchers.delete(from);
        leave(id, from);
      }
    },

    hear(before: Table, after: Table) {
      const there = present(before).map(({ id }) => id);
      for (const { id, hasLeft } of after.players) {
        // Only somebody who was present before the change is reported, so a player who left is not
        // reported again with later changes.
        if (hasLeft && there.includes(id)) watchers.get(after.id)?.onLeave(id);
      }
      // Reports the end only on the step into `over`; later changes in that phase pass silently.
      if (after.phase !== 'over' || before.phase === 'over') return;
      const order = ranking(after);
      const qualified = order.filter(({ status }) => status === 'Qualified');
      watchers.get(after.id)?.onEnd({
        tableId: after.id,
        ranking: order.map(({ id }) => id),
        qualified: qualified.map(({ id }) => id),
      });
    },

    waitForRound(tableId: number): RoundWaitRecord {
      const progress = watchers.get(tableId)?.progress();
      if (!progress) throw new NotAllowed('badRequest', 'This is not a tournament');
      // With 8 tables and 3 remaining, the status is 0 and 5 are completed. The status becomes 1
      // when none remain.
      const { round, tables, remaining, nextStartsAt } = progress;
      return {
        type: 'round_wait_time_response',
        tableId,
        pollInterval,
        startTime: nextStartsAt,
        status: remaining > 0 ? 0 : 1,
        tableCompleted: tables - remaining,
        tablesRemaining: remaining,
        totalTables: tables,
        roundCompleted: `You have made it through round ${round}!`,
      };
    },

    forget: (tableId: number) => watchers.delete(tableId),
  };
}
