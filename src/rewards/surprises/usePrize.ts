import { useEffect, useEffectEvent, useReducer, useRef } from 'react';
import {
  ScratchRewardTypes,
  SURPRISE_REWARD_TYPE,
  VARIABLE_REWARD_QUESTION_STATE,
  VARIABLE_REWARD_STATUS,
  VARIABLE_REWARDS_DEFAULT,
} from '@/constants/rewards';
import { TOAST_DURATIONS } from '@/constants/timing';
import { tellFailure } from '@/core/api/apiCreator';
import { refusalReason } from '@/core/api/firstError';
import { getUserSummary } from '@/core/api/userApi';
import { Logger } from '@/core/logger';
import { lookUp } from '@/foundation/lookUp';
import ResourceController from '@/locale';
import { store, useAppDispatch } from '@/store';
import { noop } from '@/utils/callbacks';
import { getUserBonus, getUserTickets } from '../rewardsApi';
import {
  claimVariableReward,
  disburseVariableReward,
  getVariableRewardsQuestions,
} from '../variableRewardsApi';
import type { VariableReward, VariableRewardClaim } from '../variableRewardsRecords';
import { chancesLeft, isReleased, isRightAnswer, noPrizeYet, prizeAfter } from './prizeState';
import { reportFailure, reportSurprise } from './surpriseReports';

const { BONUS, EXTRA_CASH, TICKET, NO_REWARD } = SURPRISE_REWARD_TYPE;

const payments = {
  [BONUS]: { refresh: () => store.dispatch(getUserBonus()), name: ScratchRewardTypes.BONUS },
  [EXTRA_CASH]: { refresh: () => store.dispatch(getUserSummary()), name: ScratchRewardTypes.IC },
  [TICKET]: { refresh: () => store.dispatch(getUserTickets()), name: ScratchRewardTypes.TICKET },
} as const;

/** How the log calls the two kinds of surprises. */
const loggedNames = { ScratchCard: 'scratch card', SpinTheWheel: 'spin the wheel' } as const;

interface PrizeOptions {
  /** Under which its events are known. */
  kind: keyof typeof loggedNames;
  reward: VariableReward;
  /** Whether the player has seen what was won: only then are questions asked. */
  isRevealed: boolean;
  /** Throws when the claim cannot be shown. */
  check?: (claim: VariableRewardClaim) => void;
}

export type Prize = ReturnType<typeof usePrize>;

/** Opens a surprise, asks the questions on which its prize may depend, and has it paid or given up. */
export function usePrize({ kind, reward, isRevealed, check = noop }: PrizeOptions) {
  const dispatch = useAppDispatch();
  const [state, happen] = useReducer(prizeAfter, noPrizeYet);
  // Two taps can come before the first of them is drawn.
  const isSending = useRef(false);

  const release = (type: number = NO_REWARD) => {
    const payment = lookUp(payments, type);
    if (!payment) return reportSurprise(`${kind}NoReward`);
    payment.refresh().catch(noop);
    reportSurprise(`${kind}Reward`, { rewardType: payment.name });
  };

  const send = async (
    request: 'claim' | 'disburse',
    ask: () => Promise<{ data: { variableReward?: VariableRewardClaim } }>,
  ) => {
    if (isSending.current) return;
    isSending.current = true;
    happen({ type: 'sent', request });
    const step =
      request === 'claim' ? 'makeClaimRewardCall: claim' : 'makeDisburseRewardCall: disburse';
    try {
      const reply = await ask();
      Logger.write(`${step}${kind} response`, reply);
      const claim = reply.data.variableReward;
      if (!claim) throw new Error('The reply holds no claim');
      if (request === 'claim') check(claim);
      happen({ type: request === 'claim' ? 'claimed' : 'disbursed', claim });
      if (claim.rewardState === VARIABLE_REWARD_STATUS.RELEASED) {
        release(claim.allocatedReward?.rewardType);
      } else if (request === 'disburse' && isLost(claim)) {
        reportSurprise(`${kind}QuestionLost`);
      }
    } catch (failure) {
      Logger.write(`${step}${kind} error response`, failure);
      happen({ type: 'failed', request });
      const message = refusalReason(failure) || ResourceController.get('Global.Text.GenericError');
      tellFailure(failure, message, TOAST_DURATIONS.LONG);
      reportFailure(`${kind}Error`, request === 'claim' ? 'CLAIM' : 'DISBURSE');
    } finally {
      isSending.current = false;
    }
  };

  const { allocationId, configId } = reward;
  const claim = () =>
    send('claim', () => dispatch(claimVariableReward({ allocationId, configId })));
  const disburse = (isWanted: boolean) => {
    const decision = { allocationId, configId, claimId: state.claim?.claimId, disburse: isWanted };
    return send('disburse', () => dispatch(disburseVariableReward(decision)));
  };

  const fetchQuestions = async () => {
    const step = `fetchQuestions: ${loggedNames[kind]} questions`;
    try {
      const reply = await dispatch(
        getVariableRewardsQuestions(VARIABLE_REWARDS_DEFAULT.QUESTION_BANK_SIZE),
      );
      Logger.write(`${step} response`, reply);
      happen({ type: 'asked', questions: reply.data.questions ?? [] });
    } catch (failure) {
      Logger.write(`${step} error response`, failure);
      happen({ type: 'failed', request: 'questions' });
    }
  };
  const askQuestions = useEffectEvent(fetchQuestions);
  const isHeld = isRevealed && !!state.claim && !isReleased(state);
  useEffect(() => {
    if (isHeld) void askQuestions();
  }, [isHeld]);

  const submit = () => {
    const { chosen, current, questions } = state;
    if (chosen === undefined) return;
    const about = { questionId: questions[current]?.id };
    if (current < 3) reportSurprise(`${kind}Question${(current + 1) as 1 | 2 | 3}`, about);
    const isRight = isRightAnswer(state);
    happen({ type: 'answered', isRight });
    if (isRight) {
      void disburse(true);
      reportSurprise(`${kind}QuestionAnsweredCorrectly`, about);
    } else if (chancesLeft(state) <= 1) {
      reportSurprise(`${kind}QuestionAnsweredIncorrectly`, about);
    }
  };

  const retry = () => {
    if (state.failed === 'claim') return claim();
    if (state.failed === 'questions') return fetchQuestions();
    return disburse(state.questionState === VARIABLE_REWARD_QUESTION_STATE.ANSWERED_CORRECTLY);
  };

  return {
    state,
    rewardType: state.claim
      ? (state.claim.allocatedReward?.rewardType ?? NO_REWARD)
      : SURPRISE_REWARD_TYPE.NONE,
    claim,
    retry,
    submit,
    choose: (option: string) => happen({ type: 'chose', option }),
    tryAgain: () => happen({ type: 'triedAgain' }),
    /** Nothing is given up while the server may just be paying it. */
    giveUp: async () => {
      if (state.claim?.claimId && !isSending.current) await disburse(false);
    },
  };
}

const isLost = ({ rewardState }: VariableRewardClaim) =>
  rewardState === VARIABLE_REWARD_STATUS.EXPIRED || rewardState === VARIABLE_REWARD_STATUS.FAILED;
