/*
 * Draws the row of lobby tabs, each with an icon and a title, from the list in `tabTable`. The bar
 * keeps no state of its own: the parent says which tab is marked and decides what a press does.
 * The referral tab also carries marks for a reward and a highlight, which read their own values
 * from the store and show only in the cash app.
 */
import { StyleSheet, View } from 'react-native';
import { AppFlavor } from '@/constants/appIdentity';
import { LOBBY_TAB_INDEXES } from '@/constants/lobby';
import ResourceController from '@/locale';
import { buildConfig } from '@/platform/build';
import { useAppSelector } from '@/store';
import { Text } from '@/ui/Text';
import { TouchableView } from '@/ui/TouchableView';
import { COLORS, readable, SIZES } from '@/ui/theme';
import { TAB_COLORS } from './tabIcons';
import { type LobbyTab, lobbyTabs } from './tabTable';

interface TabBarProps {
  /**
   * Compared with a tab's `index`, not with its position in the list.
   */
  current: number;
  /**
   * Called for the marked tab too, so the receiver has to ignore repeated presses itself.
   */
  onPress: (tab: LobbyTab) => void;
}

export function TabBar({ current, onPress }: TabBarProps) {
  // The titles are read anew with each language.
  useAppSelector((state) => state.langReducer.appLanguage);
  return (
    <View accessibilityRole="tablist" style={styles.bar}>
      {lobbyTabs.map((tab) => {
        const isSelected = tab.index === current;
        // Used for the label as well as the text: the visible title is cut to one line, while a
        // screen reader still gets all of it.
        const title = ResourceController.get(tab.title);
        // Undefined for the earn-money tab, which has no icon. Its icon box is drawn all the same,
        // empty, so that its title stands level with the others.
        const Icon = tab.icon?.[isSelected ? 'selected' : 'other'];
        return (
          <TouchableView
            key={tab.key}
            accessibilityLabel={title}
            accessibilityRole="tab"
            aria-selected={isSelected}
            onPress={() => onPress(tab)}
            style={styles.tab}
          >
            <View style={styles.icon}>
              {Icon ? <Icon width={SIZES.s_24} /> : null}
              {tab.index === LOBBY_TAB_INDEXES.referral ? (
                <ReferralMarks isSelected={isSelected} />
              ) : null}
            </View>
            <Text
              numberOfLines={1}
              weight={isSelected ? 'bold' : undefined}
              style={[styles.title, isSelected && styles.selected]}
            >
              {title}
            </Text>
          </TouchableView>
        );
      })}
    </View>
  );
}

/** What waits for the player behind the referral tab. */
function ReferralMarks({ isSelected }: { isSelected: boolean }) {
  // Both store reads come before the flavor check because hooks must run in the same order on each
  // render.
  const isHighlighted = useAppSelector(
    (state) => state.appHighlightFlagsReducer.highlightFlags.highlightReferralLeaderboard,
  );
  // The fallback has to be one shared object. A literal written inside the selector would be a new
  // reference on each call and would cause needless renders.
  const { showReferralReward, referralRewardValue } = useAppSelector(
    (state) => state.appConfigReducer.appConfig.referralRewardOnReferralIcon ?? noReward,
  );
  // Outside the cash app neither mark is drawn, whatever the config and the flags say.
  if (buildConfig.FLAVOR !== AppFlavor.cash) return null;
  // The two marks are independent: the reward gives way once the tab is selected, while the dot
  // stays as long as its flag is on.
  return (
    <>
      {showReferralReward && !isSelected ? (
        <View style={styles.reward}>
          <Text numberOfLines={1} style={styles.rewardText}>
            {referralRewardValue}
          </Text>
        </View>
      ) : null}
      {isHighlighted ? <View style={styles.dot} /> : null}
    </>
  );
}

/**
 * Declared below its use, which works because the selector reads it only while rendering, after
 * the module has been evaluated.
 */
const noReward = { showReferralReward: false, referralRewardValue: '' };

/**
 * The reward box reaches s_24 beyond each side of an icon that is s_24 wide. That gives the text
 * three times the icon's width, centred under it, without moving the title or the neighbouring
 * tabs.
 */
const styles = StyleSheet.create({
  bar: {
    height: SIZES.s_56,
    flexDirection: 'row',
    // The longest titles fill their tabs.
    paddingHorizontal: SIZES.s_8,
    backgroundColor: COLORS.white,
  },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  icon: { width: SIZES.s_24, height: SIZES.s_24 },
  // High enough for the marks under the letters of Indian scripts.
  title: { color: TAB_COLORS.other, fontSize: SIZES.s_11, lineHeight: SIZES.s_20 },
  selected: { color: TAB_COLORS.selected },
  reward: {
    position: 'absolute',
    bottom: -SIZES.s_2,
    left: -SIZES.s_24,
    right: -SIZES.s_24,
    alignItems: 'center',
  },
  rewardText: {
    paddingHorizontal: SIZES.s_4,
    borderRadius: SIZES.s_6,
    overflow: 'hidden',
    backgroundColor: '#7B0077',
    color: COLORS.white,
    fontSize: readable(SIZES.s_8),
  },
  dot: {
    position: 'absolute',
    top: -SIZES.s_2,
    right: -SIZES.s_6,
    width: SIZES.s_10,
    height: SIZES.s_10,
    borderRadius: SIZES.s_5,
    backgroundColor: COLORS.danger1,
  },
});
