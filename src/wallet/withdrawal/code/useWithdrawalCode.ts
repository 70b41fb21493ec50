/*
 * Holds the state of the code screen and carries a code through to its outcome. A code enters from
 * the field, the clipboard or a text message; verify hands it to confirmWithdrawal, and the
 * outcome either opens the details of the withdrawal or becomes a note. Resend asks for another
 * code and starts the wait again. Both actions run one at a time and under the loader.
 */
import { useEffect, useState } from 'react';
import { useOpenScreen } from '@/components/useOpenScreen';
import { NAVIGATION_SOURCE } from '@/constants/payments';
import { ELK_LOG_TYPES } from '@/constants/reports';
import { ROUTES } from '@/constants/routes';
import { TIMER_30_SECS } from '@/constants/timing';
import { tellCleverTap } from '@/core/analytics';
import { ANALYTIC_EVENTS, ANALYTIC_EVENTS_ACTIONS } from '@/core/analytics/events';
import { getUserDetails, getUserSummary } from '@/core/api/userApi';
import { Logger } from '@/core/logger';
import { gressoClient } from '@/core/services/gressoClient';
import { serverNow } from '@/foundation/serverClock';
import { useCountdown } from '@/foundation/useCountdown';
import { fromHere } from '@/location/fromHere';
import { LOCATION_OCCASIONS } from '@/location/occasions';
import { copyText, readClipboard } from '@/platform/clipboard';
import { store, useAppDispatch } from '@/store';
import { useReceivedCode } from '@/ui/codeInput/useReceivedCode';
import { noop } from '@/utils/callbacks';
import { sendCode } from '@/utils/sendCode';
import { tellReason } from '@/utils/tellReason';
import { underLoader } from '@/utils/underLoader';
import { useOneAtATime } from '@/utils/useOneAtATime';
import { confirmWithdrawal, withdrawalToConfirm } from '../placeWithdrawal';
import { useOutcomeNote } from '../useOutcomeNote';
import { generateWithdrawOTP, resetVerifyOtpData, verifyWithdrawOTP } from '../withdrawalApi';

export const CODE_LENGTH = 4;
/**
 * Fixed to four digits independently of CODE_LENGTH, so the two have to change together. The
 * anchors refuse longer text: 4321 passes, 43210 and 12.5 do not.
 */
const isCode = /^\d{4}$/;

/**
 * A moment in milliseconds on the server's clock, not a number of seconds left. This keeps the
 * wait right after time spent in another app.
 */
const inHalfAMinute = () => serverNow() + TIMER_30_SECS * 1000;

/**
 * A failure to clear is ignored, as nothing on the screen depends on it.
 */
export const emptyClipboard = (): void => {
  copyText('').catch(noop);
};

async function takeFromClipboard(): Promise<string> {
  // An unreadable clipboard counts as an empty one.
  const text = await readClipboard().catch(() => '');
  if (!isCode.test(text)) return '';
  // Cleared only after the text proved to be a code, so anything else the player copied stays.
  // Clearing also keeps a used code from being picked up at the next visit.
  emptyClipboard();
  return text;
}

const spendCode = (code: string) =>
  confirmWithdrawal(code, {
    // The request id comes from confirmWithdrawal and has to be passed on unchanged: after a lost
    // answer, the same code goes out again under the same id.
    send: (requestId, wish) =>
      store.dispatch(
        fromHere(LOCATION_OCCASIONS.withdrawal, verifyWithdrawOTP(code, wish, requestId)),
      ),
    onAnimationMissing: (failure) =>
      Logger.write('WITHDRAW_OTP_SCREEN', 'Log - Withdraw Lottie fetch failed', failure),
  });

function reportPlaced(): void {
  tellCleverTap(ANALYTIC_EVENTS.CleverTap.withdrawalOtp, {
    action: ANALYTIC_EVENTS_ACTIONS.CleverTap.withdrawalVerifyOtpSuccess,
  });
  gressoClient.withdrawalPlaced();
  Logger.writeToELK(ELK_LOG_TYPES.withdrawal, 'withdrawalPlaced: WithdrawOTP');
}

/** The road from the code in a text message to a placed withdrawal. */
export function useWithdrawalCode() {
  const dispatch = useAppDispatch();
  const openScreen = useOpenScreen();
  const { note, setNote, tell } = useOutcomeNote();
  const [code, setCode] = useState('');
  // The function itself is passed, so the moment is worked out once on mount and not at each
  // render.
  const [mayResendAt, setMayResendAt] = useState(inHalfAMinute);
  const secondsToWait = useCountdown(mayResendAt);

  useEffect(() => {
    Logger.write('WITHDRAW_OTP_SCREEN', 'Log - Withdraw OTP Screen');
    dispatch(getUserDetails()).catch(noop);
    // An empty result is skipped, so it can't wipe a code that came in meanwhile.
    void takeFromClipboard().then((found) => found && setCode(found));
  }, [dispatch]);
  useReceivedCode(setCode);

  // A second tap during a running attempt is dropped, so one code isn't sent twice.
  const verify = useOneAtATime(() =>
    underLoader(async () => {
      // Failures of the request come back as an outcome to tell, such as a refusal or an unknown
      // fate, and are handled below.
      const outcome = await spendCode(code);
      if (outcome.is === 'placed') {
        // A code counts once.
        setCode('');
        reportPlaced();
        await dispatch(resetVerifyOtpData());
      }
      // Placed without a withdrawal means that the request went through but its details couldn't
      // be read. There is nothing to open then, so the player gets a note, though the code is
      // already cleared and the success reported.
      if (outcome.is !== 'placed' || !outcome.withdrawal) {
        tell(outcome);
        // The money may have gone, or the server refuses because there is less of it by now.
        void dispatch(getUserSummary());
        return;
      }
      openScreen(ROUTES.WithdrawalTxnDetails, {
        transactionDetails: outcome.withdrawal,
        source: NAVIGATION_SOURCE.withdrawalOtp,
      });
      // Awaited after the details screen is opened, so this attempt ends only once the outcome has
      // closed.
      await outcome.close();
    }),
  );

  // The code seen here is the one from the tap. If the field held 1234 then and a message brings
  // 9876 before the answer, 9876 stays; an unchanged 1234 is cleared.
  const resend = useOneAtATime(() =>
    underLoader(async () => {
      const failure = await sendCode(() => dispatch(generateWithdrawOTP(withdrawalToConfirm())));
      // The old code, note and expired wait stay as they are, so the player can try again at once.
      if (failure) return tellReason(failure);
      setMayResendAt(inHalfAMinute());
      // The message may have come before this answer.
      setCode((present) => (present === code ? '' : present));
      setNote(undefined);
    }),
  );

  return {
    code,
    // Only typing removes the note; a code from a message or the clipboard is set directly and
    // leaves it standing.
    typeCode: (typed: string) => {
      setCode(typed);
      setNote(undefined);
    },
    note,
    secondsToWait,
    verify,
    resend,
  };
}
