/*
 * Draws the bonus and cash tabs with their sums, and holds the pieces that YourRewards shares with
 * them: the action that sets the current tab and the way a sum is written. A press doesn't change
 * anything locally; it is reported and dispatched, and the new choice comes back through the
 * current prop. The caller must therefore feed current from the store for the selection to move.
 */
import { Image, StyleSheet, View } from 'react-native';
import { UNICODE_SYMBOLS } from '@/constants/layout';
import { YOUR_REWARDS_TAB_INDEXES, YOUR_REWARDS_TAB_MAP } from '@/constants/lobby';
import { SET_CURRENT_REWARDS_TAB } from '@/core/actionTypes/uiActionTypes';
import { tellCleverTap } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { setterOf } from '@/core/api/apiCreator';
import { useResourceController } from '@/locale';
import { useAppDispatch } from '@/store';
import { useIsTestUser } from '@/store/useIsTestUser';
import { LobbyImages } from '@/ui/images/appImages';
import { Text } from '@/ui/Text';
import { TouchableView } from '@/ui/TouchableView';
import { COLORS, readable, SIZES } from '@/ui/theme';
import { customAmountRoundOff } from '@/utils/money';

/**
 * Builds a resource key from its ending: text('Bonus') gives 'YourRewards.Text.LifetimeBonus'.
 */
const text = (name: string) => `YourRewards.Text.Lifetime${name}`;

const textKeys = {
  bonus: text('Bonus'),
  ruvaRozo: text('RuvaRozo'),
  extraCash: text('ExtraCash'),
  raraZara: text('RaraZara'),
} as const;

/**
 * Needs a dispatch to have any effect. Both the route's choice in YourRewards and a press on a tab
 * go through it, so they write the same value in the store.
 */
export const setCurrentRewardsTab = setterOf(SET_CURRENT_REWARDS_TAB);

const { lifetimeBonus, lifetimeExtraCash } = YOUR_REWARDS_TAB_INDEXES;

/**
 * Only undefined is written as the unknown sign; 0 is a real sum and goes through the rounding
 * like any other. Callers add the rupee sign themselves.
 */
export const writeTotal = (amount?: number): number | string =>
  amount === undefined ? UNICODE_SYMBOLS.unknown : customAmountRoundOff(amount);

interface YourRewardsTabsProps {
  /**
   * Compared with each tab's index; if it matches neither, no tab is marked as selected.
   */
  current: number;
  /** Missing until the servers have told, as the cash is. */
  bonus?: number;
  cash?: number;
}

/** Chooses between all bonus and all cash that the player was given. */
export function YourRewardsTabs({ current, bonus, cash }: YourRewardsTabsProps) {
  const texts = useResourceController(textKeys);
  const dispatch = useAppDispatch();
  const isTestUser = useIsTestUser();
  // Test users see other names and pictures, while the indexes and amounts stay the same, so the
  // store and the lists needn't know about them. Being built on each render, the labels and sums
  // follow the latest texts and props.
  const tabs = [
    {
      index: lifetimeBonus,
      image: isTestUser ? LobbyImages.ruvaRozo : LobbyImages.bonus,
      label: isTestUser ? texts.ruvaRozo : texts.bonus,
      amount: bonus,
    },
    {
      index: lifetimeExtraCash,
      image: isTestUser ? LobbyImages.raraZara : LobbyImages.coins,
      label: isTestUser ? texts.raraZara : texts.extraCash,
      amount: cash,
    },
  ];
  // Pressing the tab that is already selected goes the same way, and so is reported again.
  const choose = (index: (typeof tabs)[number]['index']) => {
    tellCleverTap(ANALYTIC_EVENTS.CleverTap.YourRewardsTabChange, {
      // The map counts from 1.
      toScreen: YOUR_REWARDS_TAB_MAP[(index + 1) as keyof typeof YOUR_REWARDS_TAB_MAP],
    });
    // The report above is sent first and doesn't depend on the store having changed.
    void dispatch(setCurrentRewardsTab(index));
  };
  // The tablist and tab roles belong together, and aria-selected tells screen readers what the
  // coloured underline tells the eye.
  return (
    <View accessibilityRole="tablist" style={styles.tabs}>
      {tabs.map(({ index, image, label, amount }) => (
        <TouchableView
          key={index}
          accessibilityRole="tab"
          aria-selected={index === current}
          onPress={() => choose(index)}
          style={[styles.tab, index === current && styles.selected]}
        >
          <Image source={image} resizeMode="contain" style={styles.image} />
          <View style={styles.texts}>
            <Text style={styles.label}>{label}</Text>
            <Text weight="bold" style={styles.amount}>
              {`₹ ${writeTotal(amount)}`}
            </Text>
          </View>
        </TouchableView>
      ))}
    </View>
  );
}

/**
 * Each tab carries a bottom border of the same width, transparent until selected. Selecting
 * changes just its colour, so the contents don't jump by the border's height.
 */
const styles = StyleSheet.create({
  tabs: {
    flexDirection: 'row',
    borderTopWidth: SIZES.s_1,
    borderColor: COLORS.whiteAccentWithOpacity20,
  },
  tab: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: SIZES.s_8,
    paddingVertical: SIZES.s_12,
    borderBottomWidth: SIZES.s_3,
    borderColor: 'transparent',
  },
  selected: { borderColor: COLORS.warning3 },
  image: { width: SIZES.s_24, height: SIZES.s_24 },
  texts: { flexShrink: 1 },
  label: { color: COLORS.whiteAccentWithOpacity60, fontSize: readable(SIZES.s_10) },
  amount: { color: COLORS.white, fontSize: SIZES.s_12 },
});
