/*
 * Checks the rules of the programme and the texts of its tasks on made-up days. dayAt places a day
 * relative to now and gives it a state for the login and one for the task, and programmeOf wraps
 * such days into a quest. The cases then compare which panels show, what the ribbon says, how the
 * sums add up and how a task reads. No clock is mocked, so the offsets keep well away from the
 * moments where a day begins or ends.
 */
import type { DlcDay, DlcQuest } from '../dailyLoginCashRecords';
import { activeDayOf, isFinished, ribbonOf, sectionsOf, sumUp } from './programme';
import { getProgressText, progressOf, taskTitleOf } from './taskTexts';

const dayMs = 86_400_000;
/**
 * Negative numbers give a time in the past.
 */
const daysAhead = (days: number) => new Date(Date.now() + days * dayMs).toISOString();

/**
 * Bare numbers rather than DLC_TASK_STATUS, so the cases do not simply follow a change to the
 * constants.
 */
const [upcoming, active, done, claimed, missed] = [1, 2, 3, 4, 5] as const;

type Task = NonNullable<DlcDay['secondaryAction']>;

/** A day that begins so many days from now, with the states of its login and its task. */
const dayAt = (opensIn: number, login: number, task: number, changes: Partial<Task> = {}) =>
  ({
    isActive: opensIn <= 0 && opensIn > -1,
    primaryAction: {
      status: login,
      amount: { bonusAmount: 20 },
      activationTime: daysAhead(opensIn),
    },
    secondaryAction: {
      status: task,
      amount: { icAmount: 50 },
      actionType: 3,
      aggregatorType: 1,
      aggregatorValue: 3,
      count: 2,
      expiryTime: task === upcoming ? '' : daysAhead(opensIn + 1),
      ...changes,
    },
  }) as DlcDay;

/**
 * Overall status 2 is not the completed one, so a programme finishes here only because its last
 * day has run out.
 */
const programmeOf = (...actionRewardsData: DlcDay[]) =>
  ({ overallStatus: 2, actionRewardsData }) as DlcQuest;

/**
 * Begins exactly one day after the "today" of the cases, which began 0.1 days ago.
 */
const later = dayAt(0.9, upcoming, upcoming);

// A task still upcoming has an empty expiryTime, which by itself keeps the task panel away in the
// first case.
it.each<[string, DlcDay, string[]]>([
  ['today, before the claim', dayAt(-0.1, active, upcoming), ['claim']],
  ['today, with the task left', dayAt(-0.1, claimed, active), ['task']],
  ['today, with the task done', dayAt(-0.1, claimed, done), ['task']],
  ['today, with all claimed', dayAt(-0.1, claimed, claimed), ['summary']],
  ['yesterday', dayAt(-1.1, missed, missed), ['summary']],
  ['tomorrow', later, ['upcoming']],
])('the panel of %s', (_when, day, expected) => {
  // The order of the names counts as well: it is the order of the keys that sectionsOf returns.
  const sections = Object.entries(sectionsOf(day)).filter(([, isShown]) => isShown);
  expect(sections.map(([name]) => name)).toEqual(expected);
});

// The ₹70 is the next day's 20 and 50. The 90 is 20 from a day with a missed task plus 70 from a
// full one, out of 140; in the last case all 140 are claimed.
it.each<[string, DlcQuest, string, string]>([
  ['a reward waits', programmeOf(dayAt(-0.1, active, upcoming), later), 'YourRewardReady', ''],
  ['a task is left', programmeOf(dayAt(-0.1, claimed, active), later), 'EarnExtraRewards', ''],
  [
    'all is done for today',
    programmeOf(dayAt(-0.1, claimed, claimed), later),
    'ComebackTomorrowAndEarn',
    ' ₹70',
  ],
  [
    'all days are over',
    programmeOf(dayAt(-3, claimed, missed), dayAt(-2, claimed, claimed)),
    'YourTotalEarned',
    '90',
  ],
  [
    'every reward was claimed',
    programmeOf(dayAt(-3, claimed, claimed), dayAt(-2, claimed, claimed)),
    'CongratsEarnedAllRewards',
    '',
  ],
])('the ribbon when %s', (_when, programme, key, ending) => {
  const ribbon = ribbonOf(programme, activeDayOf(programme.actionRewardsData));
  // Compares just the last part of the key, as the keys differ in how they spell the middle one.
  expect(ribbon.text.split('.').at(-1)).toBe(key);
  expect(ribbon.ending ?? '').toBe(ending);
});

test('sums count what was claimed', () => {
  const days = [dayAt(-2, claimed, claimed), dayAt(-1, claimed, missed), later];
  // Three days of 20 and 50 can bring 210. Two claimed logins make 40 and one claimed task 50,
  // together 90.
  expect(sumUp(days)).toEqual({ total: 210, bonus: 40, cash: 50, earned: 90 });
  expect(isFinished(programmeOf(...days))).toBe(false);
  // None of the three is active: the second began a full day ago and the third is still to come.
  // The last index stands in.
  expect(activeDayOf(days)).toBe(2);
});

// The cumulative task has 750 on record but shows no more than its target of 500. The unknown
// action type 9 gets neither title nor line, while its progress is still the plain count.
it.each<[Partial<Task>, string, number, string]>([
  [{}, 'Play 3 Cash Games', 2, '2/3 games played'],
  [
    { aggregatorType: 2, aggregatorField: 'amount', aggregatorValue: 500, data: { amount: 750 } },
    'Game Play of ₹500',
    500,
    '₹500/₹500 worth of games',
  ],
  [{ actionType: 2 }, 'Complete Your KYC', 2, ''],
  [{ actionType: 9 }, '', 2, ''],
])('a task %j reads %j', (changes, title, progress, line) => {
  const day = dayAt(-0.1, claimed, active, changes);
  const task = day.secondaryAction as Task;
  expect(taskTitleOf(task)).toBe(title);
  expect(progressOf(day)).toBe(progress);
  const { aggregatorValue, actionType, aggregatorType } = task;
  expect(getProgressText(`${progress}`, aggregatorValue, actionType, aggregatorType)).toBe(line);
});
