/*
 * Checks and requests the phone's permissions, explaining to the player where needed why the app
 * wants them. A request first reads the present state: "denied" can still be asked for, while
 * "blocked" leads to an explanation or the settings instead, though phone calls and contacts are
 * asked for even then. The exported checks and requests pass through `orRefused`, so a failure
 * reads as false; `askForPhoneCalls` is the exception and rejects. The calendar requests have a
 * third result, null, for a blocked permission.
 */
import { LOCATION_PERMISSION_POP_UP_TYPE, type LocationPrompt } from '@/constants/location';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import ResourceController from '@/locale';
import { showAlert } from '@/platform/alert';
import {
  checkPermission,
  openSettings,
  type PermissionName,
  requestPermission,
} from '@/platform/permissions';
import { noop } from './callbacks';
import { getUserLocationPermissionResponse } from './position';

/** An alert with one button, which is the only way out. */
export async function ShowNeedPermissionAlert(
  title: string,
  message: string,
  buttonText = 'Proceed',
): Promise<true> {
  // The answer is dropped, since the alert has one button and cannot be dismissed; waiting for it
  // keeps the next step from starting over an open alert.
  await showAlert({
    title,
    message,
    buttons: [{ text: buttonText, key: 'proceed' }],
    dismissable: false,
  });
  return true;
}

const explain = (header: string, details: string): Promise<true> =>
  ShowNeedPermissionAlert(
    ResourceController.get(`Permissions.Text.${header}`),
    ResourceController.get(`Permissions.Text.${details}`),
  );

/** Whatever goes wrong while asking counts as a refusal. */
async function orRefused<Answer>(answer: Promise<Answer>): Promise<Answer | false> {
  try {
    // The `await` matters: a promise returned as it is would reject outside this `try`, and the
    // caller would get the error instead of false.
    return await answer;
  } catch {
    return false;
  }
}

/**
 * Gives a function, so the phone is read again at each call and a change made in the settings is
 * noticed. "denied" and "blocked" both read as false.
 */
const isGranted = (name: PermissionName) => (): Promise<boolean> =>
  orRefused(checkPermission(name).then((state) => state === 'granted'));

export const LocationPermissionCheck = isGranted('location');
export const ExternalStoragePermissionCheck = isGranted('storage');
export const PhoneCallPermissionCheck = isGranted('phone');
export const CameraPermissionCheck = isGranted('camera');
export const ContactPermissionCheck = isGranted('contacts');
export const CalendarReadPermissionCheck = isGranted('calendarRead');
export const CalendarWritePermissionCheck = isGranted('calendarWrite');

/** The player may stay in the settings for as long as they like. */
const openSettingsMeanwhile = (): void => {
  // Nobody waits for this promise, so `orRefused` cannot catch its failure; without the `catch` it
  // would be an unhandled rejection.
  openSettings().catch(noop);
};

const ask = async (name: PermissionName): Promise<boolean> =>
  (await requestPermission(name)) === 'granted';

interface LocationRequestOptions {
  /** Explains through the app's own popup in place of the system alert. */
  locationPermissionNewUIEnabled?: boolean;
  screenName?: LocationPrompt['screenName'];
  logMixPanelEvents?: (event: string, properties: Record<string, unknown>) => void;
}

async function requestLocation(options: LocationRequestOptions): Promise<boolean> {
  const { locationPermissionNewUIEnabled: hasPopup, screenName, logMixPanelEvents } = options;
  const { getLocation, gotToSetting } = LOCATION_PERMISSION_POP_UP_TYPE;
  const openPopup = (type: LocationPrompt['type']) =>
    getUserLocationPermissionResponse({ type, screenName });
  const header = 'LocationPermissionRationaleHeader';

  // Once blocked, the system's question is skipped. With the popup enabled the popup takes the
  // place of both the alert and the direct call to open the settings.
  if ((await checkPermission('location')) === 'blocked') {
    if (hasPopup) {
      await openPopup(gotToSetting);
    } else {
      await explain(header, 'LocationPermissionDeniedRationaleDetails');
      await openSettings();
    }
    // The state is not read again here, so this is false even if the player has just allowed it in
    // the settings; a later check finds that out.
    return false;
  }

  // The explanation comes before the system's question. Closing the popup rejects, which leaves
  // this method here, so the phone does not ask and neither event is logged.
  if (hasPopup) await openPopup(getLocation);
  else await explain(header, 'NeedLocationPermissionRationaleDetails');

  const { LocationAccessAndroidNativeScreenShown, LocationAccessAndroidNativeScreenResponse } =
    ANALYTIC_EVENTS.MixPanel;
  // Logged before the wait and the response after it, so a request that rejects leaves the first
  // event without the second.
  logMixPanelEvents?.(LocationAccessAndroidNativeScreenShown, { screenName });
  const response = await requestPermission('location');
  logMixPanelEvents?.(LocationAccessAndroidNativeScreenResponse, { screenName, response });

  if (response === 'granted') return true;
  // Follows a fresh refusal, "denied" as well as "blocked". The result is false whatever the
  // player does with this popup, but it is held back until the popup settles.
  if (hasPopup) await openPopup(gotToSetting);
  return false;
}

/** Closing the popup rejects it, which counts as a refusal like any other. */
export const RequestLocationPermission = (options: LocationRequestOptions = {}): Promise<boolean> =>
  orRefused(requestLocation(options));

/** For what the player has just asked for: no explanation, unless the phone won't ask any more. */
async function requestForUpload(name: 'storage' | 'camera'): Promise<boolean> {
  const state = await checkPermission(name);
  if (state === 'denied') return ask(name);
  if (state === 'blocked') {
    // Builds the text keys from the name: "camera" gives `CameraPermissionRationaleHeader` and
    // `CameraPermissionDeniedRationaleDetails`. Renaming those texts breaks this without a type
    // error here.
    const kind = name === 'storage' ? 'Storage' : 'Camera';
    await explain(`${kind}PermissionRationaleHeader`, `${kind}PermissionDeniedRationaleDetails`);
    openSettingsMeanwhile();
  }
  // A permission that is already granted ends here too, so true means that this very request was
  // granted. Callers that want to know the present state use the matching check.
  return false;
}

export const RequestExternalStoragePermission = (): Promise<boolean> =>
  orRefused(requestForUpload('storage'));

export const RequestCameraPermission = (): Promise<boolean> =>
  orRefused(requestForUpload('camera'));

async function requestWithReason(
  name: PermissionName,
  header: string,
  reason: string,
  deniedReason: string,
): Promise<boolean> {
  // There is no return in this branch: a blocked permission gives an alert, the settings, a second
  // alert and then the system's question. The settings are not waited for, so the second alert
  // follows at once.
  if ((await checkPermission(name)) === 'blocked') {
    await explain(header, deniedReason);
    openSettingsMeanwhile();
  }
  await explain(header, reason);
  return ask(name);
}

/** Rejects where the phone could not even ask: that is no answer of the player's. */
export const askForPhoneCalls = (): Promise<boolean> =>
  requestWithReason(
    'phone',
    'PhonePermissionRationaleHeader',
    'PhonePermissionRationaleDetails',
    'MakeAndManagePhonecallsPermissionDeniedRationaleDetails',
  );

/**
 * Takes the same steps as `askForPhoneCalls`, but its caller cannot tell a failing phone from a
 * player who said no.
 */
export const RequestPhoneCallPermission = (): Promise<boolean> => orRefused(askForPhoneCalls());

export const RequestContactPermission = (): Promise<boolean> =>
  orRefused(
    requestWithReason(
      'contacts',
      'PermissionRationaleHeader',
      'PermissionRationaleDetails',
      'ContactsPermissionDeniedRationaleDetails',
    ),
  );

/** Null once only the settings can change it; they are then open. */
async function requestCalendar(name: 'calendarRead' | 'calendarWrite'): Promise<boolean | null> {
  // Asks without any explanation. Unlike the upload requests it also asks when the permission is
  // already granted, and then passes on the phone's answer.
  if ((await checkPermission(name)) !== 'blocked') return ask(name);
  await openSettings();
  // Reached once the settings have opened; if opening them fails, the exported requests give false
  // instead of null.
  return null;
}

export const RequestCalendarReadPermission = (): Promise<boolean | null> =>
  orRefused(requestCalendar('calendarRead'));

export const RequestCalendarWritePermission = (): Promise<boolean | null> =>
  orRefused(requestCalendar('calendarWrite'));

/**
 * Asks for what is still missing, writing before reading. With both missing and both blocked, the
 * settings open once and the result is null, because reading is not tried after writing has
 * failed.
 */
export async function RequestCalendarPermissions(
  isReadGranted: boolean,
  isWriteGranted: boolean,
): Promise<boolean | null> {
  const write = isWriteGranted || (await RequestCalendarWritePermission());
  // Hands on false and null unchanged, so the caller can still tell a refusal from a trip to the
  // settings.
  if (!write) return write;
  return isReadGranted || RequestCalendarReadPermission();
}
