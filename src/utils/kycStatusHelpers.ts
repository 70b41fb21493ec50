import {
  KYC_STATUS,
  KYC_UI_STATUS,
  KYC_UI_STATUS_REVERSE_ANALYTICS,
} from '@/constants/serverCodes';
import { getKycReducerFromState } from '@/store/selectors';

const { pending, inProcess, inSecondProcess, verified, rejected } = KYC_STATUS;

export const isInProcess = (status: number | undefined): boolean =>
  status === inProcess || status === inSecondProcess;

/** One state for the three documents of a player. What is being checked comes before old results. */
export function getKYCUIStatus(panStatus?: number, bankStatus?: number, upiStatus?: number) {
  const payout = [bankStatus, upiStatus];
  const isNoPayout = payout.every((status) => status === pending);
  if (panStatus === pending && isNoPayout) return KYC_UI_STATUS.notStarted;
  if (panStatus === verified && isNoPayout) return KYC_UI_STATUS.bankPending;
  if (isInProcess(panStatus)) return KYC_UI_STATUS.panInProgress;
  if (payout.some(isInProcess)) return KYC_UI_STATUS.bankInProgress;
  if (panStatus === verified && payout.includes(verified)) return KYC_UI_STATUS.verified;
  if (panStatus === rejected) return KYC_UI_STATUS.panRejected;
  if (payout.includes(rejected)) return KYC_UI_STATUS.bankRejected;
  return KYC_UI_STATUS.notStarted;
}

type Documents = Record<'panStatus' | 'bankStatus' | 'upiStatus', number>;

/** Whether PAN and one way to be paid are verified, whatever else is being checked. */
export function isKycVerified(kyc: Documents = getKycReducerFromState()): boolean {
  const { panStatus, bankStatus, upiStatus } = kyc;
  return panStatus === verified && [bankStatus, upiStatus].includes(verified);
}

/** The property that reports of the player's own steps carry. */
export function getKycStatusForMixpanelEvents() {
  const { panStatus, bankStatus, upiStatus } = getKycReducerFromState();
  const status = getKYCUIStatus(panStatus, bankStatus, upiStatus);
  return { kycStatus: KYC_UI_STATUS_REVERSE_ANALYTICS[status] };
}
