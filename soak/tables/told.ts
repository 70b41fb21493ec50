import { type Paise, toPaise, toRupees, writeRupees } from '@money';
import { leaveLine } from '../../gameplay-sdk/table/modals/leaving/leaveLine';
import { judgeOutcome } from '../../gameplay-sdk/table/results/outcome';
import { statementOf } from '../../sandbox/api/statement';
import type { Table } from '../../sandbox/games/table/table';
import type { Account } from '../../sandbox/world/accounts';
import { type Booking, changeFor } from '../../sandbox/world/ledger';
import type { World } from '../../sandbox/world/world';
import type { Witness } from './witness';

interface Moment {
  userId: number;
  before: Table;
  after: Table;
  /** What this step has booked for the player. */
  bookings: readonly Booking[];
  witness: Witness;
}

/** What the results tell a player that they got, where the ledger knows better. */
export function wrongResults({ userId, before, after, bookings, witness }: Moment): string[] {
  const booked = (step: string): Paise =>
    bookings
      .filter(({ about }) => about && 'step' in about && about.step === step)
      .reduce((sum, booking) => sum + changeFor(userId, booking, ['deposits', 'winnings']), 0);
  const isOver = after.phase !== before.phase && after.phase === 'over';
  const isPaidAtTable =
    after.phase !== before.phase && after.phase === 'settled' && after.variant.game === 'points';
  const moneyIn = ({ players }: Table) => players.find(({ id }) => id === userId)?.money ?? 0;

  const bonus = booked('bonus');
  const won = isOver ? booked('payout') : isPaidAtTable ? moneyIn(after) - moneyIn(before) : 0;
  const { settlement } = witness.table;
  // Whoever was out before the last deal has read of it then.
  const outcome = isOver || isPaidAtTable ? judgeOutcome(witness.table, userId) : undefined;
  return [
    ...differences('bonus', bonus > 0 ? written(toPaise(settlement.bonusAmount)) : '', bonus),
    ...(outcome ? differences('prize', outcome.amount, won) : []),
  ];
}

const written = (amount: Paise): string => (amount > 0 ? writeRupees(toRupees(amount)) : '');

const differences = (what: string, told: string, known: Paise): string[] =>
  told === written(known) ? [] : [`the ${what} is told as "${told}", it was "${written(known)}"`];

/** What the menu says comes back to a player who leaves now; nothing if it names no sum. */
export function promisedBack(userId: number, { table }: Witness): Paise | undefined {
  const seat = table.common.playerList.find(({ id }) => id === userId);
  const line = seat && leaveLine(table, { seat, isOnTable: true, isLeaveAllowed: true });
  const [, rupees] = /^Rs (\S+) will be added back/.exec(line ?? '') ?? [];
  return rupees === undefined ? undefined : toPaise(Number(rupees.replaceAll(',', '')));
}

/** What a player's games have changed, by the account statement. */
export const changeInStatement = (world: World, player: Account): Paise =>
  statementOf(world, player).reduce(
    (sum, entry) =>
      'finalAmount' in entry && !entry.isCancelled
        ? sum + toPaise(entry.finalAmount) - toPaise(entry.amountOut) + toPaise(entry.bonusAmount)
        : sum,
    0,
  );
