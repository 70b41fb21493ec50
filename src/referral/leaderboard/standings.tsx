/*
 * Turns the two place-keyed tables of a leaderboard record, prizes and scores, into the podium and
 * rows that StandingsView draws. prizesOf and ranksOf each hand arrange their table and two
 * converters, one for podium entries and one for table cells. arrange does the splitting and
 * ordering, so both views treat places alike.
 */
import { useIsTestUser } from '@/store/useIsTestUser';
import { appImages } from '@/ui/images/appImages';
import { Picture } from '@/ui/images/Picture';
import { referralImages } from '@/ui/images/referralImages';
import type { PodiumEntry } from '@/ui/PrizeStructure';
import type { TableCell } from '@/ui/Table';
import { SIZES } from '@/ui/theme';
import { isInRupees } from '@/utils/currency';
import { prizeFigure } from '../card/texts';
import type { ReferralLeaderBoardProgress } from '../referralRecords';

export interface Standings {
  podium: Record<1 | 2 | 3, PodiumEntry>;
  hasWinner: boolean;
  rows: TableCell[][];
}

/**
 * Must agree with the keys of podium, or a place would show twice or not at all.
 */
const onPodium = 3;

function PrizeIcon() {
  const { raraZara, extraCash } = referralImages;
  const cash = useIsTestUser() ? raraZara : extraCash;
  return (
    <Picture
      source={isInRupees() ? cash : appImages.dezuvOved}
      width={SIZES.s_12}
      height={SIZES.s_12}
    />
  );
}

/**
 * One element serves all entries. PrizeIcon reads the currency and the kind of user when it
 * renders, not when this module loads.
 */
const icon = <PrizeIcon />;
const emptyPlace: PodiumEntry = { name: '', amount: '' };

/** The first three stand on the podium, everybody else in the table; keys are places. */
function arrange<Row>(
  byPlace: Readonly<Record<string, Row>> | undefined,
  toEntry: (row: Row) => PodiumEntry,
  toCells: (row: Row) => TableCell[],
): Standings {
  // Keys are strings, so they are compared as numbers; as text, "10" would come before "4".
  const rows = Object.entries(byPlace ?? {}).sort(([a], [b]) => Number(a) - Number(b));
  const entryAt = (place: number) => {
    const row = byPlace?.[place];
    return row ? toEntry(row) : emptyPlace;
  };
  // Places 1 to 8 give three podium entries and five rows. A vacant place gets emptyPlace, and a
  // vacant first place means no winner.
  return {
    podium: { 1: entryAt(1), 2: entryAt(2), 3: entryAt(3) },
    hasWinner: entryAt(1).amount !== '',
    rows: rows.filter(([place]) => Number(place) > onPodium).map(([, row]) => toCells(row)),
  };
}

/** What each place wins. */
export const prizesOf = ({ prizeStructure }: ReferralLeaderBoardProgress): Standings =>
  arrange(
    prizeStructure,
    ({ position, amount }) => ({ name: position, amount: prizeFigure(amount), icon }),
    ({ position, amount }) => [
      { textDisplay: position },
      { textDisplay: prizeFigure(amount), icon },
    ],
  );

/** Who stands where. */
export const ranksOf = ({ scoreBoard }: ReferralLeaderBoardProgress): Standings =>
  arrange(
    scoreBoard,
    ({ player, points, prize }) => ({
      name: player,
      pnts: `${points} Pts`,
      amount: prizeFigure(prize),
      icon,
    }),
    ({ rank, player, points, prize }) => [
      { textDisplay: rank },
      { textDisplay: player },
      { textDisplay: points },
      { textDisplay: prizeFigure(prize), icon },
    ],
  );
