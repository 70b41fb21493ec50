import { showAlert } from '@/platform/alert';
import {
  checkPermission,
  openSettings,
  type PermissionName,
  requestPermission,
} from '@/platform/permissions';
import { type GameType, REVERSE_GAME_TYPE_MAPING } from '../engine/protocol/enums';
import { MIXPANEL_EVENTS } from '../foundation/analytics/names';
import { LOCATION_PERMISSION_TYPE } from '../foundation/constants/host';
import type { SDKCallbacks } from '../foundation/hostCallbacks';
import { sdkLocale } from '../foundation/locale/sdkLocale';

const checkOf = (name: PermissionName) => async (): Promise<boolean> => {
  try {
    return (await checkPermission(name)) === 'granted';
  } catch {
    return false;
  }
};

export const LocationPermissionCheck = checkOf('location');
export const CameraPermissionCheck = checkOf('liveCamera');
export const RecordAudioPermissionCheck = checkOf('microphone');

/** Asks the player; where the system no longer does, it shows them the settings. */
const requestOf =
  (name: PermissionName) =>
  async (showSettings: () => Promise<void> = openSettings): Promise<boolean> => {
    try {
      const state = await checkPermission(name);
      if (state !== 'blocked') {
        return state === 'granted' || (await requestPermission(name)) === 'granted';
      }
      await showSettings();
    } catch {
      // Whatever went wrong, the permission is not there.
    }
    return false;
  };

export const RequestCameraPermission = requestOf('liveCamera');
export const RequestRecordAudioPermission = requestOf('microphone');

/** The button is the only way on. */
export async function ShowNeedPermissionAlert(title: string, message: string, button = 'Proceed') {
  await showAlert({
    title,
    message,
    buttons: [{ text: button, key: 'proceed' }],
    dismissable: false,
  });
  return true;
}

type Explain = (title: string, message: string) => Promise<unknown>;

let explainAtTable: Explain | undefined;

/**
 * Lets the table on screen explain a permission in its own way, since a move of the player's must not
 * wait for an alert. A rejection means that they said no. The answer ends it.
 */
export function explainPermissionsBy(explain: Explain): () => void {
  explainAtTable = explain;
  return () => {
    explainAtTable = undefined;
  };
}

export interface LocationPrompts {
  brandLocationPermissionHandlingEnabled?: boolean;
  /** The host's own screens, shown in place of the SDK's alerts while the switch above is on. */
  getUserLocationPermissionResponse?: SDKCallbacks['getUserLocationPermissionResponse'];
}

/** Rejects when the player says no. Only the table can be told no. */
export const explainPermission: Explain = (title, message) =>
  (explainAtTable ?? ShowNeedPermissionAlert)(title, message);

/** Explains why the position is needed, then asks for it. True when it may be read. */
export async function RequestLocationPermission(
  record: SDKCallbacks['logMixpanelEvent'],
  gameType: GameType,
  prompts: LocationPrompts = {},
): Promise<boolean> {
  const askHost = prompts.brandLocationPermissionHandlingEnabled
    ? prompts.getUserLocationPermissionResponse
    : undefined;
  const explain = (type: number, textKey: string): Promise<unknown> =>
    askHost
      ? askHost({ type, winType: gameType })
      : explainPermission(
          sdkLocale.get('Permissions.Text.PermissionRationaleHeader'),
          sdkLocale.get(textKey),
        );
  const { getLocation, gotToSetting } = LOCATION_PERMISSION_TYPE;
  const screenName = REVERSE_GAME_TYPE_MAPING[gameType];

  try {
    const state = await checkPermission('location');
    if (state === 'granted') return true;
    if (state === 'blocked') {
      await explain(
        gotToSetting,
        'Permissions.Text.PreciseLocationPermissionDeniedRationaleDetails',
      );
      // The settings would take the player away from a running game.
      if (!askHost && !explainAtTable) await openSettings();
      return false;
    }

    await explain(getLocation, 'Permissions.Text.PreciseLocationPermissionRationaleDetails');
    record?.(MIXPANEL_EVENTS.LocationAccessAndroidNativeScreenShown, { screenName });
    const response = await requestPermission('location');
    record?.(MIXPANEL_EVENTS.LocationAccessAndroidNativeScreenResponse, { screenName, response });
    if (response === 'granted') return true;
    await askHost?.({ type: gotToSetting, winType: gameType });
  } catch {
    // The host says no by failing, and a player who was not asked has not agreed.
  }
  return false;
}
