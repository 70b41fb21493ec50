import type { Account } from '../world/accounts';
import { botMove } from './bots/moves';
import { newBot } from './bots/names';
import type { Ground } from './runningTable';
import { join, play, timeUp } from './table/play';
import { hasSeatFor } from './table/seats';
import { NotAllowed, type Outcome, type Surroundings } from './table/step';
import { present, type Table } from './table/table';

/**
 * Plays one game from the first card to the last before anybody could look: among bots, and by a bot's
 * wits for the player as well. Its money and its results are as real as any other's.
 */
export function playAtOnce(
  { world, cashier, score, shuffle }: Ground,
  opened: Table,
  { userId, displayName }: Account,
) {
  let table = opened;
  let now = world.clock.now();
  let isSettled = false;
  const surroundings = (): Surroundings => ({
    now,
    shuffle: (...deck) => shuffle(table, ...deck),
    purseOf: (id) => cashier.purseOf(id, table.variant.currency),
    whyBarred: () => undefined,
    bonusOf: cashier.bonusOf,
  });

  function accept({ table: next, payments }: Outcome<unknown>) {
    cashier.book(next, payments);
    score(table, next);
    table = next;
    isSettled ||= next.phase === 'settled';
  }

  /** False when everybody waits for the timer. */
  function moveSomebody(): boolean {
    const isLeaving = isSettled && table.variant.game === 'points';
    for (const player of present(table)) {
      const move = botMove(table, player, isLeaving);
      if (!move) continue;
      const fields = { tableId: table.id, ...move.fields };
      try {
        accept(play(table, surroundings(), player.id, move.name, fields as never));
        return true;
      } catch (error) {
        if (!(error instanceof NotAllowed)) throw error;
      }
    }
    return false;
  }

  accept(join(table, surroundings(), { id: userId, name: displayName, missedLimit: 0 }));
  while (hasSeatFor(table)) accept(join(table, surroundings(), newBot()));
  while (table.phase !== 'closed') {
    if (moveSomebody()) continue;
    now = table.timer?.endsAt ?? now;
    accept(timeUp(table, surroundings()));
  }
  cashier.forget(table);
}
