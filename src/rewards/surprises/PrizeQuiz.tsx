/*
 * Shows one of three views for a held-back prize: a spinner, the questions or the outcome. The
 * state comes from the prize, and a choice goes back through its `choose`. The checks run from
 * waiting to asking to result, so an answered question isn't shown again.
 */
import { type Animated, StyleSheet, View } from 'react-native';
import { VARIABLE_REWARD_QUESTION_STATE } from '@/constants/rewards';
import { useResourceController } from '@/locale';
import { appImages } from '@/ui/images/appImages';
import { Spinner } from '@/ui/Spinner';
import { SIZES } from '@/ui/theme';
import { outcomeOf } from './prizeState';
import { QuestionStatus } from './QuestionStatus';
import { QuestionsContainer } from './QuestionsContainer';
import type { Prize } from './usePrize';

const text = (name: string) => `VariableRewards.Text.QuestionStatus${name}`;

/**
 * Each outcome needs a partner ending in `More`, as the second text is looked up by that name:
 * `lastChance` goes with `lastChanceMore`.
 */
const textKeys = {
  success: text('SuccessMain'),
  successMore: text('SuccessSecondary'),
  expired: text('ExpiredMain'),
  expiredMore: text('ExpiredSecondary'),
  incorrect: text('IncorrectMain'),
  incorrectMore: text('IncorrectSecondary'),
  lastChance: text('FailedMain'),
  lastChanceMore: text('FailedSecondary'),
  error: text('ExpiredMain'),
  errorMore: 'Global.Text.GenericError',
} as const;

interface PrizeQuizProps {
  prize: Prize;
  offset?: Animated.Value;
}

/** The questions about a prize that is held back, then what became of it. */
export function PrizeQuiz({ prize: { state, choose }, offset }: PrizeQuizProps) {
  const texts = useResourceController(textKeys);
  // Without the check for a failure, questions that couldn't be loaded would leave the spinner
  // turning for good.
  const areQuestionsAwaited = state.questions.length === 0 && !state.failed;
  if (state.busyWith === 'disburse' || areQuestionsAwaited) {
    return (
      <View style={styles.spinner}>
        <Spinner />
      </View>
    );
  }
  // Also reached with an empty list after a failure; the container is then told of an error if the
  // questions were what failed.
  if (state.questionState === VARIABLE_REWARD_QUESTION_STATE.NOT_ANSWERED) {
    return (
      <QuestionsContainer
        questions={state.questions}
        currentQuestionIndex={state.current}
        currentOptionSelected={state.chosen}
        onOptionSelect={choose}
        error={state.failed === 'questions'}
        questionsRef={offset}
      />
    );
  }
  const outcome = outcomeOf(state);
  // Some states have no outcome to tell, and then nothing is drawn.
  if (!outcome) return null;
  return (
    <QuestionStatus
      mainText={texts[outcome]}
      secondaryText={texts[`${outcome}More`]}
      imgSrc={outcome === 'success' ? appImages.scratchCardChecked : appImages.scratchCardMissed}
    />
  );
}

const styles = StyleSheet.create({ spinner: { height: SIZES.s_100 } });
