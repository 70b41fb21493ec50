/*
 * Lays out a board's podium, its prizes or ranks, the time to claim and the scoring formula, with
 * a sheet that explains more. The status picks the table: prize bands while the board is upcoming,
 * pages of ranks otherwise. Both headings open the same HowItWorksSheet through explain, which
 * sets its tab and its visibility together. RankTable keeps its page number to itself, so paging
 * leaves the rest of the section alone.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { MILLISEC_IN_A_DAY } from '@/constants/timing';
import { formatText, useResourceController } from '@/locale';
import { useAppSelector } from '@/store';
import { PrizeStructure } from '@/ui/PrizeStructure';
import { Table } from '@/ui/Table';
import { Text } from '@/ui/Text';
import { TouchableView } from '@/ui/TouchableView';
import { COLORS, SIZES } from '@/ui/theme';
import {
  leaderboardJoinedValues,
  leaderboardStatusValues,
  SCOREBOARD_PAGE_COUNTER_FACTOR,
} from '../leaderboardConstants';
import type { Leaderboard } from '../leaderboardsRecords';
import { idsOf, reportLb } from '../reportLb';
import { getPrizeList, getRankAndPrizes } from '../rules/prizes';
import { getUserRankDetails } from '../rules/ranks';
import { getRankTableData, rankAndPrizeColumns } from '../rules/rankTable';
import { HowItWorksSheet, type HowItWorksTab } from './HowItWorksSheet';
import { ScoreMechanism } from './ScoreMechanism';

const textKeys = {
  prizes: 'GameplayLB.Text.PrizeDistribution',
  score: 'GameplayLB.Text.ScoreMechanism',
  howItWorks: 'GameplayLB.Text.HowItWorks',
  claimInHour: 'GameplayLB.Text.PrizeClaimAvailable',
  claimInDays: 'GameplayLB.Text.PrizeClaimAvailableDays',
} as const;

/** Who wins what on a board, and how to get there. */
export function PrizeDistribution({ leaderboard }: { leaderboard: Leaderboard }) {
  const texts = useResourceController(textKeys);
  const isOnGameTable = useAppSelector((state) => state.managedSessionReducer.isInGameplay);
  // Kept apart from isExplaining, so that closing the sheet doesn't change the tab it was opened
  // with.
  const [explained, setExplained] = useState<HowItWorksTab>('score');
  const [isExplaining, setIsExplaining] = useState(false);
  const { status, scoreBoard, prizeStructure, claimStartTime, claimEndTime, cohorts } = leaderboard;
  // An upcoming board also passes no score board to getPrizeList, so its podium shows names such
  // as '1st Prize' in place of players.
  const isUpcoming = status === leaderboardStatusValues.upcoming;

  const explain = (tab: HowItWorksTab) => {
    setExplained(tab);
    setIsExplaining(true);
    const event = tab === 'score' ? 'LBHowitworksScoreClicked' : 'LBHowitworksPrizeClicked';
    // idsOf gives the ids of the board and its group alone, so cohorts has to be added by hand.
    reportLb(event, { ...idsOf(leaderboard), cohorts });
  };
  // During gameplay the button is left out, and with it the only way to open the sheet from here.
  const heading = (title: string, tab: HowItWorksTab) => (
    <View style={styles.heading}>
      <Text weight="bold" accessibilityRole="header" style={styles.title}>
        {title}
      </Text>
      {isOnGameTable ? null : (
        <TouchableView
          accessibilityRole="button"
          hitSlop={SIZES.s_10}
          onPress={() => explain(tab)}
          style={styles.pill}
        >
          <Text style={styles.pillText}>{texts.howItWorks}</Text>
        </TouchableView>
      )}
    </View>
  );
  // Part of a day counts as a whole one: 36 hours give ceil(1.5) = 2 and the text for days with
  // the 2 filled in. A span of 24 hours or less gives at most 1 and the other text, which is used
  // as it is.
  const daysToClaim = Math.ceil((claimEndTime - claimStartTime) / MILLISEC_IN_A_DAY);
  return (
    <View style={styles.section}>
      {heading(texts.prizes, 'prizes')}
      <PrizeStructure
        prizeList={getPrizeList(isUpcoming ? undefined : scoreBoard, prizeStructure)}
        rank={getUserRankDetails(scoreBoard).rank}
        showPtsText
      />
      {isUpcoming ? (
        <Table
          columns={rankAndPrizeColumns}
          listItems={getRankAndPrizes(prizeStructure)}
          tableTheme="light"
        />
      ) : (
        <RankTable leaderboard={leaderboard} />
      )}
      <Text style={styles.note}>
        {daysToClaim > 1 ? formatText(texts.claimInDays, daysToClaim) : texts.claimInHour}
      </Text>
      {heading(texts.score, 'score')}
      <ScoreMechanism />
      <HowItWorksSheet
        isVisible={isExplaining}
        closeModal={() => setIsExplaining(false)}
        defaultTab={explained}
        leaderboard={leaderboard}
      />
    </View>
  );
}

/** A page of those behind the first three. The next page takes its place. */
function RankTable({ leaderboard }: { leaderboard: Leaderboard }) {
  // Counts from 0 and lasts while the table stays mounted, so fresh data for the board keeps the
  // player on the same page.
  const [page, setPage] = useState(0);
  const isOnGameTable = useAppSelector((state) => state.managedSessionReducer.isInGameplay);
  const { scoreBoard, prizeStructure, parentLeaderboard } = leaderboard;
  const { columns, listItems } = getRankTableData(scoreBoard, page, prizeStructure);
  // Without entries the table goes altogether, column names included. This return has to stay
  // below the hooks, which must run on each render in the same order.
  if (listItems.length === 0) return null;
  const showMore = () => {
    setPage(page + 1);
    // Sent as a boolean: only JOINED gives true, so NOT_JOINED and NA both go out as false.
    const joined = parentLeaderboard.joined === leaderboardJoinedValues.joined;
    reportLb('LBViewMoreRanksClicked', { joined, isOnGameTable, ...idsOf(leaderboard) });
  };
  // A page of fewer than seven rows has nobody behind it, so the button goes; a full page keeps
  // it.
  return (
    <Table
      columns={columns}
      listItems={listItems}
      tableTheme="light"
      onViewMoreClick={listItems.length >= SCOREBOARD_PAGE_COUNTER_FACTOR ? showMore : null}
    />
  );
}

const styles = StyleSheet.create({
  section: { gap: SIZES.s_12 },
  heading: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { color: COLORS.white, fontSize: SIZES.s_16 },
  pill: {
    paddingVertical: SIZES.s_4,
    paddingHorizontal: SIZES.s_10,
    borderWidth: SIZES.s_1,
    borderColor: COLORS.whiteAccentWithOpacity50,
    borderRadius: SIZES.s_14,
  },
  pillText: { color: COLORS.white, fontSize: SIZES.s_11 },
  note: { color: COLORS.whiteAccentWithOpacity80, fontSize: SIZES.s_12, textAlign: 'center' },
});
