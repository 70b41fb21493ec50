import { addRupees } from '@money';
import type { PodiumEntry } from '@/ui/PrizeStructure';
import type { TableCell } from '@/ui/Table';
import { convertAmountToINRCurrency } from '@/utils/money';
import { rankStrings, rewardStatusValues } from '../leaderboardConstants';
import type { GameplayLbGroup, LbPrizeRange, LbScoreEntry } from '../leaderboardsRecords';
import { getUserRankDetails } from './ranks';

type Bands = readonly LbPrizeRange[] | undefined;

export const inRupees = (amount: number): string => `₹${convertAmountToINRCurrency(amount)}`;

// Amounts may come as text, which would be joined in place of added.
const cashIn = ({ reward }: LbPrizeRange): number =>
  Number(reward?.instantCashList?.[0]?.amount ?? 0);
const bonusIn = ({ reward }: LbPrizeRange): number =>
  Number(reward?.bonusList?.[0]?.bonusAmountLimit ?? 0);

/** In rupees; the last band that holds the rank counts. */
export function getPrizeAmount(bands: Bands, rank: number): number {
  const band = bands?.findLast(({ start, end }) => start <= rank && rank <= end);
  return band ? cashIn(band) : 0;
}

/** How many ranks win something. */
export const getTotalWinnersNumber = (bands: Bands): number | undefined => bands?.at(-1)?.end;

/** All prizes together. */
export const getWinningAmount = (bands: Bands): string =>
  inRupees(
    addRupees(
      ...(bands ?? []).map((band) => (cashIn(band) + bonusIn(band)) * (band.end - band.start + 1)),
    ),
  );

/** What each rank wins, a row for each band. */
export const getRankAndPrizes = (bands: Bands): TableCell[][] =>
  (bands ?? []).map((band) => {
    const { start, end } = band;
    return [
      { textDisplay: start === end ? start : `${start} - ${end}` },
      { textDisplay: inRupees(Math.max(0, cashIn(band))) },
    ];
  });

type Podium = Record<1 | 2 | 3, PodiumEntry>;

/** The first three with their prizes; a place that nobody holds yet goes by its own name. */
export function getPrizeList(
  scoreBoard: Readonly<Record<string, LbScoreEntry>> | undefined,
  bands: Bands,
): Podium {
  const entryAt = (place: 1 | 2 | 3, placeName: string): PodiumEntry => {
    const { playerName, score } = scoreBoard?.[place] ?? {};
    return {
      name: playerName || placeName,
      amount: inRupees(getPrizeAmount(bands, place)),
      pnts: score || undefined,
    };
  };
  const { first, second, third } = rankStrings;
  return { 1: entryAt(1, first), 2: entryAt(2, second), 3: entryAt(3, third) };
}

/** What the player has claimed in all boards of a group, in rupees. */
export function getTotalLbEarnings(
  groups: readonly GameplayLbGroup[] | null,
  groupId: number,
): number {
  const group = groups?.find(({ parentLeaderboard }) => parentLeaderboard.id === groupId);
  const claimed = Object.values(group?.leaderboards ?? {}).filter(
    ({ reward }) => reward?.status === rewardStatusValues.claimed,
  );
  return addRupees(
    ...claimed.map(({ scoreBoard }) =>
      getPrizeAmount(group?.prizeStructure, getUserRankDetails(scoreBoard).rank),
    ),
  );
}
