import { KYC_STATUS } from '@/constants/serverCodes';
import { getUserAnalyticsData } from '@/core/api/userApi';
import { getUserBanksList, getUserKYC } from '@/kyc/kycApi';
import { store } from '@/store';
import { isUpiAccount } from './payoutAccounts';
import { findVerifiedBank } from './usePayouts';
import { fetchVpaList, getWithdrawStatement } from './withdrawalApi';
import { newestFirst } from './withdrawals';

/** Fresh, since a link may open the withdrawal before anything else has asked for it. */
const countWithdrawals = () =>
  store.dispatch(getUserAnalyticsData()).then(
    ({ data }) => data.withdrawalProcessedCount,
    () => store.getState().userAnalyticsDataReducer.UserAnalyticsData.withdrawalProcessedCount,
  );

async function findKycAccount(): Promise<string> {
  const { data: kyc } = await store.dispatch(getUserKYC());
  return kyc.bankStatus === KYC_STATUS.verified ? kyc.bankAccountNumber : kyc.upiId;
}

/**
 * The account that the player was paid to last, if they still have it. The first withdrawal goes to
 * the account of their KYC.
 */
export async function findUsualAccount(): Promise<string> {
  const [{ data: banks }, { data: upiIds }, count] = await Promise.all([
    store.dispatch(getUserBanksList()),
    store.dispatch(fetchVpaList()),
    countWithdrawals(),
  ]);
  if (!count) return findKycAccount();
  const { data: withdrawals } = await store.dispatch(getWithdrawStatement());
  const { accountNumber = '' } = newestFirst(withdrawals ?? {})[0] ?? {};
  const isThere = isUpiAccount(accountNumber)
    ? upiIds.some((upiId) => upiId.accountNumber === accountNumber)
    : findVerifiedBank(banks, accountNumber);
  return isThere ? accountNumber : '';
}
