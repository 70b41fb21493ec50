import { BANK_VERIFY_METHODS } from '@/constants/kyc';
import { PAN_BANK_NAME_MISMATCH_ERROR_CODES } from '@/constants/serverCodes';
import { getUIBankAccountVerifyMethod } from '@/utils/kycStatusHelpers';
import type { UserKycStatus } from '../kycRecords';

/** The bank account or UPI id that the bank step shows. */
export function payoutInstrument(kyc: UserKycStatus) {
  const { bankStatus, upiStatus, bankUpdatedAt, upiUpdatedAt } = kyc;
  const method = getUIBankAccountVerifyMethod(bankStatus, upiStatus, bankUpdatedAt, upiUpdatedAt);
  const isUpi = method === BANK_VERIFY_METHODS.upi;
  const error = isUpi ? kyc.upiError : kyc.bankError;
  return {
    method,
    name: isUpi ? kyc.upiName : kyc.bankUserName,
    id: isUpi ? kyc.upiId : kyc.bankAccountNumber,
    errorMessage: error?.message,
    /** The holder's name differs from that on the PAN card. */
    hasOtherName: PAN_BANK_NAME_MISMATCH_ERROR_CODES.includes(error?.code ?? ''),
  };
}
