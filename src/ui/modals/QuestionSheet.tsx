/*
 * Puts a question with two answers into a BottomSheet and keeps no state of its own. The actions
 * slot returns null, so the two buttons in the content take the place of the sheet's own close
 * button. Pressing an answer runs its onPress and nothing else here, so the caller has to turn
 * isVisible off.
 */
import { StyleSheet, View } from 'react-native';
import { ButtonGeneric, ButtonPrimary } from '../Button';
import { Text } from '../Text';
import { BOTTOM_SHEET_ACTION_BUTTON_GRADIENTS, COLORS, SIZES } from '../theme';
import { BottomSheet } from './BottomSheet';
import { SheetHeading } from './SheetHeading';

interface QuestionSheetProps {
  isVisible: boolean;
  heading: string;
  question: string;
  /** The answer that most players give stands out. */
  likely: { title: string; onPress: () => void };
  /**
   * Comes first in the row, to the left of the likely one. It is spread before the fixed props, so
   * size and colours stay as set here.
   */
  other: { title: string; onPress: () => void };
  /**
   * Serves both the sheet's own gestures and the cross in the heading.
   */
  handleClose: () => void;
}

/** Asks something that has two answers. */
export const QuestionSheet = ({
  isVisible,
  heading,
  question,
  likely,
  other,
  handleClose,
}: QuestionSheetProps) => (
  <BottomSheet
    isVisible={isVisible}
    // To close it is an answer, too, which only the player gives.
    isFilledIn
    handleClose={handleClose}
    actions={() => null}
  >
    <SheetHeading text={heading} onClose={handleClose} />
    <Text style={styles.question}>{question}</Text>
    <View style={styles.answers}>
      <ButtonGeneric
        {...other}
        size="xxxlg"
        fullWidth
        bgGradientColors={BOTTOM_SHEET_ACTION_BUTTON_GRADIENTS.info}
        textStyles={[styles.asWritten, styles.other]}
      />
      <ButtonPrimary {...likely} size="xxxlg" fullWidth textStyle={styles.asWritten} />
    </View>
  </BottomSheet>
);

const styles = StyleSheet.create({
  question: {
    marginVertical: SIZES.s_16,
    color: COLORS.whiteAccentWithOpacity80,
    fontSize: SIZES.s_14,
    lineHeight: SIZES.s_20,
  },
  answers: { flexDirection: 'row', gap: SIZES.s_12 },
  asWritten: { textTransform: 'none' },
  other: { color: COLORS.white },
});
