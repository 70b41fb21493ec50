import { type Paise, toRupees } from '@money';
import { buyInOf } from '../../world/variants';
import { balanceOf } from './records';
import { NotAllowed, type Payment, type Step, tell } from './step';
import { type Player, present, type Table } from './table';

/** What a player must have at the table to be dealt in. */
export const leastMoney = ({ variant }: Table): Paise => buyInOf(variant);

/** What a player has to bring to be dealt in. */
export const missingMoney = (table: Table, player: Player): Paise =>
  Math.max(0, leastMoney(table) - player.money);

export function requireMoney(purse: Paise, amount: Paise) {
  if (purse >= amount) return;
  throw new NotAllowed('insufficientBalance', 'Your balance is too low for this table');
}

export function payIn(step: Step, player: Player, kind: 'join' | 'rejoin' | 'rebuy') {
  const { table } = step;
  const amount = kind === 'rejoin' ? table.variant.stake : missingMoney(table, player);
  requireMoney(step.purseOf(player.id), amount);
  pay(step, { kind, player: player.id, amount });
  bring(table, player, amount);
  player.isGuest = false;
}

export function payFreeSeat(step: Step, player: Player) {
  const amount = leastMoney(step.table);
  pay(step, { kind: 'freeSeat', amount });
  bring(step.table, player, amount);
  player.given = amount;
}

function bring(table: Table, player: Player, amount: Paise) {
  player.money += amount;
  if (table.variant.game !== 'points') table.pot += amount;
}

/** Everything that a Points player has at the table, but what an unsettled deal will cost. */
export function payOut(step: Step, player: Player, kept: Paise = 0) {
  moveOut(step, player, 'payout', player.money - Math.min(kept, player.money));
}

/** The entry fee, as long as the game has not begun. */
function refund(step: Step, player: Player) {
  step.table.pot -= player.money;
  moveOut(step, player, 'refund', player.money);
}

/** What the house gave for a free seat goes back to it first. */
function moveOut(step: Step, player: Player, kind: 'payout' | 'refund', amount: Paise) {
  const toHouse = Math.min(amount, player.given);
  player.money -= amount;
  player.given -= toHouse;
  pay(step, { kind: 'freeSeatBack', amount: toHouse });
  pay(step, { kind, player: player.id, amount: amount - toHouse });
}

/** What a player takes along who goes before the game begins. */
export function giveBack(step: Step, player: Player) {
  if (step.table.variant.game === 'points') payOut(step, player);
  else refund(step, player);
}

/** Everybody at the table sees what a player has now. */
export function tellBalance(step: Step, player: Player) {
  const { table } = step;
  const balance = { tableId: table.id, userId: player.id, amount: balanceOf(table, player) };
  tell(step, present(table), 'updateTableBalance', balance);
}

const releasedPercent = 10;

/** Part of what a player has put into a game for money comes back out of the bonus, if there is any. */
export function releaseBonus(step: Step, player: Player, played: Paise) {
  const { table, bonusOf } = step;
  if (table.variant.currency !== 'cash') return;
  const amount = Math.min(bonusOf(player.id), Math.floor((played * releasedPercent) / 100));
  if (amount === 0) return;
  pay(step, { kind: 'bonus', player: player.id, amount });
  if (player.hasLeft) return;
  tell(step, [player], 'showBonusReleaseMessage', {
    tableId: table.id,
    bonusAmount: toRupees(amount),
  });
}

/** Only notes it: the cashier books the payments of a step together, and none of nothing. */
export const pay = (step: Step, payment: Payment) => step.payments.push(payment);
