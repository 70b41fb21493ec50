/*
 * Draws the congratulation on one reward of the daily programme: the amount, the balance it went
 * to and, away from a table, the day's task with a button. The caller passes just a day index and
 * a reward id; the amounts and statuses are looked up in the store, so a refreshed programme
 * redraws the content. `NextTask` derives the text and the action of its button from the statuses
 * of that day, and closes the sheet before it does anything else. A further claim goes back to the
 * caller through `onClaim`.
 */
import { Image, StyleSheet, View } from 'react-native';
import { KYC_PAGE_SOURCE } from '@/constants/kyc';
import { GAMES_TAB_INDEXES } from '@/constants/lobby';
import { DLC_TASK_STATUS } from '@/constants/quests';
import { lookUp } from '@/foundation/lookUp';
import { serverNow } from '@/foundation/serverClock';
import { PictureBackground } from '@/foundation/ui/PictureBackground';
import { openGamesTab } from '@/lobby/lobbyWays';
import { formatText, useResourceController } from '@/locale';
import { useAppSelector } from '@/store';
import { useIsTestUser } from '@/store/useIsTestUser';
import { ButtonPrimary } from '@/ui/Button';
import { CountdownDisplay } from '@/ui/CountdownDisplay';
import { appImages } from '@/ui/images/appImages';
import { questImages } from '@/ui/images/questImages';
import { CloseButton } from '@/ui/modals/CloseButton';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import { noop } from '@/utils/callbacks';
import { bonusLeftOf } from '@/wallet/balances';
import type { DlcDay } from './dailyLoginCashRecords';
import { findAction, isToBeClaimed } from './dlc/programme';
import { progressOf, taskTitleOf } from './dlc/taskTexts';
import type { DailyReward } from './dlc/useDlcClaim';
import { dailyTaskWays } from './taskWays';

const textKeys = {
  title: 'DLC.Text.DayOfDailyRewards',
  youEarned: 'DLC.Text.CongratsYouEarned',
  earn: 'DLC.text.Earn',
  expiresIn: 'DLC.Text.ExpiresIn',
  playMore: 'DLC.Text.PlayGameEarnMore',
  claimNow: 'DLC.text.ClaimNow',
  cashBalance: 'StatementLabels.DepositBalance',
} as const;
const usualTexts = {
  bonus: 'Global.Bonus',
  bonusBalance: 'DLC.Text.UpdatedBonusBalance',
  cash: 'Global.ExtraCash',
  taskReward: 'DLC.Text.ExtraCash',
} as const;
/**
 * Must have the same keys as `usualTexts`, because the components read either set by the same
 * names.
 */
const testTexts = {
  bonus: 'Global.RuvaRozo',
  bonusBalance: 'DLC.Text.UpdatedRuvaRozoBalance',
  cash: 'Global.RaraZara',
  taskReward: 'DLC.Text.RaraZara',
} as const;

const { CLAIMED } = DLC_TASK_STATUS;

interface DlcModalContentProps {
  /** What the player has just got. */
  claimed: DailyReward;
  /**
   * At a table neither the close button nor the next task is drawn, so the two handlers below are
   * not called there and may be left out.
   */
  isGametableQuest?: boolean;
  handleClose?: () => void;
  onClaim?: (reward: DailyReward) => unknown;
}

/** Congratulates on a day's reward and leads on to its task. */
export function DlcModalContent({
  claimed,
  isGametableQuest = false,
  handleClose = noop,
  onClaim = noop,
}: DlcModalContentProps) {
  const texts = useResourceController(textKeys);
  const rewardTexts = useResourceController(useIsTestUser() ? testTexts : usualTexts);
  // Found by the index of the claimed day and not by which day is active, so the content keeps to
  // its own day even when a refresh has moved on to the next one. Undefined if the store holds no
  // such day.
  const day = useAppSelector(
    (state) => state.userDlcQuestReducer.userDlcQuestData[0]?.actionRewardsData[claimed.day],
  );
  const summary = useAppSelector((state) => state.userSummaryReducer.userSummary);
  // `findAction` takes a list of days, hence the wrapping. With an `icAmount` of 50 the content
  // reads ₹50 and the cash balance; with just a `bonusAmount` of 20 it reads ₹20 and the bonus
  // balance. If the reward is not found, both amounts are undefined: the lines about the earnings
  // are left out and the bonus balance is still shown.
  const { bonusAmount, icAmount } = findAction(day && [day], claimed.rewardId)?.amount ?? {};
  // What a task brings can be played with at once.
  const [earned, balance] = icAmount
    ? [`₹${icAmount} ${rewardTexts.cash}!`, `${texts.cashBalance} ₹${summary.realChips.added}`]
    : [
        bonusAmount && `₹${bonusAmount} ${rewardTexts.bonus}!`,
        `${rewardTexts.bonusBalance}₹${bonusLeftOf(summary)}`,
      ];
  return (
    <PictureBackground source={appImages.modalBackground} style={styles.page}>
      <View style={styles.header}>
        <Text weight="bold" accessibilityRole="header" style={styles.title}>
          {formatText(texts.title, claimed.day + 1)}
        </Text>
        {isGametableQuest ? null : <CloseButton onPress={handleClose} />}
      </View>
      <Image source={questImages.winningPrize} style={styles.prize} />
      {earned ? (
        <>
          <Text style={styles.text}>{texts.youEarned}</Text>
          <Text weight="bold" style={styles.earned}>
            {earned}
          </Text>
        </>
      ) : null}
      <View style={styles.divider} />
      <Text style={styles.text}>{balance}</Text>
      {day && !isGametableQuest ? (
        <NextTask
          day={day}
          handleClose={handleClose}
          onClaim={(rewardId) => onClaim({ day: claimed.day, rewardId })}
        />
      ) : null}
    </PictureBackground>
  );
}

interface NextTaskProps {
  day: DlcDay;
  handleClose: () => void;
  onClaim: (rewardId: string | number) => unknown;
}

/**
 * The task has three states, checked in the same order for the button's text and for its action:
 * already claimed leads to the games tab, done claims the reward, and anything else follows the
 * task's own link. A day without a task draws nothing here.
 */
function NextTask({ day, handleClose, onClaim }: NextTaskProps) {
  const texts = useResourceController(textKeys);
  const rewardTexts = useResourceController(useIsTestUser() ? testTexts : usualTexts);
  const task = day.secondaryAction;
  if (!task) return null;
  const isAllClaimed = task.status === CLAIMED;
  const isDone = isToBeClaimed(task);
  // Closing comes first and happens in every case. The sheet is thus told to close before a claim
  // starts, and a successful claim can open it again for the task's reward.
  const goOn = () => {
    handleClose();
    // Until the store says that the day's first reward is claimed, a press does no more than close
    // the sheet.
    if (day.primaryAction?.status !== CLAIMED) return;
    if (isAllClaimed) openGamesTab(GAMES_TAB_INDEXES.games);
    else if (isDone) void onClaim(task.id);
    else {
      // A link that is not among the known ways yields undefined, and the press then ends with the
      // closing. Otherwise the way is given what is still missing: a target of 5 with a progress
      // of 2 passes on 3.
      const way = lookUp(dailyTaskWays(KYC_PAGE_SOURCE.dlc), task.ctaLink);
      way?.(task.aggregatorValue - progressOf(day));
    }
  };
  // An expiry that cannot be parsed gives NaN, and a comparison with NaN is false, so such a task
  // shows no countdown, just like one that has expired. A countdown that runs out while the player
  // looks closes the sheet.
  const end = Date.parse(task.expiryTime);
  return (
    <View style={styles.task}>
      {isAllClaimed ? null : (
        <View style={styles.offer}>
          <View style={styles.words}>
            <Text weight="bold" style={styles.taskReward}>
              {`${texts.earn}₹${task.amount?.icAmount ?? 0}${rewardTexts.taskReward}`}
            </Text>
            <Text style={styles.taskText}>{taskTitleOf(task)}</Text>
          </View>
          {end > serverNow() ? (
            <View style={styles.time}>
              <Text style={styles.taskText}>{texts.expiresIn}</Text>
              <CountdownDisplay end={end} onEnd={handleClose} style={styles.taskReward} />
            </View>
          ) : null}
        </View>
      )}
      <ButtonPrimary
        title={isAllClaimed ? texts.playMore : isDone ? texts.claimNow : task.ctaText}
        size="xxxlg"
        onPress={goOn}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { alignItems: 'center', gap: SIZES.s_8, padding: SIZES.s_16 },
  header: { alignSelf: 'stretch', flexDirection: 'row', alignItems: 'center' },
  title: { flex: 1, color: COLORS.white, fontSize: SIZES.s_18 },
  prize: { width: SIZES.s_150, height: SIZES.s_150, resizeMode: 'contain' },
  text: { color: COLORS.white, fontSize: SIZES.s_14 },
  earned: { color: COLORS.secondary1, fontSize: SIZES.s_28 },
  divider: {
    alignSelf: 'stretch',
    height: SIZES.s_1,
    backgroundColor: COLORS.whiteAccentWithOpacity32,
  },
  task: {
    alignSelf: 'stretch',
    gap: SIZES.s_12,
    marginTop: SIZES.s_8,
    padding: SIZES.s_12,
    borderRadius: SIZES.s_12,
    backgroundColor: COLORS.blackWithOpacity32,
  },
  offer: { flexDirection: 'row', gap: SIZES.s_12 },
  words: { flex: 1, gap: SIZES.s_4 },
  time: { alignItems: 'flex-end', gap: SIZES.s_4 },
  taskReward: { color: COLORS.white, fontSize: SIZES.s_14 },
  taskText: { color: COLORS.whiteAccentWithOpacity80, fontSize: SIZES.s_12 },
});
