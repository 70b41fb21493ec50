/*
 * Draws the top of a withdrawal's status page: a mark or a countdown, and beside it the amount and
 * a line of text. The countdown stands there only while the withdrawal is in progress and younger
 * than a minute; otherwise the progress picks a picture. The seconds come in from the parent and
 * nothing here keeps a timer, so the parent must render again for the number to fall.
 */
import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { UNICODE_SYMBOLS } from '@/constants/layout';
import { WITHDRAWAL_SIMPLE_STATUS } from '@/constants/serverCodes';
import { MILLISEC_IN_A_MIN, SECS_IN_1_MIN } from '@/constants/timing';
import { useResourceController } from '@/locale';
import { Animation } from '@/platform/animation';
import { useAppSelector } from '@/store';
import { SvgIcons } from '@/ui/icons/svgIcons';
import { appImages } from '@/ui/images/appImages';
import { walletImages } from '@/ui/images/walletImages';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import type { SimpleStatus } from '../withdrawals';

/**
 * The keys match the values of WITHDRAWAL_SIMPLE_STATUS, since a progress is used as the index
 * into the texts.
 */
const textKeys = {
  completed: 'WithdrawTxnDetailsScreen.Text.WithdrawalSuccess',
  failed: 'WithdrawTxnDetailsScreen.Text.WithdrawalFailed',
  inProgress: 'WithdrawTxnDetailsScreen.Text.WithdrawalInProgress',
} as const;

const { completed, failed, inProgress } = WITHDRAWAL_SIMPLE_STATUS;

interface StatusHeaderProps {
  amount?: number;
  progress: SimpleStatus;
  age: number;
  secondsLeft: number;
}

/** How much, and what has become of it. */
export function StatusHeader({ amount, progress, age, secondsLeft }: StatusHeaderProps) {
  const texts = useResourceController(textKeys);
  // Both conditions count: a withdrawal that completes after 20 seconds loses the countdown at
  // once, and one still in progress at 60 seconds gets the in-progress picture.
  const isNew = progress === inProgress && age < MILLISEC_IN_A_MIN;
  return (
    <View style={styles.header}>
      {isNew ? <Countdown secondsLeft={secondsLeft} /> : <StatusMark progress={progress} />}
      <View style={styles.texts}>
        <Text weight="bold" style={styles.amount}>
          {UNICODE_SYMBOLS.rupee} {amount}
        </Text>
        <Text style={styles.status}>{texts[progress || inProgress]}</Text>
      </View>
    </View>
  );
}

/**
 * A progress that is neither failed nor completed, an empty one included, gets the in-progress
 * picture, in line with the text that StatusHeader falls back to.
 */
function StatusMark({ progress }: Pick<StatusHeaderProps, 'progress'>) {
  if (progress === failed) return <SvgIcons.AlertOrange style={styles.mark} />;
  const source =
    progress === completed ? appImages.whiteTickGreenBg : walletImages.withdrawalInprogress;
  return <Image source={source} style={styles.mark} />;
}

const countdownTextKeys = { seconds: 'Global.Text.NewLineSec' } as const;

/** The minute in which most withdrawals arrive. */
function Countdown({ secondsLeft }: Pick<StatusHeaderProps, 'secondsLeft'>) {
  const texts = useResourceController(countdownTextKeys);
  const animation = useAppSelector((state) => state.withdrawalLottieReducer.withdrawalLottie);
  // The setting is kept from the first render, so a change of it during the countdown does not
  // swap ring and border. The animation is read live, and the ring is drawn when both are there.
  const [isAnimated] = useState(
    useAppSelector(
      (state) =>
        !!state.lottieAnimationConfigReducer.lottieAnimationConfig.featureConfig?.withdrawal?.[0]
          ?.isEnabled,
    ),
  );
  // Kept from the first render: with 45 seconds left the ring starts at 1 - 45 / 60 = 0.25. Worked
  // out anew, it would hand the running animation another position on every tick.
  const [startsAt] = useState(1 - secondsLeft / SECS_IN_1_MIN);
  const ring = isAnimated && animation;
  return (
    <View style={[styles.countdown, !ring && styles.framed]}>
      {ring ? (
        <Animation source={ring} autoPlay progress={startsAt} style={StyleSheet.absoluteFill} />
      ) : null}
      <Text style={styles.unit}>
        <Text weight="bold" style={styles.seconds}>
          {secondsLeft}
        </Text>
        {texts.seconds}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SIZES.s_16,
    paddingHorizontal: SIZES.s_16,
    paddingBottom: SIZES.s_16,
  },
  mark: { width: SIZES.s_48, height: SIZES.s_48, resizeMode: 'contain' },
  countdown: {
    width: SIZES.s_72,
    height: SIZES.s_72,
    alignItems: 'center',
    justifyContent: 'center',
  },
  framed: {
    borderWidth: SIZES.s_2,
    borderColor: COLORS.warning2,
    borderRadius: SIZES.s_36,
  },
  seconds: { color: COLORS.white, fontSize: SIZES.s_20 },
  unit: {
    color: COLORS.whiteAccentWithOpacity70,
    fontSize: SIZES.s_11,
    lineHeight: SIZES.s_18,
    textAlign: 'center',
  },
  texts: { flex: 1, gap: SIZES.s_2 },
  amount: { color: COLORS.white, fontSize: SIZES.s_28 },
  status: { color: COLORS.whiteAccentWithOpacity80, fontSize: SIZES.s_14 },
});
