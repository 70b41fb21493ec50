import { useEffect, useRef, useState } from 'react';
import { AUTO_READ } from '@/constants/login';
import { ROUTES } from '@/constants/routes';
import { generateOtp, resetValidateOtpData, validateOtp } from '@/core/actions/authActions';
import { analyticManager } from '@/core/analytics';
import {
  ANALYTIC_EVENTS_ACTIONS,
  MIX_PANEL_ACTION_VALUE_CONSTANTS,
  NAVIGATION_SCREENS,
} from '@/core/analytics/events';
import { showLoading, ToastMessage } from '@/core/api/apiCreator';
import { DeviceInformation, unknownDevice } from '@/core/identity/deviceData';
import { Logger } from '@/core/logger';
import ResourceController from '@/locale';
import { onOtpMessage, readMessageHash } from '@/platform/otpMessages';
import { getASReferralCode, removeASReferralCode } from '@/referral/referralStorage';
import { store, useAppSelector } from '@/store';
import { noop } from '@/utils/callbacks';
import { useOneAtATime } from '@/utils/useOneAtATime';
import { useAuthNavigation } from '../../session/authNavigation';
import { loadSignedInApp } from '../../session/loadSignedInApp';
import { letPlayerOn } from '../letPlayerOn';
import { offerUpdateAfter } from '../oldApp';
import { reportToEngagement, reportToProduct } from '../report';
import { useCountdown } from './useCountdown';

const WAIT_SECONDS = { first: 15, afterResend: 30 };
const actions = ANALYTIC_EVENTS_ACTIONS.CleverTap;

const reportAction = (action: string) =>
  reportToEngagement(NAVIGATION_SCREENS[ROUTES.OTPScreen], { action });

/** The road from a one-time code into the app. */
export function useOtpLogin() {
  const navigation = useAuthNavigation();
  const mobile = useAppSelector((state) => state.loginUsernameReducer.mobileNumber);
  const [code, setCode] = useState('');
  const [hasResent, setHasResent] = useState(false);
  const { left: secondsToWait, restart } = useCountdown(WAIT_SECONDS.first);
  const isAccepted = useRef(false);

  /** Tells whether the server has let the player in. A code counts once, so it is never sent again. */
  const redeem = async (entered: string, otpVia: string): Promise<boolean> => {
    const [referralCode, device] = await Promise.all([
      getASReferralCode().catch(() => null),
      DeviceInformation().catch(() => unknownDevice),
    ]);
    try {
      const { data } = await store.dispatch(validateOtp(mobile, entered, referralCode, device));
      analyticManager.CleverTapEvents.onUserLogin({
        Identity: data.userId,
        language: store.getState().langReducer.appLanguage,
      });
    } catch (failure) {
      offerUpdateAfter(failure);
      Logger.write('otp verify failed', failure);
      reportToProduct('OTPVerificationFailed', { otpVia });
      // A code that the server has refused makes room for the right one.
      if (Array.isArray(failure)) setCode('');
      return false;
    }
    reportToProduct('UserOTPSubmitSuccessful', { otpVia });
    reportAction(actions.otpVerified);
    await removeASReferralCode().catch((error) => Logger.write('login', error));
    return true;
  };

  const verify = useOneAtATime(async (entered: string, otpVia: string) => {
    if (!entered) return;
    const message = ResourceController.get('Loader.Message.VerifyingOTP');
    void store.dispatch(showLoading(true, message));
    try {
      isAccepted.current ||= await redeem(entered, otpVia);
      if (!isAccepted.current) return;
      await letPlayerOn({
        navigation,
        route: ROUTES.OTPScreen,
        logName: 'OTP_SCREEN',
        failureType: 'setCookieManagerAndNavigate',
        isNew: store.getState().managedSessionReducer.justRegistered,
      });
    } finally {
      void store.dispatch(showLoading(false));
    }
  });

  const resend = useOneAtATime(async () => {
    reportToProduct('OtpResendClicked');
    setCode('');
    try {
      const reply = await store.dispatch(generateOtp(mobile));
      if (!reply.status?.success) throw reply;
      await store.dispatch(resetValidateOtpData());
      setHasResent(true);
      restart(WAIT_SECONDS.afterResend);
      reportAction(actions.resendOTP);
    } catch (failure) {
      ToastMessage({ message: ResourceController.get('Global.Text.GenericError') });
      Logger.write('Error occurred while resending OTP ', 'OTP Screen', failure);
    }
  });

  const reportFill = (source: string) =>
    reportAction(source === AUTO_READ ? actions.otpAutoRead : actions.otpReadFromClipboard);

  useEffect(() => {
    loadSignedInApp().catch(noop);
    reportToProduct('UserLandOTPScreen');
    Logger.write('OTP_SCREEN', 'Log - OTP Screen');
    void store.dispatch(resetValidateOtpData());
    readMessageHash().then(
      (hash) => Logger.write('Resolved -->', hash),
      (error) => Logger.write('Error occured while getting hashes', error),
    );
  }, []);

  // biome-ignore lint/correctness/useExhaustiveDependencies: each message is read once, by the listener of the first moment.
  useEffect(
    () =>
      onOtpMessage(
        (text) => {
          const received = text.split(' ')[1] ?? '';
          setCode(received);
          reportToProduct('PhoneOTPAutoDetected');
          reportFill(AUTO_READ);
          void verify(received, MIX_PANEL_ACTION_VALUE_CONSTANTS.autoCaptured);
        },
        (error) => Logger.write('Error---', error),
      ),
    [],
  );

  return {
    mobile,
    code,
    setCode,
    secondsToWait,
    hasResent,
    reportFill,
    resend,
    verify: () => verify(code, MIX_PANEL_ACTION_VALUE_CONSTANTS.manually),
  };
}
