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
import ResourceController from '@/locale';
import { useAppDispatch } from '@/store';
import {
  getAddressVerificationReducer,
  getAppConfigFromStore,
  getVoterIdDetails,
} from '@/store/selectors';
import { underLoader } from '@/utils/underLoader';
import { useOneAtATime } from '@/utils/useOneAtATime';
import type { AddressDetails } from '../addressReducer';
import { setUserAddressVerificationRegisteredDetails } from '../addressVerificationActions';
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

/** Sends the details of a voter id from the state that the player has chosen. */
export function useVoterIdSubmission() {
  const dispatch = useAppDispatch();
  const openScreen = useOpenScreen();
  const [failure, setFailure] = useStepFailure();
  const report = useEffectEvent(reportFailure);
  useEffect(() => {
    if (failure) report(failure);
  }, [failure]);

  const send = async ({ name, voterId, state, dob }: AddressDetails) => {
    const { data } = await dispatch(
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
    );
    await dispatch(
      setUserAddressVerificationRegisteredDetails({ ...(data as AddressDetails), voterId }),
    );
    openScreen(ROUTES.AddressConfirm);
    setFailure('');
  };
  const submit = useOneAtATime(async () => {
    reportStep(DocumentExtractedDetailsCTAClicked);
    const details = getVoterIdDetails();
    const chosen = getAddressVerificationReducer().userAddressVerificationGeoState;
    if (details.state?.toLowerCase() !== chosen.toLowerCase()) {
      setFailure(text('VoterId.Verification.StateNotMatch'));
      return;
    }
    try {
      await underLoader(() => send(details));
    } catch (errors) {
      const { code, message } = refusalOf(errors);
      setFailure(message || text('Error.Verification'));
      gressoClient.recordSulvaneEvents('voterIdVerificationFailed');
      Logger.writeToELK(ELK_LOG_TYPES.voterIdVerificationFailed, 'Error in voter id verification', {
        code,
        message,
      });
    }
  });
  return { failure, submit };
}
