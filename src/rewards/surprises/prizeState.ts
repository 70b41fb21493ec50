import { VARIABLE_REWARD_QUESTION_STATE, VARIABLE_REWARD_STATUS } from '@/constants/rewards';
import type { VariableRewardClaim, VariableRewardQuestion } from '../variableRewardsRecords';

const { NOT_ANSWERED, ANSWERED_CORRECTLY, ANSWERED_INCORRECTLY } = VARIABLE_REWARD_QUESTION_STATE;
const { NONE, ALLOCATED, EXPIRED, RELEASED, FAILED } = VARIABLE_REWARD_STATUS;

type Request = 'claim' | 'questions' | 'disburse';

/** What the player has won, and the quiz that may stand before it. */
interface PrizeState {
  claim?: VariableRewardClaim;
  /** The answer to the player's decision about a prize that was held back. */
  disbursal?: VariableRewardClaim;
  /** One of `VARIABLE_REWARD_STATUS`. */
  rewardState: number;
  busyWith?: 'claim' | 'disburse';
  /** What can be tried again, unless the server has refused it. */
  failed?: Request;
  isRefused?: boolean;
  questions: readonly VariableRewardQuestion[];
  /** The question on show, which is also how many chances are used up. */
  current: number;
  chosen?: string;
  /** One of `VARIABLE_REWARD_QUESTION_STATE`. */
  questionState: number;
}

export const noPrizeYet: PrizeState = {
  rewardState: NONE,
  questions: [],
  current: 0,
  questionState: NOT_ANSWERED,
};

type PrizeEvent =
  | { type: 'sent'; request: 'claim' | 'disburse' }
  | { type: 'failed'; request: Request; isRefused?: boolean }
  | { type: 'claimed'; claim: VariableRewardClaim }
  | { type: 'disbursed'; claim: VariableRewardClaim }
  | { type: 'asked'; questions: readonly VariableRewardQuestion[] }
  | { type: 'chose'; option: string }
  | { type: 'answered'; isRight: boolean }
  | { type: 'triedAgain' };

export function prizeAfter(state: PrizeState, event: PrizeEvent): PrizeState {
  const settled = { ...state, busyWith: undefined, failed: undefined, isRefused: undefined };
  switch (event.type) {
    case 'sent':
      return { ...state, busyWith: event.request };
    case 'failed':
      return { ...settled, failed: event.request, isRefused: event.isRefused };
    case 'claimed':
      return { ...settled, claim: event.claim, rewardState: event.claim.rewardState };
    case 'disbursed':
      return { ...settled, disbursal: event.claim, rewardState: event.claim.rewardState };
    case 'asked': {
      const { questions } = event;
      const isEmpty = questions.length === 0;
      if (isEmpty) return { ...settled, failed: 'questions' };
      return { ...settled, questions, current: 0, chosen: undefined };
    }
    case 'chose':
      return { ...state, chosen: event.option };
    case 'answered':
      return event.isRight
        ? { ...state, questionState: ANSWERED_CORRECTLY }
        : { ...state, questionState: ANSWERED_INCORRECTLY, current: state.current + 1 };
    case 'triedAgain':
      return { ...state, chosen: undefined, questionState: NOT_ANSWERED };
  }
}

export const isReleased = ({ rewardState }: PrizeState): boolean => rewardState === RELEASED;

export const chancesLeft = ({ questions, current }: PrizeState): number =>
  questions.length - current;

/** Held back, and not won yet: after a right answer it is the server's to pay, heard or unheard. */
export const isAtStake = ({ claim, rewardState, questionState }: PrizeState): boolean =>
  !!claim && rewardState === ALLOCATED && questionState !== ANSWERED_CORRECTLY;

export const isLastChanceGone = (state: PrizeState): boolean =>
  state.questions.length > 0 && chancesLeft(state) === 0;

export const isRightAnswer = ({ questions, current, chosen }: PrizeState): boolean =>
  questions[current]?.correctAnswer === chosen;

type Outcome = 'success' | 'expired' | 'lastChance' | 'incorrect' | 'error';

/** How the quiz stands after an answer; nothing while the server has not said. */
export function outcomeOf(state: PrizeState): Outcome | undefined {
  if (state.failed === 'disburse') return 'error';
  if (state.questionState === ANSWERED_INCORRECTLY) {
    return chancesLeft(state) > 0 ? 'incorrect' : 'lastChance';
  }
  const outcomes: Record<number, Outcome> = {
    [RELEASED]: 'success',
    [EXPIRED]: 'expired',
    [FAILED]: 'lastChance',
  };
  return outcomes[state.rewardState];
}
