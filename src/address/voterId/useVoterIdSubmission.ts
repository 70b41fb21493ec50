import { useEffect, useEffectEvent } from 'react';
import { useOpenScreen } from '@/components/useOpenScreen';
import { KYC_TYPE } from '@/constants/kyc';
import { ELK_LOG_TYPES } from '@/constants/reports';
import { ROUTES } from '@/constants/routes';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { Logger } from '@/core/logger';
import { gressoClient } from '@/core/services/gressoClient';
import { updateUserKYC } from '@/kyc/kycApi';
import { refusalOf } from '@/kyc/refusalOf';
import { settleKyc } from '@/kyc/settleKyc';
import ResourceController from '@/locale';
import { useAppDispatch } from '@/store';
import {
  getAddressVerificationReducer,
  getAppConfigFromStore,
  getVoterIdDetails,
} from '@/store/selectors';
import { tellUnsettled } from '@/utils/tellReason';
import { underLoader } from '@/utils/underLoader';
import { useOneAtATime } from '@/utils/useOneAtATime';
import type { AddressDetails } from '../addressReducer';
import { setUserAddressVerificationRegisteredDetails } from '../addressVerificationActions';
import { isAddressSent } from '../isAddressSent';
import { isCallOffered, reportStep } from '../verificationReports';
import { useStepFailure } from './useStepFailure';
import { getIsGeoStateBanned } from './voterIdRules';

const { DocumentExtractedDetailsCTAClicked, VerificationFailurePopUpLoaded } =
  ANALYTIC_EVENTS.MixPanel;
const text = (name: string) => ResourceController.get(`AddressVerification.${name}`);
const timeoutMs = 60_000;

function reportFailure(failureReason: string): void {
  const { state = '' } = getVoterIdDetails();
  reportStep(VerificationFailurePopUpLoaded, {
    failureReason,
    callNowOptionVisible: isCallOffered(),
    userSelectedState: getAddressVerificationReducer().userAddressVerificationGeoState,
    ocrState: state,
    bothStatesAllowed: !getIsGeoStateBanned(state),
  });
}

const sendOnce = ({ name, voterId, state, dob }: AddressDetails) =>
  settleKyc(
    updateUserKYC(
      {
        docType: KYC_TYPE.VOTER_ID,
        voterId,
        state,
        name,
        dob,
        sendToManualPostExtractionFailure:
          getAddressVerificationReducer().isAddressVerificationManualFlow,
      },
      false,
      getAppConfigFromStore().addressVerificationTimeOut ?? timeoutMs,
    ),
    isAddressSent,
  );

/** The record tells nothing of details that the player has yet to confirm: without an answer they go again. */
async function send(details: AddressDetails) {
  const outcome = await sendOnce(details);
  return outcome.is === 'notDone' ? sendOnce(details) : outcome;
}

/** Sends the details of a voter id from the state that the player has chosen. */
export function useVoterIdSubmission() {
  const dispatch = useAppDispatch();
  const openScreen = useOpenScreen();
  const [failure, setFailure] = useStepFailure();
  const report = useEffectEvent(reportFailure);
  useEffect(() => {
    if (failure) report(failure);
  }, [failure]);

  const explain = (errors: unknown) => {
    const { code, message } = refusalOf(errors);
    setFailure(message || text('Error.Verification'));
    gressoClient.recordSulvaneEvents('voterIdVerificationFailed');
    Logger.writeToELK(ELK_LOG_TYPES.voterIdVerificationFailed, 'Error in voter id verification', {
      code,
      message,
    });
  };
  const submit = useOneAtATime(async () => {
    reportStep(DocumentExtractedDetailsCTAClicked);
    const details = getVoterIdDetails();
    const chosen = getAddressVerificationReducer().userAddressVerificationGeoState;
    if (details.state?.toLowerCase() !== chosen.toLowerCase()) {
      setFailure(text('VoterId.Verification.StateNotMatch'));
      return;
    }
    const outcome = await underLoader(() => send(details));
    if (outcome.is !== 'done') return tellUnsettled(outcome, explain);
    setFailure('');
    // Without an answer the record has told that an address is there already.
    if (!outcome.data) return openScreen(ROUTES.AddressVerificationStatus);
    const { voterId } = details;
    await dispatch(setUserAddressVerificationRegisteredDetails({ ...outcome.data, voterId }));
    openScreen(ROUTES.AddressConfirm);
  });
  return { failure, submit };
}
