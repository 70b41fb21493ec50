import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ButtonDefault, ButtonPrimary } from '../../foundation/components/Button';
import { Text } from '../../foundation/components/Text';
import { GAME_PLAY_DIMENSIONS } from '../../foundation/constants/layout';
import { SIZES } from '../../foundation/constants/style';
import { ModalBody } from './ModalBody';
import { ModalContainer } from './ModalContainer';
import { ModalHeader } from './ModalHeader';

interface ConfirmationModalProps {
  /** The owner shows and hides the dialog; no button does so by itself. */
  isVisible?: boolean;
  heading?: string;
  bodyContent?: ReactNode;
  /** 1: no and yes. 2: a third button besides, when it has a title and an action. 3: only "Ok". */
  actionLayout?: 1 | 2 | 3;
  handleClose: () => void;
  /** Without it the confirming button closes. */
  handleSuccess?: () => void;
  secondaryActionText?: string;
  handleSuccessSecondary?: () => void;
  primaryButtonTitle?: string;
  closeButtonTitle?: string;
  note?: string;
}

export const ConfirmationModal = ({
  isVisible = false,
  heading,
  bodyContent,
  note,
  ...buttons
}: ConfirmationModalProps) => (
  <ModalContainer isVisible={isVisible}>
    <ModalHeader title={heading} handleClose={buttons.handleClose} />
    <ModalBody>
      <View style={styles.content}>
        {typeof bodyContent === 'string' ? (
          <Text style={styles.text}>{bodyContent}</Text>
        ) : (
          bodyContent
        )}
      </View>
      <Buttons {...buttons} />
      {note && (
        <Text weight="semi-bold" style={[styles.text, styles.note]}>
          Note: {note}
        </Text>
      )}
    </ModalBody>
  </ModalContainer>
);

type ButtonsProps = Omit<ConfirmationModalProps, 'isVisible' | 'heading' | 'bodyContent' | 'note'>;

function Buttons({
  actionLayout = 1,
  handleClose,
  handleSuccess = handleClose,
  secondaryActionText,
  handleSuccessSecondary,
  primaryButtonTitle = 'YES',
  closeButtonTitle = 'NO',
}: ButtonsProps) {
  const buttons: [Button: typeof ButtonPrimary, title: string, onPress: () => void][] =
    actionLayout === 3
      ? [[ButtonPrimary, 'Ok', handleClose]]
      : [
          [ButtonDefault, closeButtonTitle, handleClose],
          [ButtonPrimary, primaryButtonTitle, handleSuccess],
        ];
  if (actionLayout === 2 && secondaryActionText && handleSuccessSecondary) {
    buttons.push([ButtonPrimary, secondaryActionText, handleSuccessSecondary]);
  }
  return (
    <View style={styles.buttons}>
      {buttons.map(([Button, title, onPress]) => (
        <View key={title} style={styles.cell}>
          <Button size="lg" title={title} onPress={onPress} />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  content: { maxWidth: 0.5 * GAME_PLAY_DIMENSIONS.width },
  text: { color: '#fff', opacity: 0.8, fontSize: SIZES.s_14, textAlign: 'center' },
  buttons: {
    flexDirection: 'row',
    justifyContent: 'center',
    gap: SIZES.s_16,
    marginTop: SIZES.s_16,
  },
  cell: { flexGrow: 1, minWidth: SIZES.s_80 },
  note: { fontSize: SIZES.s_12, marginTop: SIZES.s_32 },
});
