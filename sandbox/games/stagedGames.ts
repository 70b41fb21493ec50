import type { Account } from '../world/accounts';
import { Refusal } from '../world/refusal';
import type { Variant } from '../world/variants';
import type { World } from '../world/world';
import { newBot } from './bots/names';
import type { Habits, RunningTable } from './runningTable';
import type { Newcomer } from './table/seats';
import type { News, Onward } from './table/step';
import type { Table } from './table/table';
import type { TesterDeal } from './testerDeals';

interface Tables {
  open(variant: Variant, habits: Habits): RunningTable;
  sit(account: Account, variant: Variant, find: () => RunningTable): RunningTable;
  tablesOf(userId: number): Table[];
  leave(userId: number, tableId: number): void;
  goOnward(from: Table, onward: Onward): void;
  tell(table: Table, news: News): void;
  stackNextDeal(deal: TesterDeal): void;
}

/** Games that nobody has begun by taking a seat: set up for a player, or played among bots. */
export function createStagedGames({ connections }: World, tables: Tables) {
  /** Games that begin when their player comes to the table. */
  const prepared = new Map<number, () => void>();

  const isAtTable = (id: number): boolean =>
    connections.all().some(({ userId, to }) => userId === id && to === 'table');

  return {
    /** Scores bring a Pool game near its end. */
    prepare(account: Account, variant: Variant, deal: TesterDeal, scores: readonly number[] = []) {
      const { userId } = account;
      const running = tables.sit(account, variant, () =>
        tables.open(variant, { callsBots: false }),
      );
      const begin = () => {
        tables.stackNextDeal(deal);
        running.beginAtOnce();
        if (scores.length > 0) running.bringNearEnd(userId, scores);
      };
      if (isAtTable(userId)) return begin();
      const beginOthers = prepared.get(userId);
      prepared.set(userId, () => {
        beginOthers?.();
        begin();
      });
    },

    /** The player is at the line now. */
    welcome(userId: number) {
      const begin = prepared.get(userId);
      prepared.delete(userId);
      begin?.();
    },

    /** A table of bots that play on for ever, to see how many the machine carries. */
    openForBots(variant: Variant): Table {
      const running = tables.open(variant, { keepsBots: true });
      running.join(newBot());
      return running.table;
    },

    /** Bots who know each other play one game. */
    playAmongBots(variant: Variant, bots: readonly Newcomer[]) {
      const running = tables.open(variant, { keepsBots: true, callsBots: false });
      const { id: tableId } = running.table;
      for (const bot of bots) running.join(bot);
      for (const { id } of bots) {
        running.play(id, 'markAsLastGame', { tableId, flag: true }, () => {});
      }
    },

    /** Moves a player to another table between two Points games, as if too few were left at theirs. */
    reallocate({ userId }: Account) {
      const isBetweenGames = ({ variant, phase }: Table) =>
        variant.game === 'points' && phase === 'countdown';
      const from = tables.tablesOf(userId).find(isBetweenGames);
      if (!from) throw new Refusal('404', 'The player waits for no Points game');
      const { id: tableId } = from;
      tables.leave(userId, tableId);
      tables.tell(from, { to: userId, name: 'showReallocationStartMessage', record: { tableId } });
      tables.goOnward(from, { players: [userId], isRematch: false });
    },
  };
}
