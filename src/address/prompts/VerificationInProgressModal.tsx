/*
 * Shows the prompt that a PAN or address document is still being checked, driven by
 * verificationInProgressModalReducer. The action code in that record picks the variant: for PAN
 * the button leads to the KYC screen, for other codes it just closes. Title and message come ready
 * from whoever raised the prompt and have no fallback here.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useOpenScreen } from '@/components/useOpenScreen';
import { KYC_TYPE, VERIFICATION_INPROGRESS_MODAL_ACTION } from '@/constants/kyc';
import { ROUTES } from '@/constants/routes';
import { KYC_STATUS } from '@/constants/serverCodes';
import { tellMixPanel } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { useResourceController } from '@/locale';
import { useAppDispatch, useAppSelector } from '@/store';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import { getKycStatusForMixpanelEvents } from '@/utils/kycStatusHelpers';
import { DocumentTopImage } from '../DocumentTopImage';
import { setVerificationInProgressModalVisibility } from '../promptActions';
import { PromptSheet, promptStyles } from './PromptSheet';

const textKeys = {
  howLong: 'AddressVerification.Modal.GamePlay.VerificationInProgressInfo',
  checkStatus: 'AddressVerification.Modal.CheckStatus',
  close: 'Global.Text.Close',
} as const;

/** Asks for patience while a document is being checked. */
export function VerificationInProgressModal() {
  const texts = useResourceController(textKeys);
  const dispatch = useAppDispatch();
  const openScreen = useOpenScreen();
  const { isVisible, actionCode, title, message } = useAppSelector(
    (state) => state.verificationInProgressModalReducer,
  );
  // Every code other than the PAN one counts as an address, and is reported as VOTER_ID.
  const isAboutPan = actionCode === VERIFICATION_INPROGRESS_MODAL_ACTION.panVerificationInProgress;
  useEffect(() => {
    // Closing a PAN prompt also resets the action code to the address default, which can change
    // isAboutPan. This check keeps that second change from being reported as another showing.
    if (!isVisible) return;
    tellMixPanel(ANALYTIC_EVENTS.MixPanel.DocumentUnderReviewPopUpLoaded, {
      ...getKycStatusForMixpanelEvents(),
      docType: isAboutPan ? KYC_TYPE.PAN : KYC_TYPE.VOTER_ID,
    });
  }, [isVisible, isAboutPan]);

  const close = () => void dispatch(setVerificationInProgressModalVisibility(false));
  const checkStatus = () => {
    // The prompt is drawn over whatever screen is open, so it has to be hidden as well as the KYC
    // screen opened.
    close();
    openScreen(ROUTES.KYC);
  };
  // The close button hides the prompt in both variants, so a player asked about PAN can leave
  // without going to the KYC screen.
  return (
    <PromptSheet
      isVisible={isVisible}
      title={title}
      picture={<DocumentTopImage status={KYC_STATUS.inProcess} />}
      buttonTitle={isAboutPan ? texts.checkStatus : texts.close}
      onPress={isAboutPan ? checkStatus : close}
      onClose={close}
    >
      <View style={styles.band}>
        <Text style={styles.howLong}>{texts.howLong}</Text>
      </View>
      <Text style={[promptStyles.text, promptStyles.centred]}>{message}</Text>
    </PromptSheet>
  );
}

const styles = StyleSheet.create({
  band: {
    marginTop: SIZES.s_12,
    padding: SIZES.s_8,
    borderRadius: SIZES.s_8,
    backgroundColor: COLORS.whiteAccentWithOpacity08,
  },
  howLong: { color: COLORS.white, fontSize: SIZES.s_12, textAlign: 'center' },
});
