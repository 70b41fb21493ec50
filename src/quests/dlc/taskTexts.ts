/*
 * Puts the tasks of the programme into words and numbers. The action type picks the text, and the
 * aggregator type decides whether a game task is measured in rupees or in games played. An unknown
 * type yields empty strings rather than an error.
 */
import { DLC_ACTION_TYPE, DLC_AGGREGATOR_TYPE, DLC_TASK_DETAILS } from '@/constants/quests';
import { lookUp } from '@/foundation/lookUp';
import ResourceController, { fillTokens } from '@/locale';
import type { DlcDay } from '../dailyLoginCashRecords';

type Task = NonNullable<DlcDay['secondaryAction']>;

const { ADDCASH, GAMEPLAY, KYC, REFERRAL, VERIFYEMAIL } = DLC_ACTION_TYPE;
const { CUMMULATIVE } = DLC_AGGREGATOR_TYPE;

/**
 * The known kinds of task; a type not listed here has no title.
 */
const titleKeys = {
  [ADDCASH]: 'DLC.Text.AddCashMoreThan',
  [REFERRAL]: 'DLC.text.ReferFriends',
  [GAMEPLAY]: 'DLC.text.PlayCashGames',
  [KYC]: 'DLC.text.CompleteKyc',
  [VERIFYEMAIL]: 'DLC.text.VerifyEmail',
} as const;

const isSumOfGames = (actionType: number, aggregatorType: number): boolean =>
  actionType === GAMEPLAY && aggregatorType === CUMMULATIVE;

/** What is to be done; nothing for a task that the app doesn't know. */
export function taskTitleOf({ actionType, aggregatorType, aggregatorValue }: Task): string {
  // Must be asked first, since titleKeys has an entry for game tasks too and would promise a
  // number of games for what is a sum.
  const key = isSumOfGames(actionType, aggregatorType)
    ? 'DLC.text.GameplayOf'
    : lookUp(titleKeys, actionType);
  return key ? fillTokens(ResourceController.get(key), { value: aggregatorValue }) : '';
}

/** How much of a task is done. */
export function progressOf({ isActive, secondaryAction: task }: DlcDay): number {
  if (!task || !isActive) return 0;
  const { aggregatorType, aggregatorField, aggregatorValue, data, count } = task;
  // The server names the field of `data` that holds the sum; if it is not there, the count is
  // used.
  const sum = aggregatorType === CUMMULATIVE ? lookUp(data ?? {}, aggregatorField) : undefined;
  // The sum stops at the target, 750 of 500 giving 500; the count is passed on uncapped.
  return sum === undefined ? count || 0 : Math.min(sum, aggregatorValue);
}

/** "₹250/₹500 deposited", "3/5 games played"; nothing for what is done at once. */
export function getProgressText(
  progress: string,
  target: number,
  actionType: number,
  aggregatorType: number,
): string {
  // Has to precede the plain game line, which would match as well.
  if (isSumOfGames(actionType, aggregatorType)) {
    return `₹${progress}/₹${target} ${ResourceController.get('DLC.text.WorthOfGames')}`;
  }
  if (actionType === GAMEPLAY) return `${progress}/${target} ${DLC_TASK_DETAILS[GAMEPLAY]}`;
  if (actionType === ADDCASH) return `₹${progress}/₹${target} ${DLC_TASK_DETAILS[ADDCASH]}`;
  return '';
}
