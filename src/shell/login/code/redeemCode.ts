/*
 * Sends a code to the server together with the referral code and the data of the device, then
 * settles what came of it. The outcome goes back to the caller in either case; it also decides
 * what is reported and whether the stored referral code is removed.
 */
import { ROUTES } from '@/constants/routes';
import { analyticManager, tellCleverTap } from '@/core/analytics';
import { ANALYTIC_EVENTS_ACTIONS, NAVIGATION_SCREENS } from '@/core/analytics/events';
import { validateOtp } from '@/core/api/authApi';
import { hasSession } from '@/core/api/userApi';
import { DeviceInformation, unknownDevice } from '@/core/identity/DeviceData';
import { Logger } from '@/core/logger';
import { settle } from '@/foundation/http/settle';
import { getASReferralCode, removeASReferralCode } from '@/referral/referralStorage';
import { store } from '@/store';
import { offerUpdateAfter } from '../oldApp';
import { reportToProduct } from '../report';

export const reportAction = (action: string): void =>
  tellCleverTap(NAVIGATION_SCREENS[ROUTES.OTPScreen], { action });

/** Asks the server to let the player in. A refused code is worth nothing; an unanswered one may be. */
export async function redeemCode(mobile: string, code: string, otpVia: string) {
  // Neither of these may stop the login, so each failure has its fallback: no referral code, or
  // `unknownDevice`.
  const [referralCode, device] = await Promise.all([
    getASReferralCode().catch(() => null),
    DeviceInformation().catch(() => unknownDevice),
  ]);
  const login = store.dispatch(validateOtp(mobile, code, referralCode, device));
  // When the answer gets lost, `hasSession` can tell whether the login went through after all.
  const outcome = await settle(login, () => hasSession(mobile));
  if (outcome.is !== 'done') {
    if (outcome.is === 'refused') offerUpdateAfter(outcome.errors);
    Logger.write('otp verify failed', outcome);
    reportToProduct('OTPVerificationFailed', { otpVia });
    return outcome;
  }
  if (outcome.data) {
    analyticManager.CleverTapEvents.onUserLogin({
      Identity: outcome.data.userId,
      language: store.getState().langReducer.appLanguage,
    });
  }
  reportToProduct('UserOTPSubmitSuccessful', { otpVia });
  reportAction(ANALYTIC_EVENTS_ACTIONS.CleverTap.otpVerified);
  // Removed only after success, so a refused code leaves it for the next try; a failed removal is
  // logged and the login still counts.
  await removeASReferralCode().catch((error) => Logger.write('login', error));
  return outcome;
}
