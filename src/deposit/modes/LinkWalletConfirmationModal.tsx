/*
 * Shows a modal with the wallet's icon, the player's number and two buttons, and leaves every
 * consequence to its parent. Confirm runs the linking callback and then the closing one; Cancel
 * runs the closing one alone. It has no state of its own, so it stays open until the parent turns
 * isVisible off.
 */
import { StyleSheet } from 'react-native';
import { WALLET_MODE } from '@/constants/payments';
import { useResourceController } from '@/locale';
import { ButtonSuccess, ButtonTransparent } from '@/ui/Button';
import { ModalContainer } from '@/ui/modals/ModalContainer';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import { PaymentModeImage } from '../PaymentModeImage';

const textKeys = {
  heading: 'AddCash.Wallet.LinkConfirm.Heading',
  subHeading: 'AddCash.Wallet.LinkConfirm.SubHeading',
} as const;

interface LinkWalletConfirmationModalProps {
  isVisible?: boolean;
  /**
   * Shown as given, with no formatting or check. The caller has to have the number loaded before
   * it opens the modal, since an empty string would leave the question without its subject.
   */
  number: string;
  handleClose: () => void;
  handleConfirmLink: () => void;
}

/** Asks whether the wallet that belongs to the player's number is to be linked. */
export function LinkWalletConfirmationModal({
  isVisible = false,
  number,
  handleClose,
  handleConfirmLink,
}: LinkWalletConfirmationModalProps) {
  const texts = useResourceController(textKeys);
  // Doesn't wait for the linking: the modal closes even if that work is still running. Were
  // handleConfirmLink to throw, handleClose wouldn't run and the modal would stay.
  const confirm = () => {
    handleConfirmLink();
    handleClose();
  };
  return (
    <ModalContainer isVisible={isVisible} containerStyle={styles.frame}>
      <PaymentModeImage
        paymentType="WALLET"
        paymentInstrumentName={WALLET_MODE.PAYTM}
        style={styles.icon}
      />
      <Text style={styles.text}>{texts.heading}</Text>
      <Text weight="bold" style={styles.number}>
        {number}
      </Text>
      <Text style={styles.text}>{texts.subHeading}</Text>
      <ButtonSuccess title="Confirm" size="xxxlg" onPress={confirm} />
      <ButtonTransparent
        title="Cancel"
        color="rgba(34,43,69,0.60)"
        size="lg"
        fullWidth
        onPress={handleClose}
      />
    </ModalContainer>
  );
}

const styles = StyleSheet.create({
  frame: {
    alignItems: 'center',
    gap: SIZES.s_12,
    padding: SIZES.s_24,
    backgroundColor: COLORS.white,
  },
  icon: { width: SIZES.s_48, height: SIZES.s_48 },
  text: { color: COLORS.support3, fontSize: SIZES.s_14, textAlign: 'center' },
  number: { color: COLORS.support3, fontSize: SIZES.s_20 },
});
