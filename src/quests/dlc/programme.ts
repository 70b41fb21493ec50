/*
 * Holds the rules that turn the server's record of a programme into what the player sees. Small
 * tests on status and time feed the two larger answers: sectionsOf tells which panels a day shows,
 * and ribbonOf picks the one line that the card calls out. Sums go through addRupees, and times
 * are compared with the server's clock where a programme ends. Nothing here keeps state or changes
 * its input, so the functions can be called in any order.
 */
import { addRupees } from '@money';
import { DLC_SUB_TASK_STATUS, DLC_TASK_STATUS } from '@/constants/quests';
import { serverNow } from '@/foundation/serverClock';
import { isDateAfter } from '@/utils/time';
import type { DlcDay, DlcQuest, RewardAmount } from '../dailyLoginCashRecords';

const { ACTIVATED, COMPLETED, CLAIMED } = DLC_TASK_STATUS;

/**
 * Something is left to do or to collect. A missing status is not open, so a day without a task is
 * done once its login reward is claimed.
 */
const isTaskOpen = (status?: number): boolean => status === ACTIVATED || status === COMPLETED;

/** What the server counts as today has begun, and so has a day without a time. */
export const hasBegun = ({ isActive, primaryAction }: DlcDay): boolean =>
  isActive || !isDateAfter(primaryAction?.activationTime);

/** The reward with this id, for coming or for a task. */
export const findAction = (days: readonly DlcDay[] = [], id: string | number) =>
  days
    .flatMap(({ primaryAction, secondaryAction }) => [primaryAction, secondaryAction])
    .find((action) => action?.id === id);

/**
 * Two fields have to agree: taskStatus tells about the work, status about the reward.
 */
export const isToBeClaimed = (task: DlcDay['secondaryAction']): boolean =>
  task?.taskStatus === DLC_SUB_TASK_STATUS.COMPLETED && task.status !== CLAIMED;

/**
 * Adds one field over both rewards of the given days; a missing reward or amount counts as 0.
 */
const sumOf = (days: readonly DlcDay[], field: keyof RewardAmount): number =>
  addRupees(
    ...days.flatMap(({ primaryAction, secondaryAction }) => [
      primaryAction?.amount?.[field] ?? 0,
      secondaryAction?.amount?.[field] ?? 0,
    ]),
  );

/** In rupees: all that the days can bring, and what they have brought. */
export function sumUp(days: readonly DlcDay[]) {
  // Cash is filtered separately below, as a player may claim the login reward of a day and miss
  // its task.
  const bonus = sumOf(
    days.filter(({ primaryAction }) => primaryAction?.status === CLAIMED),
    'bonusAmount',
  );
  const cash = sumOf(
    days.filter(({ secondaryAction }) => secondaryAction?.status === CLAIMED),
    'icAmount',
  );
  // Takes the days unfiltered, so it also holds what was missed or is still to come.
  const total = addRupees(sumOf(days, 'bonusAmount'), sumOf(days, 'icAmount'));
  return { total, bonus, cash, earned: addRupees(bonus, cash) };
}

export function isCompleted({ overallStatus, actionRewardsData }: DlcQuest): boolean {
  // The last day's task speaks for the whole programme; earlier days are not looked at.
  const lastTask = actionRewardsData.at(-1)?.secondaryAction;
  return overallStatus === COMPLETED && lastTask?.status === CLAIMED;
}

/** Also once the last day has passed, whatever was missed. */
export function isFinished(programme: DlcQuest): boolean {
  const end = programme.actionRewardsData.at(-1)?.secondaryAction?.expiryTime;
  // An unreadable date parses to NaN, which is never less than the present, so it does not end the
  // programme.
  return isCompleted(programme) || (!!end && Date.parse(end) < serverNow());
}

export function activeDayOf(days: readonly DlcDay[]): number {
  const active = days.findIndex(({ isActive }) => isActive);
  // Without an active day the last one stands in. An empty list gives 0, which points at no day,
  // so callers still have to check what they find there.
  return active >= 0 ? active : Math.max(0, days.length - 1);
}

/** What the panel of a day shows, from top to bottom. */
export function sectionsOf(day: DlcDay) {
  const { isActive, primaryAction, secondaryAction: task } = day;
  const opensAt = primaryAction?.activationTime;
  const hasOpened = hasBegun(day);
  // A missed task also leaves the day done; only one that is activated or completed holds it open.
  const isDone = primaryAction?.status === CLAIMED && !isTaskOpen(task?.status);
  // Completed work can still be claimed after the expiry time, whereas unfinished work needs that
  // time to lie ahead. Without an expiry time there is no task to show.
  const isTaskLeft =
    !!task?.expiryTime &&
    task.status !== CLAIMED &&
    (isToBeClaimed(task) || isDateAfter(task.expiryTime));
  // The flags are worked out independently, so more than one panel can show for a day.
  return {
    summary: (!isActive && !!opensAt && hasOpened) || isDone,
    task: isTaskLeft && !!task.actionType && !!task.aggregatorValue,
    claim: isRewardReady(day),
    upcoming: !opensAt || !hasOpened,
  };
}

/**
 * Holds for the login reward only while the task has not been opened or claimed.
 */
function isRewardReady(day: DlcDay): boolean {
  const task = day.secondaryAction?.status;
  return (
    day.primaryAction?.status === ACTIVATED &&
    !isTaskOpen(task) &&
    task !== CLAIMED &&
    hasBegun(day)
  );
}

interface RibbonText {
  /** A locale key. */
  text: string;
  values?: readonly number[];
  ending?: string;
}

/** What the card calls to its player, who looks at one of the days. */
export function ribbonOf(programme: DlcQuest, index: number): RibbonText {
  const days = programme.actionRewardsData;
  const { total, earned } = sumUp(days);
  // Comes before any look at the chosen day, so a finished programme says the same on all its
  // days.
  if (isFinished(programme)) {
    const hasAll = earned === total;
    return hasAll
      ? { text: 'DLC.Text.CongratsEarnedAllRewards' }
      : { text: 'DLC.text.YourTotalEarned', ending: `${earned}` };
  }
  const loginToWin = { text: 'DLC.text.LoginToWin', values: [total] };
  const day = days[index];
  // Covers an empty programme and an index beyond its end.
  if (!day) return loginToWin;
  const isDone = day.primaryAction?.status === CLAIMED && !isTaskOpen(day.secondaryAction?.status);
  if (isDone && day.isActive && hasBegun(day)) {
    const next = days[index + 1];
    const rupees = addRupees(
      next?.primaryAction?.amount?.bonusAmount ?? 0,
      next?.secondaryAction?.amount?.icAmount ?? 0,
    );
    return { text: 'DLC.Text.ComebackTomorrowAndEarn', ending: ` ₹${rupees}` };
  }
  // A done day gets here only if it is not the active one. It shares the general call with days
  // that have not begun.
  if (isDone || (!day.isActive && !hasBegun(day))) return loginToWin;
  // Asked before the login reward, so the task wins if both are open.
  if (sectionsOf(day).task) return { text: 'DLC.text.EarnExtraRewards' };
  return isRewardReady(day)
    ? { text: 'DLC.Text.YourRewardReady', values: [index + 1] }
    : loginToWin;
}
