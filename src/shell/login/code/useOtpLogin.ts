/*
 * Holds the state of the code screen and leads from a code into the app. A code read from a
 * message or entered by hand passes through `verify` to `redeem`, which has `redeemCode` ask the
 * server and then calls `letPlayerOn`. Two refs outlive the single try: `session` keeps an
 * accepted login, `newerCode` a code that arrives in the meantime. `resend` asks for another code
 * and starts the wait anew.
 */
import { useEffect, useRef, useState } from 'react';
import { ROUTES } from '@/constants/routes';
import { ANALYTIC_EVENTS_ACTIONS, MIX_PANEL_ACTION_VALUE_CONSTANTS } from '@/core/analytics/events';
import { generateOtp, resetValidateOtpData } from '@/core/api/authApi';
import { Logger } from '@/core/logger';
import { serverNow } from '@/foundation/serverClock';
import { useCountdown } from '@/foundation/useCountdown';
import ResourceController from '@/locale';
import { store, useAppSelector } from '@/store';
import { useReceivedCode } from '@/ui/codeInput/useReceivedCode';
import { noop } from '@/utils/callbacks';
import { sendCode } from '@/utils/sendCode';
import { tellReason, tellUnsettled } from '@/utils/tellReason';
import { underLoader } from '@/utils/underLoader';
import { useOneAtATime } from '@/utils/useOneAtATime';
import { loadSignedInApp } from '../../session/loadSignedInApp';
import { useAuthNavigation } from '../authNavigation';
import { type LoginRoad, letPlayerOn } from '../letPlayerOn';
import { AUTO_READ } from '../loginConstants';
import { reportToProduct } from '../report';
import { redeemCode, reportAction } from './redeemCode';

const WAIT_MS = { first: 15_000, afterResend: 30_000 };
const actions = ANALYTIC_EVENTS_ACTIONS.CleverTap;
const { autoCaptured, manually } = MIX_PANEL_ACTION_VALUE_CONSTANTS;

const reportFill = (source: string) =>
  reportAction(source === AUTO_READ ? actions.otpAutoRead : actions.otpReadFromClipboard);

function beginVisit(): void {
  // Loads early what `letPlayerOn` needs after the code. A failure can be ignored here, because
  // that step calls the loader again and reports its own errors.
  loadSignedInApp().catch(noop);
  reportToProduct('UserLandOTPScreen');
  Logger.write('OTP_SCREEN', 'Log - OTP Screen');
  // Clears a refusal left from an earlier visit, which the page would otherwise show at once.
  void store.dispatch(resetValidateOtpData());
}

/** The road from a one-time code into the app. */
export function useOtpLogin() {
  const navigation = useAuthNavigation();
  const mobile = useAppSelector((state) => state.loginUsernameReducer.mobileNumber);
  const [code, setCode] = useState('');
  const [hasResent, setHasResent] = useState(false);
  // A moment on the server's clock, not a number of seconds; moving it makes `secondsToWait` count
  // again.
  const [mayResendAt, setMayResendAt] = useState(() => serverNow() + WAIT_MS.first);
  const secondsToWait = useCountdown(mayResendAt);
  // A code counts once: when what follows fails, only that is tried again.
  const session = useRef<LoginRoad['session']>(undefined);
  /** The code of a message that has come while another one is tried. */
  const newerCode = useRef('');
  useEffect(beginVisit, []);

  const redeem = async (entered: string, otpVia: string): Promise<void> => {
    if (!session.current) {
      // Emptied before the request, so whatever it holds afterwards came while this code was
      // tried.
      newerCode.current = '';
      const outcome = await redeemCode(mobile, entered, otpVia);
      const newer = newerCode.current;
      // If `1357` is refused and `2468` came meanwhile, the newer one is tried at once; an equal
      // code is not sent again.
      if (outcome.is === 'refused' && newer && newer !== entered)
        return redeem(newer, autoCaptured);
      // The page itself shows why a code is refused.
      if (outcome.is !== 'done') return tellUnsettled(outcome, () => setCode(''));
      // The spread gives an object even when there is no data, so the check above finds a session
      // at the next try and the code is not redeemed twice.
      session.current = { ...outcome.data };
    }
    await letPlayerOn({
      navigation,
      route: ROUTES.OTPScreen,
      logName: 'OTP_SCREEN',
      failureType: 'setCookieManagerAndNavigate',
      isNew: store.getState().managedSessionReducer.justRegistered,
      session: session.current,
    });
  };
  const verify = useOneAtATime(async (entered: string, otpVia: string) => {
    if (!entered) return;
    const message = ResourceController.get('Loader.Message.VerifyingOTP');
    await underLoader(() => redeem(entered, otpVia), message);
  });
  useReceivedCode((received) => {
    setCode(received);
    // Noted before `verify`, which may be busy with an earlier code; if it is free, `redeem`
    // empties this again.
    newerCode.current = received;
    reportToProduct('PhoneOTPAutoDetected');
    reportFill(AUTO_READ);
    void verify(received, autoCaptured);
  });

  const resend = useOneAtATime(async () => {
    reportToProduct('OtpResendClicked');
    setCode('');
    // On failure the method returns early: the wait is not renewed, so the player need not sit
    // through another one.
    const failure = await sendCode(() => store.dispatch(generateOtp(mobile)));
    if (failure) {
      tellReason(failure);
      Logger.write('Error occurred while resending OTP ', 'OTP Screen', failure);
      return;
    }
    await store.dispatch(resetValidateOtpData());
    setHasResent(true);
    setMayResendAt(serverNow() + WAIT_MS.afterResend);
    reportAction(actions.resendOTP);
  });

  return {
    mobile,
    code,
    setCode,
    secondsToWait,
    hasResent,
    reportFill,
    resend,
    verify: () => verify(code, manually),
  };
}
