/*
 * Closes a deal once its winner is known. The scoring for the kind of game moves money or chips on
 * the players themselves and returns the fee and the amounts for the rows. The rows are built
 * after that, so they show the new totals, and are kept as the last deal and in the score history.
 * Then the phase changes, a short timer runs until the sequel, and the players get their balances
 * and results.
 */
import type { Paise } from '@money';
import type { Game } from '@rummy';
import { TIMER_TYPE } from '../../../gameplay-sdk/engine/connection/messages';
import { update } from '../../records';
import { pay, releaseBonus, tellBalance } from './money';
import { rowsSoFar, settlementRecord } from './records';
import { feeOn, resultsMs } from './rules';
import { type Step, startTimer, tell } from './step';
import { dealt, type Player, present, type ResultRow, type Table } from './table';

/** Counts the points of a deal, moves the money or chips they stand for, and shows the results. */
export function settleDeal(step: Step, winner: Player, notes: string[] = []) {
  const { table } = step;
  const isPoints = table.variant.game === 'points';
  const losers = dealt(table).filter((player) => player !== winner);
  // Set before the rows are read, so that the winner's row says 'Won' and no points remain from
  // laying down.
  update(winner, { status: 'Won', lost: 0 });
  const { fee, amounts } = scoring[table.variant.game](table, winner, losers);
  pay(step, { kind: 'fee', amount: fee });

  const rows = rowsSoFar(table).map((row) => ({
    ...row,
    total: isPoints ? row.points : row.total,
    amount: amounts.get(row.player) ?? 0,
  }));
  table.lastDeal = { joker: table.joker, rows: inOrderOfPlaces(rows, table), fee, notes };
  // The history keeps the rows in their original order; only lastDeal is sorted by places.
  table.scores.push({
    scores: rows.map(({ player, name, points, total }) => ({
      player,
      name,
      points,
      total,
      rejoinedAt: 0,
    })),
  });
  table.phase = 'settled';
  delete table.finish;
  startTimer(step, TIMER_TYPE.startGame, resultsMs);
  for (const player of [winner, ...losers]) tellBalance(step, player);
  tell(step, present(table), 'updateResultWindow', (player) =>
    settlementRecord(table, 'game_settlement_response', player),
  );
  if (!isPoints) return;
  // Losses are stored as negative amounts, so the sign is turned: -500 releases for 500.
  for (const loser of losers) releaseBonus(step, loser, -(amounts.get(loser.id) ?? 0));
}

/** Few points are good in Pool games; elsewhere money and chips are, and whoever lost less in this deal. */
function inOrderOfPlaces(rows: readonly ResultRow[], { variant }: Table): ResultRow[] {
  // In a pool game totals of 20 and 45 put the 20 first; in Points, amounts of 900 and -500 put
  // the 900 first. Equal amounts are parted by the fewer points.
  const sign = variant.game.startsWith('pool') ? 1 : -1;
  return [...rows].sort((a, b) => sign * (a.amount - b.amount) || a.points - b.points);
}

interface Score {
  fee: Paise;
  /** What each player's row shows: money won or lost, points or chips. */
  amounts: Map<number, number>;
}

type Scoring = (table: Table, winner: Player, losers: readonly Player[]) => Score;

const scorePoints: Scoring = ({ variant }, winner, losers) => {
  const amounts = new Map<number, number>();
  let won = 0;
  for (const loser of losers) {
    // Nobody loses more than they have at the table: 40 points at a stake of 100 with 3,000 left
    // cost 3,000, not 4,000.
    const loss = Math.min((loser.lost ?? 0) * variant.stake, loser.money);
    loser.money -= loss;
    // The given part can never be more than the money that remains.
    loser.given = Math.min(loser.given, loser.money);
    won += loss;
    amounts.set(loser.id, -loss);
  }
  // The fee is taken once from the whole sum and rounded down: of 3,005 won, 300 are the fee and
  // 2,705 go to the winner.
  const fee = feeOn(won);
  winner.money += won - fee;
  amounts.set(winner.id, won - fee);
  return { fee, amounts };
};

const scorePool: Scoring = (table, _winner, losers) => {
  // Points add up towards elimination, and the winner's score stays as it was.
  for (const loser of losers) loser.score += loser.lost ?? 0;
  return { fee: 0, amounts: totalsOf(table) };
};

const scoreDeals: Scoring = (table, winner, losers) => {
  // Chips only change hands, so the sum of all scores stays the same.
  for (const loser of losers) {
    const chips = loser.lost ?? 0;
    loser.score -= chips;
    winner.score += chips;
  }
  return { fee: 0, amounts: totalsOf(table) };
};

const totalsOf = (table: Table) => new Map(dealt(table).map(({ id, score }) => [id, score]));

const scoring: Record<Game, Scoring> = {
  points: scorePoints,
  pool61: scorePool,
  pool101: scorePool,
  pool201: scorePool,
  deals: scoreDeals,
};
