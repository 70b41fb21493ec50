import { BANK_VERIFY_METHODS } from '@/constants/kyc';
import {
  KYC_STATUS,
  KYC_UI_STATUS,
  KYC_UI_STATUS_REVERSE_ANALYTICS,
} from '@/constants/serverCodes';
import ResourceController from '@/locale';
import { getKycReducerFromState, getKycUIReducerFromState } from '@/store/selectors';

const { pending, inProcess, inSecondProcess, verified, rejected } = KYC_STATUS;

export const isInProcess = (status: number | undefined): boolean =>
  status === inProcess || status === inSecondProcess;

/** Nothing is left to do for the player. */
export const isAccepted = (status: number | undefined): boolean =>
  status === verified || isInProcess(status);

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

type UserKyc = ReturnType<typeof getKycReducerFromState>;
type Documents = Pick<UserKyc, 'panStatus' | 'bankStatus' | 'upiStatus'>;
type BankVerifyMethod = (typeof BANK_VERIFY_METHODS)[keyof typeof BANK_VERIFY_METHODS];

/** Whether PAN and one way to be paid are verified, whatever else is being checked. */
export function isKycVerified(kyc: Documents = getKycReducerFromState()): boolean {
  const { panStatus, bankStatus, upiStatus } = kyc;
  return panStatus === verified && [bankStatus, upiStatus].includes(verified);
}

/** One status for both ways to be paid. What is being checked comes first. */
export function getKYCBankAccountVerifyStatus(bankStatus?: number, upiStatus?: number): number {
  const order = [inProcess, inSecondProcess, verified, rejected];
  return order.find((status) => status === bankStatus || status === upiStatus) ?? pending;
}

/** The way to be paid of which the details are shown. What is verified comes first. */
export function getUIBankAccountVerifyMethod(
  bankStatus?: number,
  upiStatus?: number,
  bankUpdatedAt?: string,
  upiUpdatedAt?: string,
): BankVerifyMethod {
  const { imps, upi } = BANK_VERIFY_METHODS;
  if (bankStatus === verified) return imps;
  if (upiStatus === verified) return upi;
  if (isInProcess(bankStatus)) return imps;
  if (isInProcess(upiStatus)) return upi;
  if (upiStatus !== rejected) return imps;
  if (bankStatus !== rejected) return upi;
  return Date.parse(upiUpdatedAt ?? '') > Date.parse(bankUpdatedAt ?? '') ? upi : imps;
}

const statusOf = ({ panStatus, bankStatus, upiStatus }: Documents) =>
  getKYCUIStatus(panStatus, bankStatus, upiStatus);

/** The property that reports of the player's own steps carry. */
export const getKycStatusForMixpanelEvents = () => ({
  kycStatus: KYC_UI_STATUS_REVERSE_ANALYTICS[statusOf(getKycReducerFromState())],
});

/** The engagement service knows the status by the same name. */
export const getKycStatusForCleverTapEvents = getKycStatusForMixpanelEvents;

/** What reports about the steps of KYC carry; those about the bank leave the PAN out. */
export function getKycPropertiesForMixpanelEvents(isPanIncluded = true) {
  const kyc = getKycReducerFromState();
  const { uploadPanImageCount, extractPanDetailsErrorCount } = getKycUIReducerFromState();
  const status = statusOf(kyc);
  return {
    ...getKycStatusForMixpanelEvents(),
    reuploadCount: uploadPanImageCount,
    ...(status === KYC_UI_STATUS.bankRejected && bankFailure(kyc)),
    ...(isPanIncluded && { extractFailureViewCount: extractPanDetailsErrorCount }),
    ...(isPanIncluded && status === KYC_UI_STATUS.panRejected && panFailure(kyc)),
  };
}

function bankFailure(kyc: UserKyc) {
  const { bankStatus, upiStatus, bankUpdatedAt, upiUpdatedAt } = kyc;
  const method = getUIBankAccountVerifyMethod(bankStatus, upiStatus, bankUpdatedAt, upiUpdatedAt);
  const [error, reason] =
    method === BANK_VERIFY_METHODS.upi
      ? [kyc.upiError, kyc.upiRejectionReason]
      : [kyc.bankError, kyc.bankStatusReason];
  return {
    bankVerificationFailureReason: error?.message ?? '',
    bankVerificationFailureErrorCode: reason || 0,
  };
}

const panFailure = ({ panError, panStatusReason }: UserKyc) => ({
  panVerificationFailureReason:
    panError?.message || ResourceController.get('Global.Text.GenericError'),
  panVerificationFailureErrorCode: panStatusReason || 0,
});
