/*
 * Shows one list of winners under a header with its icon and title. A list of one category starts
 * with its first few rows and has a button that opens and closes it; the overall list shows all
 * rows and has a column label in the button's place. Whether the list is open is its own state,
 * but the parent can set it by changing expanded and hears of each press on the button. That
 * button and a press on a player are reported with the type of the list.
 */
import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { UNICODE_SYMBOLS } from '@/constants/layout';
import { MIN_ITEMS_IN_HOF_LB } from '@/constants/wow';
import { tellMixPanel } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { formatText, useResourceController } from '@/locale';
import { ButtonTransparent } from '@/ui/Button';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import type { HofRankRow } from '../wowRecords';
import { HofRow } from './HofRow';
import { type HofList, TYPE_TO_ICON_MAP, TYPE_TO_TITLE_MAP } from './hofTitles';

const textKeys = {
  viewAll: 'HOF.Text.ViewAll',
  viewLess: 'HOF.Text.ViewLess',
  winnings: 'HOF.Text.Winnings',
} as const;

const { wowHallOfFameViewAllButtonClicked, wowHallOfFamePlayerProfileClicked } =
  ANALYTIC_EVENTS.MixPanel;

interface HofLeaderboardProps {
  type: HofList;
  /**
   * Shown in the order given. The userId is the key of a row, so a player may occur once in a
   * list.
   */
  rows: readonly HofRankRow[];
  /** Whether all rows show at first, and again whenever this changes. */
  expanded?: boolean;
  /**
   * Called at each press of the button, on closing as well as on opening.
   */
  onViewAllClick?: () => void;
  onPlayerPress: (userId: number) => void;
}

/** Who has won what in one part of the event. */
export function HofLeaderboard({
  type,
  rows,
  expanded = false,
  onViewAllClick,
  onPlayerPress,
}: HofLeaderboardProps) {
  const texts = useResourceController(textKeys);
  // The title is filled with rows.length, the full number of rows, even while the list is
  // shortened.
  const titles = useResourceController(TYPE_TO_TITLE_MAP);
  const [isExpanded, setIsExpanded] = useState(expanded);
  const [wasExpanded, setWasExpanded] = useState(expanded);
  // Setting state during render makes React start over before the old state reaches the screen,
  // which an effect would let through for a moment. Remembering the last value ends the
  // repetition, and it means that just a change counts: a list opened by hand stays open while
  // expanded remains false.
  if (wasExpanded !== expanded) {
    setWasExpanded(expanded);
    setIsExpanded(expanded);
  }
  const icon = TYPE_TO_ICON_MAP[type];
  // The overall list has no button to open it, so it must not be cut: slice then gets undefined as
  // its end and takes all rows. With a minimum of 3, a category of 5 rows shows 3 until it is
  // opened, and one of 2 rows shows both.
  const isOverall = type === 'allWinningsLeaderboard';
  // Telling the parent may close another list. If a jump has opened list A and the player then
  // opens B by hand, LeaderboardContainer clears its choice, expanded of A goes from true to false
  // and A closes; B stays open, as its own expanded was false before and after.
  const toggle = () => {
    setIsExpanded(!isExpanded);
    onViewAllClick?.();
    tellMixPanel(wowHallOfFameViewAllButtonClicked, { sectionName: type });
  };
  const openProfile = (userId: number) => {
    onPlayerPress(userId);
    tellMixPanel(wowHallOfFamePlayerProfileClicked, { sectionName: type });
  };
  return (
    <View style={styles.table}>
      <View style={styles.header}>
        {icon ? (
          <Image source={icon} style={styles.icon} />
        ) : (
          <Text style={styles.title}>{UNICODE_SYMBOLS.hashtag}</Text>
        )}
        <Text weight="bold" accessibilityRole="header" style={[styles.title, styles.fill]}>
          {formatText(titles[type], rows.length)}
        </Text>
        {isOverall ? (
          <Text style={styles.title}>{texts.winnings}</Text>
        ) : (
          <ButtonTransparent
            color={COLORS.white}
            size="lg"
            removeHorizontalPadding
            title={isExpanded ? texts.viewLess : texts.viewAll}
            onPress={toggle}
          />
        )}
      </View>
      {rows.slice(0, isExpanded || isOverall ? undefined : MIN_ITEMS_IN_HOF_LB).map((row) => (
        <HofRow key={row.userId} row={row} onPress={() => openProfile(row.userId)} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  table: {
    marginHorizontal: SIZES.s_16,
    marginBottom: SIZES.s_12,
    paddingHorizontal: SIZES.s_12,
    borderRadius: SIZES.s_12,
    backgroundColor: COLORS.blackWithOpacity32,
  },
  header: {
    minHeight: SIZES.s_48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SIZES.s_8,
  },
  icon: { width: SIZES.s_28, height: SIZES.s_28, resizeMode: 'contain' },
  title: { color: COLORS.white, fontSize: SIZES.s_14 },
  fill: { flex: 1 },
});
