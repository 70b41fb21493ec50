/*
 * Shows one modal with two faces: a thank-you with a single button, or a question with Yes and No.
 * It holds no state. The `dialog` prop decides both whether the modal is visible and which face it
 * has, and the answers go back to the owner through the two callbacks.
 */
import { StyleSheet, View } from 'react-native';
import { useResourceController } from '@/locale';
import { ButtonDefault, ButtonPrimary } from '@/ui/Button';
import { ModalBody } from '@/ui/modals/ModalBody';
import { ModalContainer } from '@/ui/modals/ModalContainer';
import { ModalHeader } from '@/ui/modals/ModalHeader';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';

const textKeys = {
  thanksTitle: 'Global.Text.ThankYou',
  thanks: 'Preferences.Text.CalendarPreferenceGiven',
  questionTitle: 'Global.Text.Note',
  question: 'Preferences.Text.CalendarPreferenceDeny',
  okay: 'Global.Text.Okay',
  yes: 'Global.Text.Yes',
  no: 'Global.Text.No',
} as const;

interface CalendarDialogProps {
  /** Thanks for switching the reminders on, or asks whether to switch them off. */
  dialog?: 'thanks' | 'question';
  /**
   * Called by the header's close handle, by Okay and by No alike, so closing the question has the
   * same effect as answering No.
   */
  onClose: () => void;
  /**
   * Called by Yes alone. `onClose` is not called after it, so the owner has to clear `dialog` for
   * the modal to go away.
   */
  onSwitchOff: () => void;
}

export function CalendarDialog({ dialog, onClose, onSwitchOff }: CalendarDialogProps) {
  const texts = useResourceController(textKeys);
  const isQuestion = dialog === 'question';
  return (
    <ModalContainer isVisible={!!dialog}>
      <ModalHeader
        title={isQuestion ? texts.questionTitle : texts.thanksTitle}
        handleClose={onClose}
      />
      <ModalBody>
        <Text style={styles.message}>{isQuestion ? texts.question : texts.thanks}</Text>
        {isQuestion ? (
          <View style={styles.answers}>
            <ButtonPrimary title={texts.yes} size="xxlg" fullWidth onPress={onSwitchOff} />
            <ButtonDefault title={texts.no} size="xxlg" fullWidth onPress={onClose} />
          </View>
        ) : (
          <ButtonPrimary title={texts.okay} size="xxlg" onPress={onClose} />
        )}
      </ModalBody>
    </ModalContainer>
  );
}

const styles = StyleSheet.create({
  message: {
    marginBottom: SIZES.s_16,
    color: COLORS.white,
    fontSize: SIZES.s_14,
    lineHeight: SIZES.s_20,
    textAlign: 'center',
  },
  answers: { flexDirection: 'row', gap: SIZES.s_12 },
});
