/*
 * Shows the lifetime total of bonus and cash, two tabs with the separate sums, and the list for
 * the chosen tab. The sums come from analytics data in the store, fetched again on mount. The
 * chosen tab also lives in the store: the route sets it first, YourRewardsTabs changes it on a
 * press, and this screen reads it back to choose the list.
 */
import { addRupees } from '@money';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useScreenParameters } from '@/components/useScreenParameters';
import { YOUR_REWARDS_TAB_INDEXES } from '@/constants/lobby';
import type { ROUTES } from '@/constants/routes';
import { getUserAnalyticsData } from '@/core/api/userApi';
import { lookUp } from '@/foundation/lookUp';
import { useResourceController } from '@/locale';
import { useAppDispatch, useAppSelector } from '@/store';
import { FullScreenGradient } from '@/ui/FullScreenGradient';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import { noop } from '@/utils/callbacks';
import { AllBonus } from './AllBonus';
import { AllExtraCash } from './AllExtraCash';
import { setCurrentRewardsTab, writeTotal, YourRewardsTabs } from './YourRewardsTabs';

const textKeys = { total: 'YourRewards.Text.TotalEarnedRewards' } as const;

/** Everything that a player was ever given. */
export function YourRewards() {
  const texts = useResourceController(textKeys);
  const dispatch = useAppDispatch();
  // Despite its name this is no amount: it serves as a key into YOUR_REWARDS_TAB_INDEXES.
  const { lifetimeExtraCash = '' } = useScreenParameters<typeof ROUTES.YourRewards>();
  const tab = useAppSelector((state) => state.yourRewardsReducer.currentRewardsTab);
  const { cumulativeBonusAdded: bonus, cumulativeIcAdded: cash } = useAppSelector(
    (state) => state.userAnalyticsDataReducer.UserAnalyticsData,
  );
  // A total needs both parts. With a bonus of 100 and cash of 50 it is 150, but with the cash
  // still missing it stays undefined rather than showing 100 as if it were everything. A 0 counts
  // as known.
  const total = bonus === undefined || cash === undefined ? undefined : addRupees(bonus, cash);
  // A failed fetch is swallowed here, so it raises no unhandled rejection and the stored sums stay
  // on screen.
  useEffect(() => void dispatch(getUserAnalyticsData()).catch(noop), [dispatch]);
  useEffect(() => {
    // Runs on mount as well, so a tab left in the store by an earlier visit gives way to the
    // route's choice. A name that isn't found selects tab 0.
    void dispatch(setCurrentRewardsTab(lookUp(YOUR_REWARDS_TAB_INDEXES, lifetimeExtraCash) ?? 0));
  }, [lifetimeExtraCash, dispatch]);
  return (
    <FullScreenGradient>
      <View style={styles.total}>
        <Text weight="bold" style={styles.sum}>
          {`₹${writeTotal(total)}`}
        </Text>
        <Text style={styles.label}>{texts.total}</Text>
      </View>
      <YourRewardsTabs current={tab} bonus={bonus} cash={cash} />
      <View style={styles.list}>
        {tab === YOUR_REWARDS_TAB_INDEXES.lifetimeBonus ? <AllBonus /> : <AllExtraCash />}
      </View>
    </FullScreenGradient>
  );
}

const styles = StyleSheet.create({
  total: { alignItems: 'center', gap: SIZES.s_4, padding: SIZES.s_16 },
  sum: { color: COLORS.white, fontSize: SIZES.s_24 },
  label: {
    color: COLORS.whiteAccentWithOpacity80,
    fontSize: SIZES.s_12,
    textTransform: 'uppercase',
  },
  list: { flex: 1, backgroundColor: COLORS.blackWithOpacity16 },
});
