/*
 * Shows the day's main reward with its remaining time, its amount and the button to claim it. The
 * countdown only governs whether the time is visible; the claim itself goes through the props that
 * are handed on to ClaimButton.
 */
import { StyleSheet, View } from 'react-native';
import { CURRENT_TIME } from '@/constants/dates';
import { useCountdown } from '@/foundation/useCountdown';
import { formatText, useResourceController } from '@/locale';
import { useIsTestUser } from '@/store/useIsTestUser';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import { getTimeDiff } from '@/utils/time';
import type { DlcDay } from '../dailyLoginCashRecords';
import { ClaimButton, type ClaimProps } from './ClaimButton';
import { SectionHeader } from './SectionHeader';
import { SocialProof } from './SocialProof';

const textKeys = {
  endsIn: 'DLC.text.EndsIn',
  bonus: 'DLC.Text.CollectYourBonus',
  ruvaRozo: 'DLC.Text.CollectYourRuvaRozo',
} as const;

/** The reward for coming today. */
export function ClaimSection({ id, day, ...claim }: ClaimProps & { id: number; day: DlcDay }) {
  const texts = useResourceController(textKeys);
  // Test users read another wording; the amount is put into either text in the same way.
  const collect = useIsTestUser() ? texts.ruvaRozo : texts.bonus;
  const reward = day.primaryAction;
  // Hooks must run at every render, so the countdown is set up before the test for a missing
  // reward, and has to bear a day that has none.
  const secondsLeft = useCountdown(Date.parse(reward?.expiryTime ?? ''));
  if (!reward) return null;
  // The wording of the time comes from here and is worked out again at each render, while
  // secondsLeft only says whether to show it.
  const { title: timeLeft } = getTimeDiff(CURRENT_TIME, reward.expiryTime);
  // A reward without a bonus amount is announced as 0. The button stays when the time has run out
  // and its text is gone.
  return (
    <View style={styles.section}>
      <SectionHeader id={id}>
        {/* The server decides whether a reward that is over by then is still paid. */}
        {secondsLeft > 0 ? (
          <Text style={styles.time}>{`${texts.endsIn.trim()} ${timeLeft}`}</Text>
        ) : null}
      </SectionHeader>
      <Text weight="bold" style={styles.title}>
        {formatText(collect, reward.amount?.bonusAmount ?? 0)}
      </Text>
      <ClaimButton rewardId={reward.id} {...claim} />
      <SocialProof place="inprogress" />
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: SIZES.s_12 },
  time: { color: COLORS.accent3, fontSize: SIZES.s_12 },
  title: { color: COLORS.support3, fontSize: SIZES.s_18, textAlign: 'center' },
});
