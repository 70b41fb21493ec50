/*
 * Shows the daily rewards to a player who has yet to add cash: a row of locked days, and below it
 * the offer with a button to deposit. The days and the title come from the details, while the
 * button's caption and action are set here. Where the button leads depends on whether the player
 * sits at a game table.
 */
import { Image, StyleSheet, View } from 'react-native';
import { tellCleverTap } from '@/core/analytics';
import { ANALYTIC_EVENTS, ANALYTIC_EVENTS_ACTIONS } from '@/core/analytics/events';
import { ButtonPrimary } from '@/ui/Button';
import { questImages } from '@/ui/images/questImages';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import type { NonAddCashDlcDetails } from '../dailyLoginCashRecords';
import { openPacks } from '../taskWays';
import { SocialProof } from './SocialProof';

interface NonAddCashDlcProps {
  /**
   * Only the list of days and the title are read from it.
   */
  details: NonAddCashDlcDetails;
  isGametableQuest: boolean;
  /**
   * Called only at the game table; elsewhere the tap opens the packs directly.
   */
  onGametableAddCashCTAPress: () => void;
}

/** What the first deposit would open. */
export function NonAddCashDlc({
  details: { days, title },
  isGametableQuest,
  onGametableAddCashCTAPress,
}: NonAddCashDlcProps) {
  const addCash = () => {
    // Reported before the player is led away, and in the same words for both ways.
    tellCleverTap(ANALYTIC_EVENTS.CleverTap.DlcCTAClicked, {
      action: ANALYTIC_EVENTS_ACTIONS.CleverTap.AddCashPreDLC,
    });
    // The table's owner decides how to add cash there, so this component does not navigate by
    // itself.
    if (isGametableQuest) onGametableAddCashCTAPress();
    else openPacks();
  };
  // A missing list of days leaves the row empty instead of failing. Each name also serves as the
  // key, so the names must differ from one another. Every day carries the lock, as nothing is open
  // yet.
  return (
    <>
      <View style={styles.days}>
        {days?.map((day) => (
          <View key={day} style={styles.day}>
            <Text style={styles.dayName}>{day}</Text>
            <Image source={questImages.lock} style={styles.lock} />
          </View>
        ))}
      </View>
      <View style={styles.panel}>
        <View style={styles.offer}>
          <Image source={questImages.zeroStateDlcReward} style={styles.gift} />
          <Text weight="bold" style={styles.title}>
            {title}
          </Text>
        </View>
        <ButtonPrimary title="Add Cash" size="xxlg" onPress={addCash} />
        <SocialProof place="pre_addcash" />
      </View>
    </>
  );
}

/**
 * Equal flex shares the row evenly among the days, however many there are.
 */
const styles = StyleSheet.create({
  days: { flexDirection: 'row', gap: SIZES.s_6 },
  day: {
    flex: 1,
    alignItems: 'center',
    gap: SIZES.s_6,
    paddingVertical: SIZES.s_8,
    borderRadius: SIZES.s_8,
    backgroundColor: COLORS.primary1,
  },
  dayName: { color: COLORS.white, fontSize: SIZES.s_11, textTransform: 'uppercase' },
  lock: { width: SIZES.s_14, height: SIZES.s_14 },
  panel: {
    gap: SIZES.s_12,
    padding: SIZES.s_12,
    borderRadius: SIZES.s_12,
    backgroundColor: COLORS.white,
  },
  offer: { flexDirection: 'row', alignItems: 'center', gap: SIZES.s_12 },
  gift: { width: SIZES.s_64, height: SIZES.s_64 },
  title: { flex: 1, color: COLORS.support3, fontSize: SIZES.s_16, lineHeight: SIZES.s_20 },
});
