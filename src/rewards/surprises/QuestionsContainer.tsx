/*
 * Draws the current quiz question with its answers side by side, or a failure text in their place.
 * The parent owns the index and the choice; a tap sends the key of an answer up, and the new
 * choice comes back down as a prop.
 */
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useResourceController } from '@/locale';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import type { VariableRewardQuestion } from '../variableRewardsRecords';
import { QuestionOption } from './QuestionOption';

const textKeys = {
  header: 'VariableRewards.Text.QuestionsHeader',
  failure: 'VariableRewards.Text.QuestionsError',
} as const;

interface QuestionsContainerProps {
  questions: readonly VariableRewardQuestion[];
  currentQuestionIndex: number;
  /**
   * A key of the answers record, not the text on the tile; it is compared with the same key that
   * onOptionSelect hands out.
   */
  currentOptionSelected?: string;
  onOptionSelect: (option: string) => void;
  error?: unknown;
  /** Moves the whole block up or down. */
  questionsRef?: Animated.Value;
  containerStyle?: StyleProp<ViewStyle>;
}

/** The question on which a prize depends, with the answers to choose from. */
export function QuestionsContainer({
  questions,
  currentQuestionIndex,
  currentOptionSelected,
  onOptionSelect,
  error,
  questionsRef,
  containerStyle,
}: QuestionsContainerProps) {
  const texts = useResourceController(textKeys);
  // Comes before the check for an empty list, because a first fetch that failed leaves the list
  // empty and the failure text would not be seen.
  if (error) {
    return (
      <View style={containerStyle}>
        <Text weight="bold" style={styles.failure}>
          {texts.failure}
        </Text>
      </View>
    );
  }
  if (questions.length === 0) return null;
  // The index may point one past the end: prizeAfter adds 1 on a wrong answer, so with three
  // questions the last miss gives 3. The fallback then leaves the header with no question and no
  // options instead of throwing.
  const { question, answers = {} } = questions[currentQuestionIndex] ?? {};
  // Last in the style array, so its transform replaces one from containerStyle; without
  // questionsRef that one stays.
  const place = questionsRef && { transform: [{ translateY: questionsRef }] };
  return (
    <Animated.View style={[styles.block, containerStyle, place]}>
      <Text weight="bold" style={styles.header}>
        {texts.header}
      </Text>
      {question ? (
        <Text weight="bold" style={styles.question}>
          {question}
        </Text>
      ) : null}
      <View accessibilityRole="radiogroup" style={styles.options}>
        {Object.entries(answers).map(([key, option]) => (
          <QuestionOption
            key={key}
            option={option}
            isSelected={key === currentOptionSelected}
            onSelect={() => onOptionSelect(key)}
            containerStyle={styles.option}
          />
        ))}
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  block: { gap: SIZES.s_8 },
  header: { color: COLORS.whiteAccentWithOpacity60, fontSize: SIZES.s_12 },
  question: { color: COLORS.white, fontSize: SIZES.s_16 },
  failure: { color: COLORS.white, fontSize: SIZES.s_14, textAlign: 'center' },
  options: { flexDirection: 'row', gap: SIZES.s_8 },
  option: { flex: 1 },
});
