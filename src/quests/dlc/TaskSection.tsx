/*
 * Shows the extra task of a day: its countdown, title, progress and a button. The state of the
 * task picks the button: a finished task gets the one that claims its reward, an open one gets the
 * one that leads to the task. The claim itself is left to the caller through onClaim, and the end
 * of the countdown sets off a refresh of the programme, from which new props follow. Rewards in
 * cash also bring a note about KYC for players who are not verified.
 */
import { StyleSheet, View } from 'react-native';
import { KYC_PAGE_SOURCE } from '@/constants/kyc';
import { DLC_ACTION_TYPE, DLC_TASK_STATUS } from '@/constants/quests';
import { tellCleverTap } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { lookUp } from '@/foundation/lookUp';
import { formatText, useResourceController } from '@/locale';
import { useAppSelector } from '@/store';
import { useIsTestUser } from '@/store/useIsTestUser';
import { ButtonPrimary } from '@/ui/Button';
import { CountdownDisplay } from '@/ui/CountdownDisplay';
import { questImages } from '@/ui/images/questImages';
import { LinearProgress } from '@/ui/LinearProgress';
import { Text } from '@/ui/Text';
import { COLORS, GREEN_PROGRESS_BAR_COLORS, SIZES } from '@/ui/theme';
import { isKycVerified } from '@/utils/kycStatusHelpers';
import { getPercentage, roundFee } from '@/utils/money';
import type { DlcDay } from '../dailyLoginCashRecords';
import { type CurrentTableDetails, showPlayingButtonOnDLCDetails } from '../questHelpers';
import { dailyTaskWays, type TableWays } from '../taskWays';
import { ClaimButton, type ClaimProps } from './ClaimButton';
import { isToBeClaimed } from './programme';
import { refreshProgramme } from './refreshProgramme';
import { SectionHeader } from './SectionHeader';
import { SocialProof } from './SocialProof';
import { getProgressText, progressOf, taskTitleOf } from './taskTexts';

/**
 * Shared by the section and by KycNote, each of which resolves the keys for itself.
 */
const textKeys = {
  endsIn: 'DLC.text.EndsIn',
  earnCash: 'DLC.text.EarnExtraCash',
  earnRaraZara: 'DLC.text.EarnRaraZara',
  playing: 'Quest.Text.Playing',
  verifyKyc: 'DLC.text.VerifyKyc',
} as const;

interface TaskSectionProps extends ClaimProps {
  /**
   * The index of the day, from 0; the header adds 1.
   */
  id: number;
  day: DlcDay;
  /** Only at a game table. */
  table?: TableWays;
  /**
   * Matters only together with `table`; without a table the task cannot count as being played.
   */
  currentTableDetails: CurrentTableDetails;
}

/** The extra task of a day, with the way to it or its reward. */
export function TaskSection({
  id,
  day,
  table,
  currentTableDetails,
  isClaiming,
  onClaim,
}: TaskSectionProps) {
  // The hooks stand before the early return for a day without a task, since React needs them to
  // run in the same order on each render.
  const texts = useResourceController(textKeys);
  const earn = useIsTestUser() ? texts.earnRaraZara : texts.earnCash;
  const task = day.secondaryAction;
  if (!task) return null;
  // Is 0 on a day that is not active, whatever the task has recorded.
  const progress = progressOf(day);
  // refreshProgramme looks for an active day with a reward or task that ends at exactly this
  // number, so it must stay the plain parse of expiryTime. A rounded or shifted value would match
  // no day, and the day would pass for closed at once.
  const end = Date.parse(task.expiryTime);
  // The work is completed but the reward not yet claimed.
  const isDone = isToBeClaimed(task);
  // The player already sits at a table that serves this task, so a way to it would lead nowhere
  // new: the button says so and is disabled. A finished task is left out first, because its reward
  // can be claimed at the table too.
  const isPlaying =
    !!table &&
    !isDone &&
    day.isActive &&
    task.actionType === DLC_ACTION_TYPE.GAMEPLAY &&
    !!task.conditions &&
    showPlayingButtonOnDLCDetails(task, currentTableDetails);

  // Does nothing until the login reward of the day is claimed, though the button stays enabled.
  const goToTask = () => {
    if (day.primaryAction?.status !== DLC_TASK_STATUS.CLAIMED) return;
    // The server names the way by ctaLink. A link that has no way here opens nothing, yet the tap
    // is still reported.
    const way = lookUp(dailyTaskWays(KYC_PAGE_SOURCE.dlc, table), task.ctaLink);
    // The way gets what remains, not the whole target: with 200 of 500 done it is handed 300.
    way?.(task.aggregatorValue - progress);
    const place = table ? 'GameTable' : 'EarnMoney';
    tellCleverTap(ANALYTIC_EVENTS.CleverTap.DlcCTAClicked, {
      action: `${place}\n${' '.repeat(8)}${task.ctaText} ${task.ctaLink}`,
    });
  };
  return (
    <View style={styles.section}>
      <SectionHeader id={id} icon={questImages.earnExtra}>
        <Text style={styles.time}>{texts.endsIn}</Text>
        <CountdownDisplay
          end={end}
          onEnd={() => void refreshProgramme(end)}
          style={[styles.time, styles.digits]}
        />
      </SectionHeader>
      <Text weight="bold" style={styles.title}>
        {`${formatText(earn, task.amount?.icAmount ?? 0)} ${taskTitleOf(task)}`}
      </Text>
      <View style={styles.progress}>
        <Text style={styles.progressText}>
          {getProgressText(
            roundFee(progress),
            task.aggregatorValue,
            task.actionType,
            task.aggregatorType,
          )}
        </Text>
        <LinearProgress
          progress={getPercentage(progress, task.aggregatorValue)}
          progressGradient={GREEN_PROGRESS_BAR_COLORS}
          progressBackground={COLORS.support7}
          progressBarStyle={styles.bar}
        />
      </View>
      <KycNote task={task} />
      {isClaiming || isDone ? (
        <ClaimButton rewardId={task.id} isClaiming={isClaiming} onClaim={onClaim} />
      ) : (
        <View style={styles.button}>
          <ButtonPrimary
            title={isPlaying ? texts.playing : task.ctaText}
            size="xxlg"
            fullWidth
            disabled={isPlaying}
            onPress={goToTask}
          />
        </View>
      )}
      <SocialProof place="inprogress" />
    </View>
  );
}

/** Whoever learns only afterwards that cash needs a verified KYC has played for nothing. */
function KycNote({
  task: { amount, actionType },
}: {
  /**
   * Not nullable, as the section has returned before this for a day without a task.
   */
  task: NonNullable<DlcDay['secondaryAction']>;
}) {
  const texts = useResourceController(textKeys);
  const hasKyc = useAppSelector((state) => isKycVerified(state.userKYCReducer.getUserKYCResult));
  // The note is left out for a reward without cash, and for the KYC task itself, whose title
  // already asks for the same thing.
  const isNeeded = !!amount?.icAmount && !hasKyc && actionType !== DLC_ACTION_TYPE.KYC;
  return isNeeded ? <Text style={styles.kyc}>{texts.verifyKyc}</Text> : null;
}

const styles = StyleSheet.create({
  section: { gap: SIZES.s_12 },
  time: { color: COLORS.accent3, fontSize: SIZES.s_12 },
  digits: { fontVariant: ['tabular-nums'] },
  title: { color: COLORS.support3, fontSize: SIZES.s_16, lineHeight: SIZES.s_20 },
  kyc: { color: COLORS.danger2, fontSize: SIZES.s_12, textAlign: 'center' },
  progress: { gap: SIZES.s_4 },
  progressText: { color: COLORS.support14, fontSize: SIZES.s_11 },
  bar: { marginHorizontal: 0 },
  button: { flexDirection: 'row' },
});
