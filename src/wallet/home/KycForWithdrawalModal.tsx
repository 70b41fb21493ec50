/*
 * Shows a bottom sheet for as long as there is an obstacle to a withdrawal, with texts chosen by
 * its kind. One button closes the sheet and, if KYC is missing, also leads to the KYC screen. The
 * sheet has no state of its own: the owner of the obstacle has to clear it in handleClose.
 */
import { StyleSheet, View } from 'react-native';
import { useOpenScreen } from '@/components/useOpenScreen';
import { KYC_PAGE_SOURCE } from '@/constants/kyc';
import { ROUTES } from '@/constants/routes';
import { useResourceController } from '@/locale';
import { ButtonPrimary } from '@/ui/Button';
import { BottomSheetScrollable } from '@/ui/modals/BottomSheetScrollable';
import { SheetHeading } from '@/ui/modals/SheetHeading';
import { SIZES } from '@/ui/theme';
import { SheetText } from './SheetTexts';
import type { Obstacle } from './useWalletActions';

/**
 * The keys of this object are the possible obstacles. A new kind of obstacle needs an entry here,
 * or the lookup below finds no texts for it.
 */
const textKeys = {
  blocked: {
    title: 'KycForWithdrawal.Modal.Header.WithdrawalBlocked',
    text: 'KycForWithdrawal.Modal.Details.WithdrawalBlocked',
    button: 'Global.Text.Okay',
  },
  kycMissing: {
    title: 'KycForWithdrawal.Modal.Header.CompleteKyc',
    text: 'KycForWithdrawal.Modal.Details.CompleteKyc',
    button: 'KycForWithdrawal.Modal.CTA.VerifyKycNow',
  },
} as const;

interface KycForWithdrawalModalProps {
  obstacle?: Obstacle;
  handleClose: () => void;
}

/** Tells why a withdrawal cannot begin, and leads to what can be done about it. */
export function KycForWithdrawalModal({ obstacle, handleClose }: KycForWithdrawalModalProps) {
  // Hooks must run on every render, so the hidden sheet needs some set of texts too; the fallback
  // provides it and is not a sign that KYC is missing.
  const texts = useResourceController(textKeys[obstacle ?? 'kycMissing']);
  const openScreen = useOpenScreen();
  // Closing first means the sheet is not left waiting over the wallet when the player returns. The
  // check still works afterwards, because obstacle here is the value from the render in which the
  // button was made.
  const press = () => {
    handleClose();
    if (obstacle === 'kycMissing') openScreen(ROUTES.KYC, { source: KYC_PAGE_SOURCE.withdrawal });
  };
  return (
    <BottomSheetScrollable
      isVisible={obstacle !== undefined}
      handleClose={handleClose}
      scrollViewContainerStyle={styles.content}
      actions={() => (
        <View style={styles.action}>
          <ButtonPrimary title={texts.button} size="xxxlg" fullWidth onPress={press} />
        </View>
      )}
    >
      <SheetHeading text={texts.title} onClose={handleClose} />
      <SheetText text={texts.text} />
    </BottomSheetScrollable>
  );
}

const styles = StyleSheet.create({
  content: { marginBottom: SIZES.s_80 },
  action: { alignSelf: 'stretch', flexDirection: 'row', marginBottom: SIZES.s_16 },
});
