/*
 * Shows the KYC prompt whenever the store says it is visible, and reports its showing and its
 * dismissal by the close button. Visibility and source both come from the store, so any part of
 * the app can open the prompt by dispatching the action, and closing is a dispatch too.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { HeaderCloseButton } from '@/components/header/HeaderBar';
import { KYC_VERIFY_SOURCE_HEADER_MAP } from '@/constants/kyc';
import { tellMixPanel } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { lookUp } from '@/foundation/lookUp';
import { formatText, useResourceController } from '@/locale';
import { useAppDispatch, useAppSelector } from '@/store';
import { BottomSheetScrollable } from '@/ui/modals/BottomSheetScrollable';
import { SIZES } from '@/ui/theme';
import { setVerifyKYCModalVisibility } from '../promptActions';
import { KYCVerificationModalContent } from './KYCVerificationModalContent';

const textKeys = {
  header: 'Global.CompleteYourKYC',
  toUnlock: 'KycVerification.Modal.toUnlock',
  message: 'KycVerification.Modal.safeNSecureMessage',
} as const;

const { KYCVerifyPopupShown, KYCVerifPopupShownCloseButtonClicked } = ANALYTIC_EVENTS.MixPanel;

/** Asks for KYC before money is at stake, where the server makes it a must. */
export function KYCVerificationModal() {
  const texts = useResourceController(textKeys);
  const dispatch = useAppDispatch();
  const { isVisible, source } = useAppSelector((state) => state.verifyKYCModalReducer);
  // Reports when the prompt appears, and again if the source changes while it is open; hiding it
  // sends nothing.
  useEffect(() => {
    if (isVisible) tellMixPanel(KYCVerifyPopupShown, { source });
  }, [isVisible, source]);
  // Passing just false also resets the source to an empty string.
  const close = () => void dispatch(setVerifyKYCModalVisibility(false));
  // Used by the close icon alone; the sheet's own handleClose hides the prompt without this event.
  // `source` is the value from this render, so it is still the right one after `close` has reset
  // the store.
  const pressClose = () => {
    close();
    tellMixPanel(KYCVerifPopupShownCloseButtonClicked, { source });
  };
  const closeIcon = () => (
    <View style={styles.close}>
      <HeaderCloseButton size={SIZES.s_28} onPress={pressClose} />
    </View>
  );
  // A source without an entry in the map falls back to 'add cash', which then fills the place in
  // the subheader.
  const unlocked = lookUp(KYC_VERIFY_SOURCE_HEADER_MAP, source) ?? 'add cash';
  return (
    <BottomSheetScrollable isVisible={isVisible} handleClose={close} actions={() => null}>
      <KYCVerificationModalContent
        headerText={texts.header}
        subHeaderText={formatText(texts.toUnlock, unlocked)}
        message={texts.message}
        source={source}
        closeIcon={closeIcon}
      />
    </BottomSheetScrollable>
  );
}

const styles = StyleSheet.create({
  close: { position: 'absolute', top: 0, right: 0, zIndex: 1 },
});
