import { useEffect, useEffectEvent, useReducer, useRef } from 'react';
import {
  SURPRISE_REWARD_TYPE,
  VARIABLE_REWARD_QUESTION_STATE,
  VARIABLE_REWARDS_DEFAULT,
} from '@/constants/rewards';
import { Logger } from '@/core/logger';
import { useAppDispatch } from '@/store';
import {
  claimVariableReward,
  disburseVariableReward,
  getVariableRewardsQuestions,
} from '../variableRewardsApi';
import type { VariableReward } from '../variableRewardsRecords';
import {
  askForPrize,
  isLost,
  notePayment,
  type PrizeQuestion,
  type SurpriseKind,
} from './askForPrize';
import { chancesLeft, isReleased, isRightAnswer, noPrizeYet, prizeAfter } from './prizeState';
import { reportSurprise } from './surpriseReports';

/** How the log calls the two kinds of surprises. */
const loggedNames = { ScratchCard: 'scratch card', SpinTheWheel: 'spin the wheel' } as const;

interface PrizeOptions extends Pick<PrizeQuestion, 'check'> {
  kind: SurpriseKind;
  reward: VariableReward;
  /** Whether the player has seen what was won: only then are questions asked. */
  isRevealed: boolean;
}

export type Prize = ReturnType<typeof usePrize>;

/** Opens a surprise, asks the questions on which its prize may depend, and has it paid or given up. */
export function usePrize({ kind, reward, isRevealed, check }: PrizeOptions) {
  const dispatch = useAppDispatch();
  const [state, happen] = useReducer(prizeAfter, noPrizeYet);
  // Two taps can come before the first of them is drawn.
  const isSending = useRef(false);

  const send = async (question: PrizeQuestion) => {
    if (isSending.current) return undefined;
    isSending.current = true;
    happen({ type: 'sent', request: question.request });
    const claim = await askForPrize(kind, question);
    isSending.current = false;
    if (claim) notePayment(kind, claim);
    else happen({ type: 'failed', request: question.request });
    return claim;
  };

  const { allocationId, configId } = reward;
  const claim = async () => {
    const ask = () => dispatch(claimVariableReward({ allocationId, configId }));
    const won = await send({ request: 'claim', ask, check });
    if (won) happen({ type: 'claimed', claim: won });
  };
  const disburse = async (isWanted: boolean) => {
    const decision = { allocationId, configId, claimId: state.claim?.claimId, disburse: isWanted };
    const ask = () => dispatch(disburseVariableReward(decision));
    const ended = await send({ request: 'disburse', ask });
    if (!ended) return;
    happen({ type: 'disbursed', claim: ended });
    if (isLost(ended)) reportSurprise(`${kind}QuestionLost`);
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
      ? (state.claim.allocatedReward?.rewardType ?? SURPRISE_REWARD_TYPE.NO_REWARD)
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
