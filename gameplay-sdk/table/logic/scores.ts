/*
 * Puts the final totals in the order of the score board and reads from results and statuses
 * whether a deal or a tournament is settled.
 */
import type { ScoreBoardRecord, ScoreRow } from '../../engine/connection/messages';
import { TOURNAMENT_COMPLETION_STATUS, USER_STATUS } from '../../engine/protocol/enums';

type Totals = ScoreBoardRecord['finalTotalDetails'];

/** The final totals in the order of the players on the score board. */
export function getOrderedFinalTotalDetails(
  finalTotalDetails?: Totals | null,
  totalDetails?: readonly { scores: readonly { userId: number }[] }[] | null,
): Partial<Totals[number]>[] {
  const firstDeal = totalDetails?.[0];
  if (!firstDeal || !finalTotalDetails?.length) return [];
  // The first deal gives the order. With scores for users 7 and 3 but totals for 3 alone, the
  // outcome is an empty object, then the totals of 3, so positions still match.
  const byUser = new Map(finalTotalDetails.map((details) => [details.userId, details]));
  return firstDeal.scores.map(({ userId }) => byUser.get(userId) ?? {});
}

/**
 * An empty or absent list counts as not calculated, though `every` alone would be true for an
 * empty one.
 */
export const isResultCalculatedForEveryPlayer = (
  orderedScoreList?: readonly Pick<ScoreRow, 'result'>[] | null,
): boolean =>
  !!orderedScoreList?.length &&
  orderedScoreList.every(({ result }) => result !== USER_STATUS.Waiting);

export const isTournamentComplete = (status: string): boolean =>
  status === TOURNAMENT_COMPLETION_STATUS.completed;
