/*
 * Ends a game and clears the table afterwards. The pot is divided into winnings and the house's
 * fee, each player's result is stored on the player, and the payments are noted in the step. The
 * table then stays in phase 'over' for as long as the farewell timer runs, which is also the time
 * for a rematch at tables for two. closeGame finally marks the players as gone and closes the
 * table if nobody is left.
 */
import { type Paise, toRupees } from '@money';
import {
  type GameResultRecord,
  REMATCH_STATUS,
  type RematchOfferRecord,
  TIMER_TYPE,
} from '../../../gameplay-sdk/engine/connection/messages';
import { leastMoney, pay, releaseBonus } from './money';
import { tellSeats } from './passing';
import { endRound } from './round';
import { farewellMs, feeOn } from './rules';
import { type Step, startTimer, tell } from './step';
import { type Player, present, type Table } from './table';

/** One player takes the whole prize of a pool or deals game. Tournaments have prizes of their own. */
export function endGameFor(step: Step, winner: Player) {
  // In a tournament no money is paid here; endRound takes over.
  const { pot, variant } = step.table;
  if (variant.tournament) return endRound(step, variant.tournament);
  endGame(step, new Map([[winner, pot - feeOn(pot)]]));
}

/** Pays the prize out; the house keeps the rest of what was paid in. */
export function endGame(step: Step, winnings: ReadonlyMap<Player, Paise>) {
  const { table } = step;
  // Starts as the whole pot and shrinks with each payout. From a pot of 1000 with 900 won, 100
  // remains as the fee, so payouts and fee add up to the pot.
  table.fee = table.pot;
  for (const player of table.players) {
    // Needs the money the player brought, so it has to run before that is set to 0.
    releaseBonus(step, player, player.money);
    player.won = winnings.get(player) ?? 0;
    player.money = 0;
    table.fee -= player.won;
    pay(step, { kind: 'payout', player: player.id, amount: player.won });
  }
  pay(step, { kind: 'fee', amount: table.fee });
  table.pot = 0;
  table.phase = 'over';
  delete table.split;
  // Comes before the messages, because rematchOffer reads the time left from this timer.
  startTimer(step, TIMER_TYPE.rematch, farewellMs);
  tell(step, present(table), 'showGameResult', (player) => gameResult(table, player));
  if (isForTwo(table)) {
    tell(step, present(table), 'askForRematch', (player) => rematchOffer(step, player));
  }
}

/** The end has been seen. Only players who wait for the next round of a tournament stay. */
export function closeGame(step: Step) {
  const { table } = step;
  // Whoever had left stays so, even with the status 'Qualified'.
  for (const player of table.players) player.hasLeft ||= player.status !== 'Qualified';
  delete table.timer;
  if (present(table).length === 0) table.phase = 'closed';
  else tellSeats(step, present(table), 'leaveb_response');
}

export const gameResult = ({ id, fee }: Table, { won }: Player): GameResultRecord => ({
  tableId: id,
  amount: toRupees(won),
  serviceFee: String(toRupees(fee)),
  tds: 0,
});

export const isForTwo = ({ variant }: Table): boolean => variant.players === 2;

export function rematchOffer({ table, now, purseOf }: Step, { won }: Player): RematchOfferRecord {
  const opponents = present(table);
  // If one of the two has gone, or either purse is below the buy-in, both are told that a rematch
  // is disabled.
  const canPlay =
    opponents.length === 2 && opponents.every(({ id }) => purseOf(id) >= leastMoney(table));
  return {
    tableId: table.id,
    rematchStatus: canPlay ? REMATCH_STATUS.enable : REMATCH_STATUS.disable,
    timerType: TIMER_TYPE.rematch,
    baseTime: Math.max(0, (table.timer?.endsAt ?? 0) - now),
    message: 'Play again with the same opponent?',
    winAmount: toRupees(won),
    serviceFee: String(toRupees(table.fee)),
    tds: 0,
  };
}
