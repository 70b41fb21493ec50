/*
 * Shows the details that the server holds for the player's address document and, on the button,
 * asks it to keep them. The document type and both sets of details come from
 * addressVerificationReducer; this screen only reads them. A press runs persistDocument through
 * settleKyc, with isAddressSent as the test of success, while underLoader is in force. The outcome
 * decides the way on: 'done' opens the status screen, and anything else stays here, where it is
 * told to the player, recorded as an event and logged.
 */
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { Header } from '@/components/header/Header';
import { useOpenScreen } from '@/components/useOpenScreen';
import { KYC_TYPE } from '@/constants/kyc';
import { ELK_LOG_TYPES } from '@/constants/reports';
import { ROUTES } from '@/constants/routes';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { refusalReason } from '@/core/api/firstError';
import { Logger } from '@/core/logger';
import { gressoClient } from '@/core/services/gressoClient';
import { Detail, DetailsBox } from '@/kyc/DetailsBox';
import { settleKyc } from '@/kyc/settleKyc';
import { useResourceController } from '@/locale';
import { useAppSelector } from '@/store';
import { ButtonPrimary } from '@/ui/Button';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import { tellUnsettled } from '@/utils/tellReason';
import { underLoader } from '@/utils/underLoader';
import { useOneAtATime } from '@/utils/useOneAtATime';
import { AddressPage } from '../AddressPage';
import { persistDocument } from '../addressApi';
import { DocumentTopImage } from '../DocumentTopImage';
import { isAddressSent } from '../isAddressSent';
import { tellVerificationFailed } from '../promptActions';
import { useExitQuestion } from '../useExitQuestion';
import { isCallOffered, reportStep } from '../verificationReports';

/**
 * Texts under the VoterId keys serve an Aadhaar card too; only the header key, built in the render
 * below, changes with the document.
 */
const textKeys = {
  byRecords: 'AddressVerification.VoterId.ConfirmDetails.Dec',
  name: 'AddressVerification.VoterId.Verification.Name',
  voterId: 'AddressVerification.VoterId.Verification.VoterId',
  aadhaar: 'AddressVerification.VoterId.Verification.AadharId',
  dob: 'AddressVerification.VoterId.Verification.Dob',
  state: 'AddressVerification.VoterId.Verification.State',
  terms: 'AddressVerification.VoterId.Tnc',
  submit: 'AddressVerification.VoterId.ConfirmDetails.Cta',
  failure: 'AddressVerification.Error.Confirm',
} as const;

const { ReviewDocumentDetailsScreenLoaded, ReviewDocumentDetailsScreenCTAClicked } =
  ANALYTIC_EVENTS.MixPanel;

/** Has the player confirm what the server has registered for their document. */
export function AddressConfirm() {
  const texts = useResourceController(textKeys);
  const openScreen = useOpenScreen();
  const exitQuestion = useExitQuestion();
  // `details` fills the box below, while `asSent` is read only for isTyped, which decides whether
  // the line about records appears.
  const {
    addressVerificationDocType: docType,
    userAddressVerificationRegisteredDetails: details,
    userAddressVerificationExtractDetails: asSent,
  } = useAppSelector((state) => state.addressVerificationReducer);
  // A document type that is not VOTER_ID, a missing one included, gets the Aadhar header.
  const isVoterId = docType === KYC_TYPE.VOTER_ID;
  // Runs once the screen is up and again if docType changes, so the report carries the type then
  // in the store.
  useEffect(() => {
    const callNowOptionVisible = isCallOffered();
    reportStep(ReviewDocumentDetailsScreenLoaded, { docType, callNowOptionVisible });
  }, [docType]);

  const submit = useOneAtATime(async () => {
    reportStep(ReviewDocumentDetailsScreenCTAClicked, { docType });
    // persistDocument is called inside the callback, so the request starts under the loader and
    // not before it.
    const outcome = await underLoader(() => settleKyc(persistDocument(), isAddressSent));
    // Returning here keeps a success away from the failure prompt, the event and the log below.
    if (outcome.is === 'done') return openScreen(ROUTES.AddressVerificationStatus);
    // The reason given by the server wins; when refusalReason yields nothing, the general failure
    // text fills the prompt.
    tellUnsettled(outcome, (errors) =>
      tellVerificationFailed(refusalReason(errors) || texts.failure),
    );
    gressoClient.recordSulvaneEvents('addressDocPersistFailed');
    Logger.writeToELK(
      ELK_LOG_TYPES.addressDocPersistFailed,
      'Error while persisting document',
      outcome.is,
    );
  });
  // The line about records is left out only for a voter id whose details were typed in. The
  // Aadhaar number is masked here: an aadharId of 9012 reads "XXXX XXXX 9012", while a missing one
  // stays undefined and gains no mask.
  return (
    <AddressPage
      header={
        <Header
          title={`AddressVerification.${isVoterId ? 'VoterId' : 'Aadhar'}.ConfirmDetails.Header`}
          promptOnBackDetails={exitQuestion}
        />
      }
      footer={
        <>
          <Text style={styles.terms}>{texts.terms}</Text>
          <ButtonPrimary title={texts.submit} size="xxxlg" onPress={submit} />
        </>
      }
    >
      <DocumentTopImage />
      {isVoterId && asSent?.isTyped ? null : <Text style={styles.text}>{texts.byRecords}</Text>}
      <DetailsBox>
        <Detail label={texts.name} value={details?.name} />
        <Detail label={texts.voterId} value={details?.voterId} />
        <Detail
          label={texts.aadhaar}
          value={details?.aadharId && `XXXX XXXX ${details.aadharId}`}
        />
        <Detail label={texts.dob} value={details?.dob} />
        <Detail label={texts.state} value={details?.state} />
      </DetailsBox>
    </AddressPage>
  );
}

const styles = StyleSheet.create({
  text: { color: COLORS.white, fontSize: SIZES.s_14, lineHeight: SIZES.s_20, textAlign: 'center' },
  terms: { color: COLORS.whiteAccentWithOpacity80, fontSize: SIZES.s_12, textAlign: 'center' },
});
