/*
 * Asks whether a saved card should be deleted, and leaves both the deletion and the closing to its
 * parent. The presence of `card` is what opens the modal, so there is no separate visibility flag
 * to keep in step.
 */
import { StyleSheet, View } from 'react-native';
import { formatText, useResourceController } from '@/locale';
import { ButtonDefault, ButtonPrimary } from '@/ui/Button';
import { ModalBody } from '@/ui/modals/ModalBody';
import { ModalContainer } from '@/ui/modals/ModalContainer';
import { ModalHeader } from '@/ui/modals/ModalHeader';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import type { SavedCard } from '../depositRecords';

const textKeys = {
  title: 'MyProfile.Text.DeleteSavedCard.ModalHeading',
  question: 'MyProfile.Text.DeleteSavedCard.ModalBody',
  yes: 'Global.Text.Yes',
  no: 'Global.Text.No',
} as const;

interface DeleteCardQuestionProps {
  /** Nothing is asked without one. */
  card?: SavedCard;
  /**
   * Pressing yes does not close the question; it stays until the parent clears `card`, which
   * leaves room for another try after a failure.
   */
  onYes: () => void;
  /**
   * Serves the header's close control as well as the "no" button.
   */
  onNo: () => void;
}

export function DeleteCardQuestion({ card, onYes, onNo }: DeleteCardQuestionProps) {
  const texts = useResourceController(textKeys);
  return (
    <ModalContainer isVisible={!!card}>
      <ModalHeader title={texts.title} handleClose={onNo} />
      <ModalBody>
        <Text style={styles.question}>{formatText(texts.question, card?.cardNumber ?? '')}</Text>
        <View style={styles.answers}>
          <ButtonDefault title={texts.no} size="xxlg" fullWidth onPress={onNo} />
          <ButtonPrimary title={texts.yes} size="xxlg" fullWidth onPress={onYes} />
        </View>
      </ModalBody>
    </ModalContainer>
  );
}

const styles = StyleSheet.create({
  question: { color: COLORS.white, fontSize: SIZES.s_14, textAlign: 'center' },
  answers: {
    minWidth: SIZES.s_220,
    flexDirection: 'row',
    gap: SIZES.s_12,
    marginTop: SIZES.s_16,
  },
});
