/*
 * Shows a bottom sheet with two tabs, one on scoring and one on prizes, and reports which of them
 * a player reads to the end. HowItWorksSheet draws the frame and hands its remaining props to
 * HowItWorks, which holds the open tab and the list of tabs already read. Both tabs share one
 * scroll handler, so it is the open tab that decides which event goes out.
 */
import { useState } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, StyleSheet, View } from 'react-native';
import { SCROLL_VIEW_EVENT_THROTTLE_DELAY } from '@/constants/timing';
import { isCloseToBottom } from '@/foundation/scrolling';
import { useResourceController } from '@/locale';
import { useWindowSize } from '@/platform/screen';
import { BottomSheetScrollable } from '@/ui/modals/BottomSheetScrollable';
import { SheetHeading } from '@/ui/modals/SheetHeading';
import { TabView } from '@/ui/TabView';
import { SIZES } from '@/ui/theme';
import { PRIZE_DISTRIBUTION_WORKING_TABS } from '../leaderboardConstants';
import type { Leaderboard } from '../leaderboardsRecords';
import { idsOf, reportLb } from '../reportLb';
import { PrizePool } from './PrizePool';
import { ScoringRules } from './ScoringRules';

const textKeys = { title: 'GameplayLB.Text.RuduzozorLeaderboard' } as const;

/**
 * The order is that of the pages: index 0 is 'score', index 1 is 'prizes'. The tabData given to
 * TabView must follow it, since tabs and indexes are turned into each other through this array.
 */
const tabs = ['score', 'prizes'] as const;
export type HowItWorksTab = (typeof tabs)[number];

const endEvents = {
  score: 'LBHowitworksScroreScrolltoEnd',
  prizes: 'LBHowitworksPrizeScrolltoEnd',
} as const;

interface HowItWorksSheetProps extends HowItWorksProps {
  isVisible: boolean;
  closeModal: () => void;
}

/** Explains a board: how to score on one side, what there is to win on the other. */
export function HowItWorksSheet({ isVisible, closeModal, ...content }: HowItWorksSheetProps) {
  const texts = useResourceController(textKeys);
  return (
    <BottomSheetScrollable
      isVisible={isVisible}
      handleClose={closeModal}
      backdropOpacity={0.6}
      actions={() => null}
      headerContainer={() => (
        <View style={styles.header}>
          <SheetHeading text={texts.title} onClose={closeModal} />
        </View>
      )}
      scrollViewContainerStyle={styles.content}
    >
      <HowItWorks {...content} />
    </BottomSheetScrollable>
  );
}

interface HowItWorksProps {
  defaultTab: HowItWorksTab;
  leaderboard: Leaderboard;
}

function HowItWorks({ defaultTab, leaderboard }: HowItWorksProps) {
  const { width, height } = useWindowSize();
  // defaultTab only seeds the state; a later change of the prop doesn't move a mounted HowItWorks
  // to another tab.
  const [tab, setTab] = useState(defaultTab);
  const [ended, setEnded] = useState<readonly HowItWorksTab[]>([]);
  const changeTab = (index: number) => {
    // An index beyond the two tabs falls back to 'score'.
    const next = tabs[index] ?? 'score';
    setTab(next);
    if (next === 'prizes') reportLb('LBviewprizes', idsOf(leaderboard));
  };
  const reportEnd = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    // Scrolling near the bottom fires many events, so a tab already in the list is passed over.
    if (ended.includes(tab) || !isCloseToBottom(nativeEvent)) return;
    setEnded([...ended, tab]);
    reportLb(endEvents[tab], idsOf(leaderboard));
  };
  const { SCORING_MECHANISM, PRIZE_POOL } = PRIZE_DISTRIBUTION_WORKING_TABS;
  // The longer side of the window counts as its height, whichever way the phone is held: 800 by
  // 360 gives 800 less s_144.
  return (
    <View style={{ height: Math.max(width, height) - SIZES.s_144 }}>
      <TabView
        tabData={[
          { title: SCORING_MECHANISM, content: <ScoringRules /> },
          { title: PRIZE_POOL, content: <PrizePool bands={leaderboard.prizeStructure} /> },
        ]}
        selectedTab={tabs.indexOf(tab)}
        onIndexChange={changeTab}
        scrollViewProps={{
          nestedScrollEnabled: true,
          onScroll: reportEnd,
          scrollEventThrottle: SCROLL_VIEW_EVENT_THROTTLE_DELAY,
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  header: { paddingHorizontal: SIZES.s_16 },
  content: { paddingHorizontal: 0, marginBottom: 0 },
});
