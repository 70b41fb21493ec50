import { useState } from 'react';
import type { PickedFile } from '@/components/uploadSheet/pickedFile';
import { useOpenScreen } from '@/components/useOpenScreen';
import { ADDRESS_VERIFICATION_SCREEN_SOURCE } from '@/constants/kyc';
import { ELK_LOG_TYPES } from '@/constants/reports';
import { ROUTES } from '@/constants/routes';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { Logger } from '@/core/logger';
import { gressoClient } from '@/core/services/gressoClient';
import { refusalOf } from '@/kyc/refusalOf';
import ResourceController from '@/locale';
import { useAppDispatch } from '@/store';
import { getAddressVerificationReducer } from '@/store/selectors';
import { openScreen as openFromAnywhere } from '@/utils/openScreen';
import { reasonOf } from '@/utils/tellReason';
import { underLoader } from '@/utils/underLoader';
import { useOneAtATime } from '@/utils/useOneAtATime';
import {
  setIsAddressVerificationManualFlow,
  setUserAddressVerificationExtractDetails,
} from '../addressVerificationActions';
import { setVerifyAddressDropModalVisibility } from '../promptActions';
import { isCallOffered, reportStep } from '../verificationReports';
import { isToBeTyped, readCard, sendSides } from './readVoterId';
import { useCardSides } from './useCardSides';
import { useStepFailure } from './useStepFailure';

const { UploadDocumentScreenCTAClicked, DocumentExtractionFailurePopUpLoaded } =
  ANALYTIC_EVENTS.MixPanel;
const { upload: uploadScreen } = ADDRESS_VERIFICATION_SCREEN_SOURCE;
const text = (name: string) => ResourceController.get(`AddressVerification.${name}`);

function logFailure(
  name: 'voterIdUploadFailed' | 'voterIdExtractionFailed',
  details: string,
  { code, message }: ReturnType<typeof refusalOf>,
): void {
  gressoClient.recordSulvaneEvents(name);
  Logger.writeToELK(ELK_LOG_TYPES[name], details, { code, message });
}

/** Sends both sides of a voter id and has them read, or leads to typing what stands on them. */
export function useVoterIdUpload() {
  const dispatch = useAppDispatch();
  const openScreen = useOpenScreen();
  const [failure, setFailure] = useStepFailure(uploadScreen);
  /** No answer came: nothing is wrong with the pictures, which stay for another try. */
  const [lineFailure, setLineFailure] = useState('');
  const picking = useCardSides(() => {
    setFailure('');
    setLineFailure('');
  });
  const { sides } = picking;

  const letPlayerType = () => {
    const state = getAddressVerificationReducer().userAddressVerificationGeoState;
    void dispatch(setIsAddressVerificationManualFlow(true));
    void dispatch(setUserAddressVerificationExtractDetails({ name: '', voterId: '', state }));
    void dispatch(
      setVerifyAddressDropModalVisibility(
        true,
        text('VoterId.ErrorModal.Header'),
        text('VoterId.OcrErrorModal.Dec'),
        text('VoterId.OcrErrorModal.Cta'),
        // Whoever visits a table first answers in the lobby: this screen is gone by then.
        () => openFromAnywhere(ROUTES.VoterIdVerification),
        uploadScreen,
      ),
    );
  };
  const explainUpload = (errors: unknown) => {
    const refusal = refusalOf(errors);
    setFailure(refusal.message || text('Error.Upload'));
    logFailure('voterIdUploadFailed', 'VoterIdUpload: error in uplading file', refusal);
  };
  const explainReading = (errors: unknown) => {
    const refusal = refusalOf(errors);
    const { code, message } = refusal;
    const manualEntryFlow = isToBeTyped(code);
    if (manualEntryFlow) letPlayerType();
    else {
      setFailure(message || text('Error.Extract'));
      logFailure('voterIdExtractionFailed', 'VoterIdUpload: error in extracting file', refusal);
    }
    reportStep(DocumentExtractionFailurePopUpLoaded, {
      ...picking.reportProperties(),
      failureErrorCode: code,
      failureReason: message,
      manualEntryFlow,
      callNowOptionVisible: isCallOffered(),
    });
  };
  const sendAndRead = async (card: readonly PickedFile[]) => {
    try {
      await sendSides(card);
    } catch (errors) {
      if (Array.isArray(errors)) explainUpload(errors);
      else setLineFailure(reasonOf(errors));
      return;
    }
    try {
      const details = await readCard();
      if (!details) return explainReading([]);
      void dispatch(setUserAddressVerificationExtractDetails(details));
    } catch (errors) {
      if (Array.isArray(errors)) explainReading(errors);
      else setLineFailure(reasonOf(errors));
      return;
    }
    void dispatch(setIsAddressVerificationManualFlow(false));
    openScreen(ROUTES.VoterIdVerification);
  };
  const submit = useOneAtATime(async () => {
    reportStep(UploadDocumentScreenCTAClicked);
    if (failure) {
      picking.forgetSides();
      setFailure('');
      return;
    }
    setLineFailure('');
    const card = sides.filter((file) => file !== undefined);
    await underLoader(() => sendAndRead(card));
  });
  return { ...picking, failure: failure || lineFailure, submit };
}
