/*
 * Answers a player's questions about deals already played and about the best use of a hand. The
 * first two replies depend on lastDealFor, which withholds the record from someone who has just
 * joined strangers; they then get empty lists instead of an error. The best grouping comes from
 * the rummy library and is compared with the player's own grouping.
 */
import { bestDeclaration, judge } from '@rummy';
import {
  type BestGroupingRecord,
  cardsToMelds,
  type HistoryRecord,
  type ScoreBoardRecord,
} from '../../../gameplay-sdk/engine/connection/messages';
import { lastDealFor, scoreRow } from './records';
import { rulesOf } from './rules';
import type { Player, Table } from './table';

/** The last deal, which everybody who was at the table may see in full. */
export function lastDeal(table: Table, player: Player): HistoryRecord {
  const { joker = '', rows = [] } = lastDealFor(table, player) ?? {};
  return {
    type: 'get_table_history_response',
    tableId: table.id,
    joker,
    orderedScoreInfo: rows.map(({ player }) => player),
    orderedScoreList: rows.map((row) => scoreRow(table, row)),
  };
}

/**
 * The same deals are listed twice: scoreBoard carries the running totals, totalDetails the points
 * of each single deal, with dealCount starting at 0. The order of players is that of the first
 * deal. The final totals are the present scores and are sent even when the deals are withheld.
 */
export function scoreBoard(table: Table, player: Player): ScoreBoardRecord {
  const deals = lastDealFor(table, player) ? table.scores.map(({ scores }) => scores) : [];
  return {
    type: 'get_score_board_response',
    tableId: table.id,
    orderedScoreInfo: deals[0]?.map(({ player }) => player) ?? [],
    scoreBoard: deals.map((scores) => ({
      scores: scores.map(({ player, name, total }) => ({
        userId: player,
        displayName: name,
        dealScore: total,
      })),
    })),
    totalDetails: deals.map((scores, dealCount) => ({
      dealCount,
      scores: scores.map(({ player, name, points, rejoinedAt }) => ({
        userId: player,
        displayName: name,
        dealScore: points,
        rejoinScore: rejoinedAt,
      })),
    })),
    finalTotalDetails: table.players.map(({ id, score }) => ({ userId: id, total: score })),
  };
}

/** How the player could have laid down the hand of the last deal, or can lay down the present one. */
export function bestGrouping<Type extends string>(
  table: Table,
  player: Player,
  type: Type,
  hand = table.lastDeal?.rows.find((row) => row.player === player.id)?.cards ?? [],
  joker = table.lastDeal?.joker ?? '',
): BestGroupingRecord<Type> {
  // Without a hand passed in, the one from the last deal is used; a player with no row there is
  // judged on an empty hand.
  const { limit } = rulesOf(table.variant);
  const best = bestDeclaration(hand.flat(), joker);
  // Both sides are capped, since no hand costs more than the limit. With a limit of 80, an own
  // grouping worth 95 and a best one worth 30 save 50, not 65.
  const saved = Math.min(judge(hand, joker).points, limit) - Math.min(best.points, limit);
  return {
    type,
    tableId: table.id,
    melds: cardsToMelds(best.groups, joker, limit).melds,
    myCards: best.groups,
    bestHandPoints: String(best.points),
    bestHandText: 'Best hand',
    couldHaveSaved: String(saved),
    couldHaveText: 'Could have saved',
    currentPlayer: table.turn.player,
    droppedPlayers: table.players.filter(({ status }) => status === 'Dropped').map(({ id }) => id),
  };
}
