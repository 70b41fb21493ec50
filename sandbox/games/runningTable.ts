import type { Card } from '@rummy';
import type { RequestFields, RequestReply } from '../../gameplay-sdk/engine/connection/messages';
import { whyRefused } from '../world/permissions';
import { keep, type World } from '../world/world';
import type { BotMove } from './bots/moves';
import { newBot } from './bots/names';
import { createBots } from './bots/tableBots';
import type { Cashier } from './cashier';
import { bringNearEnd, join, type MoveName, note, play, timeUp } from './table/play';
import { hasSeatFor, type Newcomer } from './table/seats';
import { type News, NotAllowed, type Onward, type Outcome, type Surroundings } from './table/step';
import { type Player, present, seatOf, type Table } from './table/table';

/** For testers to change: so many times longer than usual may players think. */
export const leisureIn = keep(() => ({ times: 1 }));

/** What a table needs around it. */
export interface Ground {
  world: World;
  cashier: Cashier;
  /** Hears of every step of a table, to write down how its games end. */
  score(before: Table, after: Table): void;
  shuffle(table: Table, ...deck: Parameters<Surroundings['shuffle']>): Card[];
  tell(table: Table, news: News): void;
  goOnward(table: Table, onward: Onward): void;
  close(table: Table): void;
}

export interface Habits {
  /** Whether bots go on when no player is left. */
  keepsBots?: boolean;
  /** Whether bots take the seats that stay empty. */
  callsBots?: boolean;
  /** A part of the usual time is enough for everything. */
  pace?: number;
}

export type RunningTable = ReturnType<typeof runTable>;

/** Gives a table its clock, its bots and its money. Every change goes through `accept`. */
export function runTable(
  ground: Ground,
  opened: Table,
  { keepsBots = false, callsBots = true, pace = 1 }: Habits = {},
) {
  const { clock } = ground.world;
  const isBot = (player: Player) => !ground.world.accounts.find(player.id);
  let table = opened;
  let stopTimer = () => {};
  const bots = createBots({
    keepsBots,
    callsBots,
    pace,
    clock,
    table: () => table,
    isBot,
    play: playForBot,
    join: (bot) => accept(join(table, surroundings(), bot)),
  });

  const surroundings = (): Surroundings => ({
    now: clock.now(),
    shuffle: (...deck) => ground.shuffle(table, ...deck),
    purseOf: (id) => ground.cashier.purseOf(id, table.variant.currency),
    whyBarred,
    bonusOf: ground.cashier.bonusOf,
    leisure: leisureIn(ground.world).times,
    flavour: ground.world.flavour,
  });

  function whyBarred(id: number): string | undefined {
    const account = ground.world.accounts.find(id);
    const isFree = !account || table.variant.currency !== 'cash';
    return isFree ? undefined : whyRefused(ground.world, account, 'playGame');
  }

  /** The one who asked hears the answer before the news that follow from it. */
  function accept<Reply>(outcome: Outcome<Reply>, answer?: (reply: Reply) => void) {
    ground.cashier.book(outcome.table, outcome.payments);
    ground.score(table, outcome.table);
    const { timer } = table;
    table = outcome.table;
    answer?.(outcome.reply);
    for (const news of outcome.news) ground.tell(table, news);
    if (outcome.onward) ground.goOnward(table, outcome.onward);
    if (table.phase === 'closed') return close();
    if (table.timer?.endsAt !== timer?.endsAt || table.timer?.type !== timer?.type) armTimer();
    bots.look();
  }

  function armTimer() {
    stopTimer();
    if (!table.timer) return;
    const wait = table.timer.endsAt - clock.now();
    stopTimer = clock.after(Math.max(0, wait * pace), () => accept(timeUp(table, surroundings())));
  }

  function close() {
    stopTimer();
    bots.dismiss();
    ground.close(table);
  }

  /** What a bot wants may no longer be allowed: then it stays undone. */
  function playForBot(id: number, { name, fields }: Pick<BotMove, 'name' | 'fields'>) {
    try {
      const allFields = { tableId: table.id, ...fields };
      accept(play(table, surroundings(), id, name, allFields as never));
    } catch (error) {
      if (!(error instanceof NotAllowed)) throw error;
    }
  }

  return {
    get table(): Table {
      return table;
    },

    play<Name extends MoveName>(
      userId: number,
      name: Name,
      fields: RequestFields<Name>,
      answer: (reply: RequestReply<Name>) => void,
    ) {
      accept(play(table, surroundings(), userId, name, fields), answer);
    },

    join(newcomer: Newcomer, answer?: (reply: RequestReply<'joinTable'>) => void) {
      accept(join(table, surroundings(), newcomer), answer);
    },

    note(userId: number, facts: Parameters<typeof note>[3]) {
      if (seatOf(table, userId)) accept(note(table, surroundings(), userId, facts));
    },

    /** A bot gives way to a player, if one can still leave. */
    makeRoom(): boolean {
      const bot = present(table).find(isBot);
      if (!bot || table.deals > 0) return false;
      playForBot(bot.id, { name: 'leaveTable', fields: {} });
      return hasSeatFor(table);
    },

    /** Skips the waiting: a bot sits down, the cards are dealt, and the first turn begins. */
    beginAtOnce() {
      while (table.phase === 'waiting') accept(join(table, surroundings(), newBot()));
      // Whoever may no longer play is sent away, and the table waits again.
      while (table.phase === 'countdown' || table.phase === 'toss') {
        accept(timeUp(table, surroundings()));
      }
    },

    bringNearEnd(userId: number, scores: readonly number[]) {
      accept(bringNearEnd(table, surroundings(), userId, scores));
    },

    hasPlayers: (): boolean => present(table).some((player) => !isBot(player)),
  };
}
