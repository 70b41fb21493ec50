/*
 * Shows the prompt for a failed or interrupted address verification, filled from
 * verifyAddressDropModalReducer. Empty texts in the record are replaced by the wording for leaving
 * the flow, so a caller passes only what differs. No onClose is handed to PromptSheet, so the
 * player goes on through goOn.
 */
import { StyleSheet, View } from 'react-native';
import { useOpenScreen } from '@/components/useOpenScreen';
import { ROUTES } from '@/constants/routes';
import { useResourceController } from '@/locale';
import { useAppDispatch, useAppSelector } from '@/store';
import { Text } from '@/ui/Text';
import { SIZES } from '@/ui/theme';
import { AddressVerificationSupport } from '../AddressVerificationSupport';
import { setVerifyAddressDropModalVisibility } from '../promptActions';
import { PromptSheet, promptStyles } from './PromptSheet';

const textKeys = {
  heading: 'AddressVerification.VoterId.ExitModal.Header',
  details: 'AddressVerification.VoterId.ExitModal.Dec',
  again: 'Global.Text.ReUpload',
} as const;

/** Tells that the verification of an address has failed or breaks off, and leads back into it. */
export function VerifyAddressDropModal() {
  const texts = useResourceController(textKeys);
  const dispatch = useAppDispatch();
  const openScreen = useOpenScreen();
  const { isVisible, heading, dec, cta, handleCustomActionSuccess, source } = useAppSelector(
    (state) => state.verifyAddressDropModalReducer,
  );
  // A config that is not there counts as false, which gives the plain button and no support block.
  const offersCall = useAppSelector(
    (state) => !!state.appKycConfigReducer.appKycConfig?.enhancedAddressVerificationFlowEnabled,
  );
  // A custom handler replaces the opening of the state selection, but the prompt is hidden in
  // either case, after the handler has been called.
  const goOn = () => {
    if (handleCustomActionSuccess) handleCustomActionSuccess();
    else openScreen(ROUTES.GeoStateSelection);
    void dispatch(setVerifyAddressDropModalVisibility(false));
  };
  // The support block gets `dec` as it stands, so its failureReason is empty when the player sees
  // the default text.
  return (
    <PromptSheet
      isVisible={isVisible}
      title={heading || texts.heading}
      buttonTitle={cta || texts.again}
      isLink={offersCall}
      onPress={goOn}
    >
      <Text style={[promptStyles.text, promptStyles.centred]}>{dec || texts.details}</Text>
      {offersCall ? (
        <View style={styles.call}>
          <AddressVerificationSupport source={source} failureReason={dec} />
        </View>
      ) : null}
    </PromptSheet>
  );
}

const styles = StyleSheet.create({ call: { marginTop: SIZES.s_16 } });
