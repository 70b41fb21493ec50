/*
 * Sends one withdrawal to the server and sorts what comes back. requestWithdrawal hands
 * placeWithdrawal a send callback, which wraps the API call with the location, and then counts and
 * logs the result. Callers get the outcome as it is, except that a refusal asking for a code
 * becomes "codeNeeded".
 */
import { ELK_LOG_TYPES } from '@/constants/reports';
import { Logger } from '@/core/logger';
import { gressoClient, sulvaneFeatures } from '@/core/services/gressoClient';
import { fromHere } from '@/location/fromHere';
import { LOCATION_OCCASIONS } from '@/location/occasions';
import { store } from '@/store';
import { isCodeWanted, type Outcome, placeWithdrawal } from '../placeWithdrawal';
import type { Payout } from '../usePayouts';
import { createWithdrawalRequest, withdrawalAccountTypes } from '../withdrawalApi';

const { VPA, BANK_ACCOUNT } = withdrawalAccountTypes;

/**
 * Narrows the feature names to those starting with "withdrawal", so count cannot be called with
 * another feature.
 */
type Feature = Extract<keyof typeof sulvaneFeatures, `withdrawal${string}`>;

function count(feature: Feature): void {
  gressoClient.recordSulvaneEvents(sulvaneFeatures[feature]);
  Logger.writeToELK(ELK_LOG_TYPES.withdrawal, `${feature}: WithdrawalAmountNow`);
}

/**
 * A UPI payout goes out with null for name and IFSC; a bank payout carries both. The request id is
 * not made here but comes from placeWithdrawal through the callback.
 */
const send = (
  { accountNumber, isUpi, fullName, ifsc }: Payout,
  amount: string,
  requestId: string,
) =>
  store.dispatch(
    fromHere(
      LOCATION_OCCASIONS.withdrawal,
      createWithdrawalRequest(
        accountNumber,
        amount,
        isUpi ? null : fullName,
        isUpi ? null : ifsc,
        true,
        isUpi ? VPA : BANK_ACCOUNT,
        requestId,
      ),
    ),
  );

/** Asks the server to pay out; it may want a code first, which it has sent by then. */
export async function requestWithdrawal(
  payout: Payout,
  amount: string,
): Promise<Outcome | { is: 'codeNeeded' }> {
  Logger.write(`User clicked withdraw Now with amount ${amount}`);
  // The wish holds the amount as a number, while send passes on the typed string, so "150.50" is
  // sent as it was written.
  const wish = { amount: Number(amount), accountNumber: payout.accountNumber };
  const outcome = await placeWithdrawal(wish, {
    send: (requestId) => send(payout, amount, requestId),
    onAnimationMissing: (failure) => {
      count('withdrawalLottieDownloadFailed');
      Logger.write('WITHDRAW_NOW_SCREEN', 'Log - Withdraw Lottie fetch failed', failure);
    },
  });
  if (outcome.is === 'placed') count('withdrawalPlaced');
  // Placed withdrawals and any other outcome that is not a refusal leave here, so what follows can
  // rely on errors being there.
  if (outcome.is !== 'refused') return outcome;

  const { errors } = outcome;
  // This must come before the failure count, or a withdrawal that merely waits for its code would
  // be reported as failed.
  if (isCodeWanted(errors)) {
    Logger.write('User need to complete OTP verification', errors);
    count('withdrawalOtpRequired');
    return { is: 'codeNeeded' };
  }
  Logger.write('Error while creating withdrawal request ', errors);
  count('withdrawalRequestFailed');
  return outcome;
}
