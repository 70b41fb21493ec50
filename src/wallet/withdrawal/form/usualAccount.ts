import { KYC_STATUS } from '@/constants/serverCodes';
import { getUserAnalyticsData } from '@/core/api/userApi';
import { fetchVpaList, getUserBanksList, getUserKYC } from '@/kyc/kycApi';
import { store } from '@/store';
import { getWithdrawStatement } from '../../walletApi';
import { isUpiAccount } from '../payoutAccounts';
import { findVerifiedBank } from '../usePayouts';
import { newestFirst } from '../withdrawals';

/**
 * The account that the player was paid to last, if they still have it. The first withdrawal goes to
 * the account of their KYC. All is asked for anew, since a link may open the withdrawal before
 * anything else has.
 */
export async function findUsualAccount(): Promise<string> {
  const [history, kyc, banks, upiIds, withdrawals] = await Promise.all([
    store.dispatch(getUserAnalyticsData()),
    store.dispatch(getUserKYC()),
    store.dispatch(getUserBanksList()),
    store.dispatch(fetchVpaList()),
    store.dispatch(getWithdrawStatement()),
  ]);
  if (!history.data.withdrawalProcessedCount) {
    const { bankStatus, bankAccountNumber, upiId } = kyc.data;
    return bankStatus === KYC_STATUS.verified ? bankAccountNumber : upiId;
  }
  const { accountNumber = '' } = newestFirst(withdrawals.data ?? {})[0] ?? {};
  const isThere = isUpiAccount(accountNumber)
    ? upiIds.data.some((upiId) => upiId.accountNumber === accountNumber)
    : findVerifiedBank(banks.data, accountNumber);
  return isThere ? accountNumber : '';
}
