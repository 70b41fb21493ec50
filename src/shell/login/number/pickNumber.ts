/*
 * Tries to get the player's number from the phone, so that it need not be typed. The
 * caller-identity service goes first, if remote config allows it, and its answer is checked by the
 * server; a number won this way carries a proof. If the service gives no usable answer, the
 * phone's own hint picker is asked, which gives a number without proof. A player who declines the
 * first offer is not shown the second. Failures in either step are logged and end as no number.
 */
import { ELK_LOG_TYPES } from '@/constants/reports';
import { TRUE_CALLER_ERROR_CODES } from '@/constants/serverCodes';
import { tellCleverTap } from '@/core/analytics';
import {
  ANALYTIC_EVENTS,
  ANALYTIC_EVENTS_ACTIONS,
  MIX_PANEL_ACTION_VALUE_CONSTANTS,
} from '@/core/analytics/events';
import { validateTrueProfile } from '@/core/api/authApi';
import { Logger } from '@/core/logger';
import { readRemoteBoolean } from '@/core/remoteConfig';
import { gressoClient, sulvaneFeatures } from '@/core/services/gressoClient';
import { type CallerIdentity, callerIdentityService } from '@/platform/callerIdentity';
import { phoneNumberHintPicker } from '@/platform/phoneNumberHint';
import { store } from '@/store';
import { underLoader } from '@/utils/underLoader';
import { USER_NUMBER_ENTER_TYPES } from '../loginConstants';
import { reportToProduct } from '../report';
import { withoutCountry } from './mobileNumber';

const actions = ANALYTIC_EVENTS_ACTIONS.CleverTap;
const { androidPopupScene, TruecallerPopupShown } = ANALYTIC_EVENTS.CleverTap;

/** A number that the player did not have to type. */
export interface PickedNumber {
  /**
   * Ten digits without +91 when it was picked. usePhoneLogin also keeps typed text in this shape,
   * and there it may be empty or incomplete.
   */
  number: string;
  /** Proves whose number it is, so that no code has to be sent. */
  proof?: { identity: CallerIdentity; firstName?: string };
}

/** Lets the phone name its own number; gives nothing when the player shall type it. */
export async function pickNumber(): Promise<PickedNumber | undefined> {
  Logger.write('USERINPUT_SCREEN', 'Signup Screen');
  if (readRemoteBoolean('enable_truecaller_v1')) {
    const answer = await askCallerIdentity(store.getState().langReducer.appLanguage);
    // Three answers are told apart: 'declined' ends the search, a number is used, and undefined
    // moves on to the hint.
    if (answer === 'declined') return undefined;
    if (answer) return answer;
  }
  return askForHint();
}

const { userClickUseAnotherNumber } = TRUE_CALLER_ERROR_CODES;
/**
 * Error codes that count as the player's own refusal; any other code falls through to the hint.
 * The unknown type lets includes take whatever the service sends.
 */
const declinedCodes: readonly unknown[] = [2, 13, userClickUseAnotherNumber];

async function askCallerIdentity(language: string): Promise<PickedNumber | 'declined' | undefined> {
  try {
    // Without a service on this phone the result is undefined, the same as having no answer.
    const identity = await callerIdentityService()?.requestTrueProfile(language);
    if (!identity) return undefined;
    // The await matters: without it a rejected check would escape this catch, and the hint would
    // not be tried.
    if (identity.success) return await verify(identity);
    const { errorCode } = identity;
    if (errorCode) Logger.write('USERINPUT_SCREEN Truecaller error', errorCode);
    if (!declinedCodes.includes(errorCode)) return undefined;

    tellCleverTap(TruecallerPopupShown, {
      action: actions.NoMobileNumberSelected,
      TruecallerErrorCode: `TruecallerErrorCode_${errorCode}`,
    });
    reportToProduct('TruecallerPopupShown', {
      action: MIX_PANEL_ACTION_VALUE_CONSTANTS.noMobileNumberSelected,
    });
    // Code 2, for example, sends just the two events above, while asking for another number adds
    // this third one.
    if (errorCode === userClickUseAnotherNumber) {
      reportToProduct('TruecallerPopUpAnotherMobileOptionSelected');
    }
    return 'declined';
  } catch (error) {
    Logger.write('USERINPUT_SCREEN', error);
    return undefined;
  }
}

/** Only the server can tell whether the service has really signed this, and for which number. */
async function verify(identity: CallerIdentity): Promise<PickedNumber | undefined> {
  tellCleverTap(TruecallerPopupShown, { action: actions.MobileNumberSelected });
  reportToProduct('TruecallerPopupShown', {
    action: MIX_PANEL_ACTION_VALUE_CONSTANTS.mobileNumberSelected,
  });
  const { data } = await underLoader(() => store.dispatch(validateTrueProfile(identity)));
  // The number is taken from the server's answer, not from the phone's. One that is not +91 with
  // ten digits gives undefined, and the hint gets its turn.
  const number = withoutCountry(data.phoneNumber);
  if (!number) return undefined;
  reportToProduct('TruecallerPopUpNumberSelected', { MobileNumber: number });
  return { number, proof: { identity, firstName: data.firstName } };
}

async function askForHint(): Promise<PickedNumber | undefined> {
  const picker = phoneNumberHintPicker();
  if (!picker) return undefined;
  try {
    // "+911234567890" becomes "1234567890"; a number with another country code ends here without
    // an event.
    const number = withoutCountry(await picker.requestPhoneNumberHint());
    if (!number) return undefined;
    tellCleverTap(androidPopupScene, { action: actions.numberSelected });
    reportToProduct('AndroidPopupScene', { action: actions.numberSelected });
    // Reported at once, since logInByPhone leaves out hints when it starts without a press.
    reportToProduct('UserEnteredPhoneNumber', {
      phoneNumberEntered: USER_NUMBER_ENTER_TYPES.androidPopUp,
    });
    return { number };
  } catch (error) {
    Logger.write('USERINPUT_SCREEN', error);
    tellCleverTap(androidPopupScene, { action: actionAfter(error) });
    return undefined;
  }
}

/**
 * Turns the picker's failure into an analytics action. An unknown message, or a thrown value that
 * is no Error, counts as a closed picker; the null pointer case is also logged and recorded.
 */
function actionAfter(error: unknown): string {
  const message = error instanceof Error ? error.message : '';
  if (message === 'NONE_OF_THE_ABOVE') return actions.noneOfTheAbove;
  if (message !== 'NULL_POINTER_EXCEPTION_DETECTED') return actions.mobilePickerClosed;
  Logger.writeToELK(ELK_LOG_TYPES.hintPkrNullPtrException, 'Hint Picker Null Pointer Exception');
  gressoClient.recordSulvaneEvents(sulvaneFeatures.hintPkrNullPtrException);
  return actions.nullPointerExceptionDetected;
}
