/*
 * A dialog that takes no props: its visibility, wording and destination come from one slice of the
 * store, so a dispatch is enough to show it. Both ways out, the header's close and the button, set
 * the visibility to false, and the button then opens the KYC screen.
 */
import { StyleSheet } from 'react-native';
import { useOpenScreen } from '@/components/useOpenScreen';
import { ROUTES } from '@/constants/routes';
import { useResourceController } from '@/locale';
import { useAppDispatch, useAppSelector } from '@/store';
import { ButtonPrimary } from '@/ui/Button';
import { ModalBody } from '@/ui/modals/ModalBody';
import { ModalContainer } from '@/ui/modals/ModalContainer';
import { ModalHeader } from '@/ui/modals/ModalHeader';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import { setVerifyKYCModalVisibility } from '../promptActions';

const textKeys = { title: 'Global.CompleteYourKYC', cta: 'Global.CompleteKYCNow' } as const;

/** Tells that something needs KYC, and leads there. */
export function VerifyKYCModal() {
  const texts = useResourceController(textKeys);
  const dispatch = useAppDispatch();
  const openScreen = useOpenScreen();
  // An empty `title` or `cta` gives way to the localized text, while `message` has no fallback.
  const { isVisible, message, source, title, cta, kycTab } = useAppSelector(
    (state) => state.verifyKYCModalReducer,
  );
  const close = () => void dispatch(setVerifyKYCModalVisibility(false));
  // `kycTab` and `source` are the values of this render, so closing first cannot take them away.
  // Without a tab the key is left out altogether.
  const completeKyc = () => {
    close();
    openScreen(ROUTES.KYC, kycTab ? { tab: kycTab, source } : { source });
  };
  return (
    <ModalContainer isVisible={isVisible}>
      <ModalHeader title={title || texts.title} handleClose={close} />
      <ModalBody customStyle={styles.body}>
        <Text style={styles.message}>{message}</Text>
        <ButtonPrimary title={cta || texts.cta} size="xxlg" onPress={completeKyc} />
      </ModalBody>
    </ModalContainer>
  );
}

const styles = StyleSheet.create({
  body: { gap: SIZES.s_16 },
  message: {
    color: COLORS.whiteAccentWithOpacity80,
    fontSize: SIZES.s_14,
    lineHeight: SIZES.s_20,
    textAlign: 'center',
  },
});
