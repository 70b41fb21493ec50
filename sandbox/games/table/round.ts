/*
 * Orders the players of a tournament table and turns that order into the score board, the
 * qualifiers and the prizes. endRound writes each player's status, closes play and starts the
 * farewell timer, and only then are the completion records built, because they read those
 * statuses. The order is worked out afresh from the table whenever it is needed, so chips and the
 * last deal must not change between marking the players and telling them.
 */
import { toRupees } from '@money';
import {
  type RoundCompletionRecord,
  TIMER_TYPE,
  type TournamentStandingRecord,
} from '../../../gameplay-sdk/engine/connection/messages';
import type { TournamentRound } from '../../world/variants';
import { tellSeats } from './passing';
import { farewellMs } from './rules';
import { type Step, startTimer, tell } from './step';
import { type Player, present, type Table } from './table';

/**
 * The players of a tournament table, the best first: by their chips or, when they are level, by the
 * last deal. Whoever has left is behind all others.
 */
export function ranking({ players, lastDeal }: Table): Player[] {
  // Points taken in the last deal, where fewer are better. Without a last deal, or without a row
  // in it, a player counts as 0.
  const lostLast = ({ id }: Player) =>
    lastDeal?.rows.find(({ player }) => player === id)?.points ?? 0;
  // Sorts a copy, so the seating order in table.players stays as it is. Players with 200, 160 and
  // 160 chips who took 0, 30 and 10 points last rank as first, third and second.
  return [...players].sort(
    (a, b) =>
      Number(a.hasLeft) - Number(b.hasLeft) || b.score - a.score || lostLast(a) - lostLast(b),
  );
}

export const standings = (table: Table): TournamentStandingRecord => ({
  type: 'get_score_board_tournament_response',
  tableId: table.id,
  orderedScoreInfo: ranking(table).map(({ id }) => id),
  scoreBoard: ranking(table).map(({ id, name, score }, i) => ({
    userId: id,
    displayName: name,
    rank: i + 1,
    totalScore: score,
  })),
});

/** The best players of the table go on to the next round. Everybody else is out. */
export function endRound(step: Step, { qualifying }: TournamentRound) {
  const { table } = step;
  ranking(table).forEach((player, i) => {
    player.status = i < qualifying && !player.hasLeft ? 'Qualified' : 'eliminated';
  });
  table.phase = 'over';
  startTimer(step, TIMER_TYPE.rematch, farewellMs);
  tellSeats(step, present(table), 'leaveb_response');
  tellRoundEnd(step, present(table));
}

export function tellRoundEnd(step: Step, players: readonly Player[]) {
  const { table } = step;
  const { tournament } = table.variant;
  if (!tournament) return;
  tell(step, players, 'roundCompletionInfo', (player) => completion(table, tournament, player));
}

function completion(
  table: Table,
  { round, rounds, prizes }: TournamentRound,
  player: Player,
): RoundCompletionRecord {
  const isFinalRound = round === rounds;
  const isQualified = player.status === 'Qualified';
  // Prizes are listed by place, counted from 0, and are paid in the final round alone.
  const prize = isFinalRound ? prizes[ranking(table).indexOf(player)] : undefined;
  const { amount = 0, ticket } = prize ?? {};
  return {
    tableId: table.id,
    type: isQualified ? '4' : kindOfPrize(amount, ticket),
    status: isQualified ? '0' : '1',
    message: '',
    isFinalRound,
    promo: ticket?.code ?? '',
    amount: toRupees(amount),
    tds: 0,
  };
}

function kindOfPrize(amount: number, ticket: object | undefined): RoundCompletionRecord['type'] {
  // A ticket with money gives '3', a ticket alone '2', money alone '1' and no prize '5'.
  if (ticket) return amount > 0 ? '3' : '2';
  return amount > 0 ? '1' : '5';
}
