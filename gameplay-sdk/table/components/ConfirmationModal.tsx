/*
 * Puts a question to the player in a dialog with a header, a body and a row of one to three
 * buttons. The outer component lays out the frame and hands the remaining properties to `Buttons`,
 * which turns the layout number into a list and draws it. While an answer is awaited, the cross
 * disappears and the buttons are disabled. No back handler is given to the container, so closing
 * is left to the cross and the buttons.
 */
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
  /**
   * A string gets the dialog's text style; other content is drawn as it comes and brings its own.
   */
  bodyContent?: ReactNode;
  /** 1: no and yes. 2: a third button besides, when it has a title and an action. 3: only "Ok". */
  actionLayout?: 1 | 2 | 3;
  handleClose: () => void;
  /** Without it the confirming button closes. */
  handleSuccess?: () => void;
  /** The confirming button waits for its answer, and the dialog takes no press meanwhile. */
  isSuccessAwaited?: boolean;
  secondaryActionText?: string;
  handleSuccessSecondary?: () => void;
  /** The same for the third button. */
  isSecondaryAwaited?: boolean;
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
    <ModalHeader
      title={heading}
      handleClose={buttons.handleClose}
      removeCloseOption={buttons.isSuccessAwaited || buttons.isSecondaryAwaited}
    />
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

interface ButtonShown {
  Button: typeof ButtonPrimary;
  title: string;
  onPress: () => void;
  isLoading?: boolean;
}

/**
 * What the frame uses itself is left out; a property added to the dialog reaches the buttons
 * unless it is named here and taken out above.
 */
type ButtonsProps = Omit<ConfirmationModalProps, 'isVisible' | 'heading' | 'bodyContent' | 'note'>;

/**
 * Defaults are worked out from left to right, so `handleClose` has to stand before
 * `handleSuccess`, which falls back on it.
 */
function Buttons({
  actionLayout = 1,
  handleClose,
  handleSuccess = handleClose,
  isSuccessAwaited = false,
  secondaryActionText,
  handleSuccessSecondary,
  isSecondaryAwaited = false,
  primaryButtonTitle = 'YES',
  closeButtonTitle = 'NO',
}: ButtonsProps) {
  // Layout 3 ignores the custom titles and the success handler: with `primaryButtonTitle` 'DROP'
  // it still says "Ok", and pressing it closes.
  const buttons: ButtonShown[] =
    actionLayout === 3
      ? [{ Button: ButtonPrimary, title: 'Ok', onPress: handleClose }]
      : [
          { Button: ButtonDefault, title: closeButtonTitle, onPress: handleClose },
          {
            Button: ButtonPrimary,
            title: primaryButtonTitle,
            onPress: handleSuccess,
            isLoading: isSuccessAwaited,
          },
        ];
  // Both title and action are needed; with just one of them, layout 2 looks like layout 1.
  if (actionLayout === 2 && secondaryActionText && handleSuccessSecondary) {
    buttons.push({
      Button: ButtonPrimary,
      title: secondaryActionText,
      onPress: handleSuccessSecondary,
      isLoading: isSecondaryAwaited,
    });
  }
  // One pending answer disables the whole row, but the loader runs just on the button whose own
  // flag is set.
  const isResting = isSuccessAwaited || isSecondaryAwaited;
  // Titles serve as keys, so the buttons of one dialog need different ones.
  return (
    <View style={styles.buttons}>
      {buttons.map(({ Button, ...button }) => (
        <View key={button.title} style={styles.cell}>
          <Button size="lg" loaderSize="sm" disabled={isResting} {...button} />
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
