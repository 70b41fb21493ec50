import { API_TIMEOUTS } from '@/constants/timing';
import {
  CREATE_WITHDRAWAL_REQUEST,
  GENERATE_WITHDRAW_OTP,
  GET_WITHDRAWAL_DOWNTIME_SUMMARY,
  LOTTIE_ACTIONS,
  RESET_VERIFY_OTP_DATA,
  VERIFY_WITHDRAW_OTP,
} from '@/core/actionTypes';
import { apiCreator, post, read, tellerOf } from '@/core/api/apiCreator';
import { download } from '@/core/api/download';
import { REQUEST_HEADERS } from '@/core/api/headers';
import type { WithdrawalTransaction } from '../walletRecords';

export const withdrawalAccountTypes = { VPA: 'vpa', BANK_ACCOUNT: 'bankAccount' } as const;

/** The length of the code that confirms a withdrawal. */
const codeLength = 4;

/** A withdrawal as the player wants it. */
export type Wish = Pick<WithdrawalTransaction, 'amount' | 'accountNumber'>;

export type PlacedWithdrawal = Partial<Pick<WithdrawalTransaction, 'id'>>;

/** The server fulfils a request once, however often it comes under the same name. */
const named = (requestId: string) => ({ [REQUEST_HEADERS.requestId]: requestId });

/** The amount goes as it was typed. A UPI id has neither name nor IFSC. */
export const createWithdrawalRequest = (
  accountNumber: string,
  amount: string,
  fullName: string | null,
  ifsc: string | null,
  userResponse: boolean,
  accountType: (typeof withdrawalAccountTypes)[keyof typeof withdrawalAccountTypes],
  requestId: string,
) =>
  post(
    CREATE_WITHDRAWAL_REQUEST,
    '/chips/withdrawal',
    {
      accountNumber,
      amount,
      fullName,
      ifsc,
      userResponse,
      accountType,
      codeLength,
      upgradeMessages: true,
      isCompatibleWithAPBan: true,
    },
    { headers: named(requestId), isQuiet: true },
  );

export const generateWithdrawOTP = ({ amount, accountNumber }: Wish) =>
  post(GENERATE_WITHDRAW_OTP, '/user/withdrawal/otp/generate', {
    codeLength,
    amount,
    accountNumber,
  });

/** A code is good for the sum and the account for which it was sent, and for nothing else. */
export const verifyWithdrawOTP = (
  code: string,
  { amount, accountNumber }: Wish,
  requestId: string,
) =>
  apiCreator({
    action: VERIFY_WITHDRAW_OTP,
    url: '/user/withdrawal/otp/verify',
    method: 'POST',
    headers: named(requestId),
    body: { code, amount, accountNumber },
    isQuiet: true,
  });

export const getWithdrawalDowntimeSummary = () =>
  read(GET_WITHDRAWAL_DOWNTIME_SUMMARY, '/v2/downtime/withdrawal-summary');

export const resetVerifyOtpData = tellerOf(RESET_VERIFY_OTP_DATA);

/** What plays while a new withdrawal is on its way. */
export const getWithdrawalLottie = () =>
  download(
    LOTTIE_ACTIONS.getWithdrawalLottie,
    '/app/lotties/withdrawal.json',
    API_TIMEOUTS.getWithdrawalLottie,
  );
