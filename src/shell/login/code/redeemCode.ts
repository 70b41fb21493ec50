import { ROUTES } from '@/constants/routes';
import { analyticManager, tellCleverTap } from '@/core/analytics';
import { ANALYTIC_EVENTS_ACTIONS, NAVIGATION_SCREENS } from '@/core/analytics/events';
import { validateOtp } from '@/core/api/authApi';
import { DeviceInformation, unknownDevice } from '@/core/identity/DeviceData';
import { Logger } from '@/core/logger';
import { getASReferralCode, removeASReferralCode } from '@/referral/referralStorage';
import { store } from '@/store';
import { offerUpdateAfter } from '../oldApp';
import { reportToProduct } from '../report';

export const reportAction = (action: string): void =>
  tellCleverTap(NAVIGATION_SCREENS[ROUTES.OTPScreen], { action });

/** Asks the server to let the player in. A refused code is worth nothing; an unanswered one may be. */
export async function redeemCode(
  mobile: string,
  code: string,
  otpVia: string,
): Promise<'accepted' | 'refused' | 'unanswered'> {
  const [referralCode, device] = await Promise.all([
    getASReferralCode().catch(() => null),
    DeviceInformation().catch(() => unknownDevice),
  ]);
  try {
    const { data } = await store.dispatch(validateOtp(mobile, code, referralCode, device));
    analyticManager.CleverTapEvents.onUserLogin({
      Identity: data.userId,
      language: store.getState().langReducer.appLanguage,
    });
  } catch (failure) {
    offerUpdateAfter(failure);
    Logger.write('otp verify failed', failure);
    reportToProduct('OTPVerificationFailed', { otpVia });
    return Array.isArray(failure) ? 'refused' : 'unanswered';
  }
  reportToProduct('UserOTPSubmitSuccessful', { otpVia });
  reportAction(ANALYTIC_EVENTS_ACTIONS.CleverTap.otpVerified);
  await removeASReferralCode().catch((error) => Logger.write('login', error));
  return 'accepted';
}
