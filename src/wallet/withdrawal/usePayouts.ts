import { KYC_STATUS } from '@/constants/serverCodes';
import type { SavedPayoutAccount } from '@/kyc/kycRecords';
import { useAppSelector } from '@/store';
import type { WithdrawalDowntimeSummary } from '../walletRecords';
import { getBankName, isSelectedBankDown, isUpiAccount } from './payoutAccounts';

/** An account that money can go to, as the player has chosen it. */
export interface Payout {
  accountNumber: string;
  isUpi: boolean;
  /** Those of a verified bank account; a UPI id has neither. */
  ifsc: string;
  fullName: string;
  bankName: string;
  /** Its bank, or all of its kind, pay out late today. */
  isSlow: boolean;
}

export const findVerifiedBank = (banks: readonly SavedPayoutAccount[], accountNumber: string) =>
  banks.find(
    (bank) => bank.accountNumber === accountNumber && bank.kycStatus === KYC_STATUS.verified,
  );

export function describePayout(
  accountNumber: string,
  banks: readonly SavedPayoutAccount[],
  { userBanksDownList, isUpiDown, isImpsDown }: WithdrawalDowntimeSummary,
): Payout {
  const isUpi = isUpiAccount(accountNumber);
  const { ifsc = '', name: fullName = '' } = findVerifiedBank(banks, accountNumber) ?? {};
  const isBankSlow = isSelectedBankDown(userBanksDownList, ifsc) !== undefined;
  return {
    accountNumber,
    isUpi,
    ifsc,
    fullName,
    bankName: getBankName(userBanksDownList, ifsc),
    isSlow: isUpi ? isUpiDown : isImpsDown || isBankSlow,
  };
}

export function usePayoutDowntime(): WithdrawalDowntimeSummary {
  const { userBanksDownList, isImpsDown, isUpiDown } = useAppSelector(
    (state) => state.WalletReducer.withdrawalDowntimeSummaryReducer.withdrawalDowntimeSummary,
  );
  return {
    userBanksDownList: userBanksDownList ?? [],
    isImpsDown: !!isImpsDown,
    isUpiDown: !!isUpiDown,
  };
}

/** The player's accounts, also those that are not verified yet. */
export function usePayoutAccounts() {
  const banks = useAppSelector((state) => state.userBanksListReducer.userBanksListData);
  const upiIds = useAppSelector((state) => state.userVPAsListReducer.userVPAsListData);
  return { banks, upiIds };
}
