import { useEffect, useRef } from 'react';
import { useOpenScreen } from '@/components/useOpenScreen';
import { KYC_TYPE } from '@/constants/kyc';
import { ELK_LOG_TYPES } from '@/constants/reports';
import { ROUTES } from '@/constants/routes';
import { KYC_STATUS } from '@/constants/serverCodes';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { Logger } from '@/core/logger';
import { gressoClient } from '@/core/services/gressoClient';
import { refusalOf } from '@/kyc/refusalOf';
import { useAppDispatch } from '@/store';
import { getAppConfigFromStore } from '@/store/selectors';
import { isInProcess } from '@/utils/kycStatusHelpers';
import { getTaskStatus } from '../addressApi';
import { setUserAddressVerificationRegisteredDetails } from '../addressVerificationActions';
import { setVerifyAddressDropModalVisibility, tellVerificationFailed } from '../promptActions';
import { isCallOffered, reportStep } from '../verificationReports';

/** What the server knows of the player's visit to the site: its end, nothing yet, or it was not heard. */
export type TaskStatus = 'ended' | 'open' | 'unheard';

/** Asks the server whether it has the player's Aadhaar details, and acts on them. */
export function useTaskStatus() {
  const dispatch = useAppDispatch();
  const openScreen = useOpenScreen();
  /** Of several questions on their way, the first to hear of the end speaks for all. */
  const round = useRef({ isOver: false });
  useEffect(() => {
    round.current = { isOver: false };
    return () => {
      // Whoever has left is on another way by then.
      round.current.isOver = true;
    };
  }, []);

  const giveUp = () => void dispatch(setVerifyAddressDropModalVisibility(true));
  const explainRefusal = (failureReason?: string) => {
    tellVerificationFailed(failureReason);
    reportStep(ANALYTIC_EVENTS.MixPanel.ReviewDocumentFailurePopUpLoaded, {
      docType: KYC_TYPE.AADHAR,
      failureReason,
      callNowOptionVisible: isCallOffered(),
    });
  };
  const checkStatus = async (): Promise<TaskStatus> => {
    const asked = round.current;
    try {
      const { aadharGetTaskStatusTimeout } = getAppConfigFromStore();
      const { data } = await dispatch(getTaskStatus(aadharGetTaskStatusTimeout));
      if (asked.isOver) return 'ended';
      if (!data?.userDocument) return 'open';
      asked.isOver = true;
      round.current = { isOver: false };
      const { documentStatus, registeredDetails, rejectionMessage } = data.userDocument;
      if (isInProcess(documentStatus) || documentStatus === KYC_STATUS.verified) {
        await dispatch(setUserAddressVerificationRegisteredDetails(registeredDetails ?? {}));
        openScreen(ROUTES.AddressConfirm);
      } else if (documentStatus === KYC_STATUS.rejected) explainRefusal(rejectionMessage);
      else giveUp();
      return 'ended';
    } catch (errors) {
      if (asked.isOver) return 'ended';
      const { code, message } = refusalOf(errors);
      gressoClient.recordSulvaneEvents('aadharGetTaskFailed');
      Logger.writeToELK(ELK_LOG_TYPES.aadharGetTaskFailed, 'Error in acGetTaskStatus', {
        code,
        message,
      });
      return Array.isArray(errors) ? 'open' : 'unheard';
    }
  };
  return { checkStatus, giveUp };
}
