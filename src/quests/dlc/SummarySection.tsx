/*
 * Sums up one day from the states of its two rewards. What was claimed goes into a row with the
 * total and its parts; cash of a task that was not claimed goes into a line below. Either part
 * drops out when it has nothing to tell, so a day without any amounts leaves an empty box.
 */
import { addRupees } from '@money';
import { Image, StyleSheet, View } from 'react-native';
import { DLC_TASK_STATUS } from '@/constants/quests';
import { formatText, useResourceController } from '@/locale';
import { useIsTestUser } from '@/store/useIsTestUser';
import { Divider } from '@/ui/Divider';
import { questImages } from '@/ui/images/questImages';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import type { DlcDay } from '../dailyLoginCashRecords';
import { RewardSum } from './RewardSum';

const textKeys = {
  earned: 'DLC.text.Earned',
  missedCash: 'DLC.text.MissedExtraCash',
  missedRaraZara: 'DLC.text.MissedRaraZara',
} as const;

const { CLAIMED } = DLC_TASK_STATUS;

/** What a day has brought, and what was missed. */
export function SummarySection({ day: { primaryAction, secondaryAction } }: { day: DlcDay }) {
  const texts = useResourceController(textKeys);
  const missedText = useIsTestUser() ? texts.missedRaraZara : texts.missedCash;
  // Only CLAIMED counts as earned; a reward that merely waits adds nothing to the total.
  const hasCome = primaryAction?.status === CLAIMED;
  const hasDoneTask = secondaryAction?.status === CLAIMED;
  const bonus = hasCome ? (primaryAction.amount?.bonusAmount ?? 0) : 0;
  // What the task offers, whatever its state. It is kept apart from `cash` because the missed line
  // needs the amount exactly when the player did not get it.
  const taskCash = secondaryAction?.amount?.icAmount ?? 0;
  // With a bonus of 20 claimed and a task of 50 not claimed, cash is 0: the row shows ₹20 with the
  // bonus alone, then come the divider and the missed 50.
  const cash = hasDoneTask ? taskCash : 0;
  return (
    <View style={styles.section}>
      {bonus || cash ? (
        <View style={styles.row}>
          <Image source={questImages.winningPrizeWithoutBg} style={styles.prize} />
          <View>
            <Text weight="bold" style={styles.total}>
              ₹{addRupees(bonus, cash)}
            </Text>
            <Text style={styles.earned}>{texts.earned}</Text>
          </View>
          {bonus ? <RewardSum kind="bonus" rupees={bonus} color={COLORS.support3} /> : null}
          {cash ? <RewardSum kind="cash" rupees={cash} color={COLORS.support3} /> : null}
        </View>
      ) : null}
      {taskCash && !hasDoneTask ? (
        <>
          {bonus ? <Divider /> : null}
          <Text style={styles.missed}>{formatText(missedText, taskCash)}</Text>
        </>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: SIZES.s_8 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: SIZES.s_12 },
  prize: { width: SIZES.s_48, height: SIZES.s_48 },
  total: { color: COLORS.support3, fontSize: SIZES.s_22 },
  earned: { color: COLORS.support14, fontSize: SIZES.s_12 },
  missed: { color: COLORS.danger2, fontSize: SIZES.s_12, textAlign: 'center' },
});
