/*
 * Sorts the winners into two tabs, one with a list for each feature that has winners and one with
 * the overall list, and puts the player's own best places above them. A press on such a place
 * starts a jump: the first tab is selected, the list opens, and after a short wait the page
 * scrolls to it. The target is added up from positions that the parts record at layout. When
 * neither tab has winners, a single line of text replaces it all.
 */
import { useRef, useState } from 'react';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import { WOW_FEATURES } from '@/constants/wow';
import { tellMixPanel } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { useResourceController } from '@/locale';
import { TabView } from '@/ui/TabView';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import { useLater } from '@/utils/useLater';
import type { WowFeature } from '../eventState';
import type { HofData, HofRankRow } from '../wowRecords';
import { HofLeaderboard } from './HofLeaderboard';
import { TopRanksCard } from './TopRanksCard';

const textKeys = {
  byCategory: 'HOF.Tab.Text.ByCategory',
  overall: 'HOF.Tab.Text.Overall',
  nobody: 'HOF.Text.NoWinners',
} as const;

/**
 * The order of these keys is the order of the lists, and each key also finds its list in hofData
 * and its title.
 */
const features = Object.keys(WOW_FEATURES) as WowFeature[];
const { wowHallOfFameWinnersTabClicked, wowHallOfFamePropertyButtonClicked } =
  ANALYTIC_EVENTS.MixPanel;

/** Until a list that has just opened stands in its place. */
const SETTLING_MS = 100;

/**
 * Undefined, null or a list without data all give an empty array, so callers can ask for the
 * length straight away.
 */
const rowsOf = (list: unknown): readonly HofRankRow[] =>
  (list as { data?: readonly HofRankRow[] } | undefined)?.data ?? [];

interface LeaderboardContainerProps {
  hofData: HofData;
  /** Scrolls the page to so many units below the top of this container. */
  handleScrollTo: (offset: number) => void;
  onPlayerPress: (userId: number) => void;
}

/** The winners, by what they have won in and all together. */
export function LeaderboardContainer({
  hofData,
  handleScrollTo,
  onPlayerPress,
}: LeaderboardContainerProps) {
  const texts = useResourceController(textKeys);
  const titles = [texts.byCategory, texts.overall] as const;
  const [tab, setTab] = useState(0);
  // The feature whose list a jump has opened. The button of a list clears it; otherwise a second
  // jump to a list closed by hand would leave expanded at true, and HofLeaderboard, which follows
  // changes alone, would stay closed.
  const [expanded, setExpanded] = useState<WowFeature>();
  const later = useLater();
  // Each is measured within the one before it.
  const tops = useRef<Record<string, number>>({}).current;
  // Gives a part the handler that records its top under its name. Writing to the ref causes no
  // render, and the newest layout replaces the one before.
  const measure = (part: string) => ({
    onLayout: ({ nativeEvent }: LayoutChangeEvent) => {
      tops[part] = nativeEvent.layout.y;
    },
  });

  const jumpTo = (feature: WowFeature) => {
    // The lists by feature live in the first tab, so it has to be selected even when the jump
    // starts from the other one.
    setTab(0);
    setExpanded(feature);
    // Opening this list may close another above it and so move this one. The positions are
    // therefore read inside the delayed call, after the new layout, and not at the press.
    later(() => {
      // With the tabs at 150, their content at 48 and the list at 320, the offset is 518. A part
      // that has not been measured counts as 0.
      const { tabs = 0, content = 0, [feature]: list = 0 } = tops;
      handleScrollTo(tabs + content + list);
    }, SETTLING_MS);
    tellMixPanel(wowHallOfFamePropertyButtonClicked, { sectionName: feature });
  };
  const changeTab = (index: number) => {
    setTab(index);
    tellMixPanel(wowHallOfFameWinnersTabClicked, { ctaText: titles[index] });
  };

  const topRanks = hofData.userTopRanksData?.data ?? [];
  const winners = rowsOf(hofData.allWinningsLeaderboard);
  const byCategory = features
    .filter((feature) => rowsOf(hofData[feature]).length > 0)
    .map((feature) => (
      <View key={feature} {...measure(feature)}>
        <HofLeaderboard
          type={feature}
          rows={rowsOf(hofData[feature])}
          expanded={expanded === feature}
          onPlayerPress={onPlayerPress}
          onViewAllClick={() => setExpanded(undefined)}
        />
      </View>
    ));
  // Comes before the best places are drawn, so these do not show either when there is no list to
  // jump to.
  if (byCategory.length === 0 && winners.length === 0) {
    return <Text style={styles.nobody}>{texts.nobody}</Text>;
  }
  const overall =
    winners.length > 0 ? (
      <HofLeaderboard type="allWinningsLeaderboard" rows={winners} onPlayerPress={onPlayerPress} />
    ) : null;
  return (
    <View style={styles.container}>
      {topRanks.length > 0 ? <TopRanksCard rows={topRanks} onRowClick={jumpTo} /> : null}
      <View {...measure('tabs')}>
        <TabView
          tabData={[
            { title: titles[0], content: byCategory },
            { title: titles[1], content: overall },
          ]}
          selectedTab={tab}
          onIndexChange={changeTab}
          scrollViewProps={{ nestedScrollEnabled: true, ...measure('content') }}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  container: { gap: SIZES.s_8, paddingTop: SIZES.s_12 },
  nobody: {
    padding: SIZES.s_24,
    color: COLORS.whiteAccentWithOpacity80,
    fontSize: SIZES.s_14,
    textAlign: 'center',
  },
});
