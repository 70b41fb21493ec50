/*
 * Shows what a day that has not come yet will bring: a grey lock beside its number, an invitation
 * to come back, and the bonus and cash joined by a plus sign. It only reads the day and offers
 * nothing to press.
 */
import { Image, StyleSheet, View } from 'react-native';
import { useResourceController } from '@/locale';
import { questImages } from '@/ui/images/questImages';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import type { DlcDay } from '../dailyLoginCashRecords';
import { useRewardIcons } from './RewardSum';
import { SectionHeader } from './SectionHeader';

/**
 * Two separate texts, because the second one shares its row with the icons and sums.
 */
const textKeys = { comeBack: 'DLC.Text.ComeBackAnd', collect: 'DLC.Text.Collect' } as const;

/** What a day that is still to come will bring. */
export function UpcomingSection({ id, day }: { id: number; day: DlcDay }) {
  const texts = useResourceController(textKeys);
  // The same pictures as in the sums of a day, so test users see their own set here too.
  const icons = useRewardIcons();
  // The amounts are read without regard to status, since nothing can be claimed yet. Both are
  // drawn in any case: a day with a bonus of 20 and no task reads ₹20 + ₹0.
  const bonus = day.primaryAction?.amount?.bonusAmount ?? 0;
  const cash = day.secondaryAction?.amount?.icAmount ?? 0;
  return (
    <View style={styles.section}>
      <SectionHeader id={id} icon={questImages.greyLock} />
      <Text style={styles.text}>{texts.comeBack}</Text>
      <View style={styles.rewards}>
        <Text style={styles.text}>{texts.collect}</Text>
        <Image source={icons.bonus} style={styles.icon} />
        <Text weight="bold" style={styles.rupees}>{`₹${bonus} +`}</Text>
        <Image source={icons.cash} style={styles.icon} />
        <Text weight="bold" style={styles.rupees}>{`₹${cash}`}</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: SIZES.s_4 },
  text: { color: COLORS.support3, fontSize: SIZES.s_14, textAlign: 'center' },
  rewards: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: SIZES.s_6,
  },
  icon: { width: SIZES.s_20, height: SIZES.s_20 },
  rupees: { color: COLORS.support3, fontSize: SIZES.s_18 },
});
