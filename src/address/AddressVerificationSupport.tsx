/*
 * Offers the player a call to support and hands over the state of the address verification with
 * it. The details come from the verification's record in the store and from the props. They go two
 * ways: as form fields to the call component, and as an analytics event when its button is
 * pressed.
 */
import { StyleSheet } from 'react-native';
import {
  CALL_ME_COMPONENT_THEME,
  HELP_CENTER_ISSUE_TYPES,
  HELP_CENTER_SOURCE,
} from '@/constants/helpCenter';
import { ADDRESS_VERIFICATION_SCREEN_SOURCE } from '@/constants/kyc';
import { KYC_STATUS } from '@/constants/serverCodes';
import { tellMixPanel } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { CallMeComponent } from '@/help/CallMeComponent';
import { useResourceController } from '@/locale';
import { useAppSelector } from '@/store';
import { getKycReducerFromState } from '@/store/selectors';
import { SIZES } from '@/ui/theme';
import { getKycStatusForMixpanelEvents } from '@/utils/kycStatusHelpers';

const textKeys = {
  needHelp: 'HelpCenter.Call.Text.AddressVerification.NeedHelp',
  callUsNow: 'HelpCenter.Call.Text.CallUsNow',
} as const;

/**
 * Stands in for empty strings as well as missing values, since it is applied with ||.
 */
const UNKNOWN = 'NA';

interface AddressVerificationSupportProps {
  /** The screen that it stands on. */
  source?: string;
  /** What the player has just been told. */
  failureReason?: string;
}

/** Has the player call support, who then know how far the verification has come. */
export function AddressVerificationSupport({
  source = ADDRESS_VERIFICATION_SCREEN_SOURCE.verification,
  failureReason,
}: AddressVerificationSupportProps) {
  const texts = useResourceController(textKeys, HELP_CENTER_SOURCE);
  const flow = useAppSelector((state) => state.addressVerificationReducer);
  // The three states come from different places: the player's own choice, the details extracted
  // from the document, and the registered details. They are kept apart, so a document that says
  // something other than the player did shows up as two different values.
  const formFields = {
    hcCategory: HELP_CENTER_ISSUE_TYPES.playstoreAddressVerification,
    addressVerificationUserInputState: flow.userAddressVerificationGeoState || UNKNOWN,
    addressVerificationOcrState: flow.userAddressVerificationExtractDetails?.state || UNKNOWN,
    addressVerificationDbState: flow.userAddressVerificationRegisteredDetails?.state || UNKNOWN,
    addressDocumentSelected: flow.addressVerificationDocType || UNKNOWN,
    addressVerificationFailureReason: failureReason || UNKNOWN,
    addressVerificationCallNowSource: source,
  };
  // The KYC record is read when the button is pressed, while the flow is that of the last render.
  // A missing failure reason stays undefined here, unlike in the form fields, and an absent
  // address status counts as pending.
  const report = () =>
    tellMixPanel(ANALYTIC_EVENTS.MixPanel.AddressVerificationCallNowCTAClicked, {
      ...getKycStatusForMixpanelEvents(),
      failureReason,
      source,
      docType: flow.addressVerificationDocType || 'Not Selected',
      addressDocStatus: getKycReducerFromState().addressData?.status ?? KYC_STATUS.pending,
    });
  return (
    <CallMeComponent
      text={texts.needHelp}
      ctaText={texts.callUsNow}
      theme={CALL_ME_COMPONENT_THEME.light}
      showCustomerSupportIcon
      showCallOutgoingIcon
      showCallback={false}
      formFields={formFields}
      buttonTextStyle={styles.asWritten}
      containerStyle={styles.box}
      onClick={report}
    />
  );
}

/**
 * Keeps the button's capitals as the text has them.
 */
const styles = StyleSheet.create({
  asWritten: { textTransform: 'none' },
  box: { borderRadius: SIZES.s_12 },
});
