import type { ScoreBoardRecord } from '../connection/messages';

type Totals = ScoreBoardRecord['finalTotalDetails'];

/** The final totals in the order of the players on the score board. */
export function getOrderedFinalTotalDetails(
  finalTotalDetails?: Totals | null,
  totalDetails?: readonly { scores: readonly { userId: number }[] }[] | null,
): Partial<Totals[number]>[] {
  const firstDeal = totalDetails?.[0];
  if (!firstDeal || !finalTotalDetails?.length) return [];
  const byUser = new Map(finalTotalDetails.map((details) => [details.userId, details]));
  return firstDeal.scores.map(({ userId }) => byUser.get(userId) ?? {});
}
