/*
 * Runs the life of a prize: claim, questions, answers, and a final request that pays it or gives
 * it up. Requests go through send, which lets one run at a time, and their results go as events to
 * the prizeAfter reducer, whose state the screens read. A claim that is held back starts the fetch
 * of questions once the player has seen the prize. A right answer leads straight to the disbursal.
 */
import { useEffect, useEffectEvent, useReducer, useRef } from 'react';
import {
  SURPRISE_REWARD_TYPE,
  VARIABLE_REWARD_QUESTION_STATE,
  VARIABLE_REWARD_STATUS,
  VARIABLE_REWARDS_DEFAULT,
} from '@/constants/rewards';
import { Logger } from '@/core/logger';
import { useAppDispatch } from '@/store';
import { noteDecision } from '../surpriseOrder';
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
  refreshLists,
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

  const { allocationId, configId } = reward;
  // Serves both as the claim itself and as the later look at how things stand, for a disbursal
  // too.
  const recall = () => dispatch(claimVariableReward({ allocationId, configId }));

  // Returns the claim, or undefined when it failed or another request was still running. Failure
  // is recorded here, but success is left to the caller, because a claim and a disbursal end in
  // different events.
  const send = async (question: Omit<PrizeQuestion, 'recall'>) => {
    if (isSending.current) return undefined;
    isSending.current = true;
    happen({ type: 'sent', request: question.request });
    const { claim, isRefused } = await askForPrize(kind, { ...question, recall });
    isSending.current = false;
    if (claim) notePayment(kind, claim);
    else happen({ type: 'failed', request: question.request, isRefused });
    return claim;
  };

  const claim = async () => {
    const won = await send({ request: 'claim', ask: recall, check });
    if (!won) return;
    happen({ type: 'claimed', claim: won });
    // A prize still allocated waits for the quiz; in any other state there is nothing left to
    // decide.
    if (won.rewardState !== VARIABLE_REWARD_STATUS.ALLOCATED) noteDecision(allocationId, true);
  };
  const disburse = async (isWanted: boolean) => {
    const decision = { allocationId, configId, claimId: state.claim?.claimId, disburse: isWanted };
    const ask = () => dispatch(disburseVariableReward(decision));
    // Noted before the request goes out and taken back below if no claim comes of it.
    noteDecision(allocationId, true);
    // Somebody who gives a prize up is not told about a request that did not settle.
    const ended = await send({ request: 'disburse', ask, isSilent: !isWanted });
    if (ended) happen({ type: 'disbursed', claim: ended });
    else noteDecision(allocationId, false);
    if (ended && isLost(ended)) reportSurprise(`${kind}QuestionLost`);
    refreshLists[kind]();
  };

  const fetchQuestions = async () => {
    const step = `fetchQuestions: ${loggedNames[kind]} questions`;
    try {
      const reply = await dispatch(
        getVariableRewardsQuestions(VARIABLE_REWARDS_DEFAULT.QUESTION_BANK_SIZE),
      );
      Logger.write(`${step} response`, reply);
      // The reducer turns an empty list into a failure of 'questions', so retry fetches again.
      happen({ type: 'asked', questions: reply.data.questions ?? [] });
    } catch (failure) {
      Logger.write(`${step} error response`, failure);
      happen({ type: 'failed', request: 'questions' });
    }
  };
  // Lets the effect call the latest fetchQuestions while depending on isHeld alone; as a plain
  // dependency the function would be new on each render and fetch again.
  const askQuestions = useEffectEvent(fetchQuestions);
  const isHeld = isRevealed && !!state.claim && !isReleased(state);
  useEffect(() => {
    if (isHeld) void askQuestions();
  }, [isHeld]);

  const submit = () => {
    const { chosen, current, questions } = state;
    if (chosen === undefined) return;
    const about = { questionId: questions[current]?.id };
    // Event names exist for the first three questions: index 0 reports Question1, and index 3
    // reports nothing.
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
    // Repeats the decision that failed: a right answer asks for payment again, anything else gives
    // up again.
    return disburse(state.questionState === VARIABLE_REWARD_QUESTION_STATE.ANSWERED_CORRECTLY);
  };

  // NONE means that no claim has come yet, NO_REWARD that one came without a reward.
  return {
    state,
    rewardType: state.claim
      ? (state.claim.allocatedReward?.rewardType ?? SURPRISE_REWARD_TYPE.NO_REWARD)
      : SURPRISE_REWARD_TYPE.NONE,
    claim,
    retry,
    submit,
    choose: (option: string) => happen({ type: 'chose', option }),
    // Clears the choice and the verdict but not the index, which the wrong answer has already
    // moved to the next question.
    tryAgain: () => happen({ type: 'triedAgain' }),
    giveUp: () => disburse(false),
  };
}
