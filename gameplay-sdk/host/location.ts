import { readPosition } from '@/platform/position';
import { type SubmitLocationAction, sdkUserApi } from '../api/sdkUserApi';
import { GAME_TYPE, type GameType } from '../engine/protocol/enums';
import { ConfigController } from '../foundation/config/ConfigController';
import { getErrorMessage, SDK_EVENTS, type SdkError } from '../foundation/constants/errors';
import { LOCATION_REQUEST_TIMEOUT } from '../foundation/constants/limits';
import { logClevertapEvent, logMixpanelEvents, sdkErrorHandler } from '../foundation/hostCallbacks';
import { sdkLocale } from '../foundation/locale/sdkLocale';
import { Logger } from '../foundation/logger';
import type { RefusalReply } from '../foundation/refusal';
import {
  LocationPermissionCheck,
  type LocationPrompts,
  RequestLocationPermission,
} from './permissions';

// The host has often looked just before, and a phone may need long to find itself once more.
const POSITION_LASTS_MS = 60_000;

/** Whoever was refused may try again from elsewhere, so their next position is measured anew. */
let wasBarred = false;

export const GetLocation = () =>
  readPosition({
    enableHighAccuracy: false,
    timeout: LOCATION_REQUEST_TIMEOUT,
    maximumAge: wasBarred ? undefined : POSITION_LASTS_MS,
  });

/** What a host that draws the location prompts itself is told in place of the SDK's refusals. */
const BRAND_REFUSALS = {
  MISSING_LOCATION_PERMISSIONS: 'USER_DECLINE_LOCATION_PERMISSION',
  TRY_AGAIN: 'UNABLE_TO_GET_LOCATION',
  GAMEPLAY_LOCATION_CHECK_FAILED: 'BANNED_LOCATION',
} as const;

const refusalOf = (code: keyof typeof BRAND_REFUSALS, message: string): SdkError =>
  ConfigController.getBrandLocationPermissionHandlingEnabled()
    ? getErrorMessage(BRAND_REFUSALS[code])
    : getErrorMessage(code, message);

type Refuse = (refusal: RefusalReply) => void;

interface LocationQuestion {
  gameType: GameType;
  action: SubmitLocationAction;
  /** By which operators find in the log what came of a question at the table. */
  place?: string;
  getUserLocationPermissionResponse?: LocationPrompts['getUserLocationPermissionResponse'];
}

async function mayReadPosition({
  gameType,
  getUserLocationPermissionResponse,
}: LocationQuestion): Promise<boolean> {
  const isGranted = await LocationPermissionCheck();
  Logger.write('LocationPermissionCheck completed with response ', isGranted);
  if (isGranted) return true;
  const response = await RequestLocationPermission(logMixpanelEvents, gameType, {
    brandLocationPermissionHandlingEnabled:
      ConfigController.getBrandLocationPermissionHandlingEnabled(),
    getUserLocationPermissionResponse,
  });
  Logger.write('RequestLocationPermission completed with response ', response);
  return response;
}

async function findPosition(question: LocationQuestion, refuse: Refuse) {
  if (!(await mayReadPosition(question))) {
    refuse(
      refusalOf(
        'MISSING_LOCATION_PERMISSIONS',
        'Please grant location permissions before joining game',
      ),
    );
    logClevertapEvent(SDK_EVENTS.MISSING_LOCATION_PERMISSIONS, {});
    return null;
  }
  Logger.write('Reading user geo location.');
  try {
    const { coords } = await GetLocation();
    Logger.write('User geo location was read.');
    return coords;
  } catch (error) {
    const { place } = question;
    const text = place && `${place}, GeoLocation() promise rejected with error`;
    Logger.write(text || 'Failed to read geo location with error: ', error);
    const refusal = refusalOf('TRY_AGAIN', (error as Error).message);
    // A table that the line does not bring has the same name.
    if (refusal.name === 'TRY_AGAIN') refusal.code = 'LOCATION_NOT_FOUND';
    refuse(refusal);
    sdkErrorHandler(SDK_EVENTS.TRY_AGAIN);
    return null;
  }
}

/**
 * Whether the player may play for money from where they are. Unless they may, `refuse` has been
 * called once with the reason.
 */
export async function validateLocation(
  question: LocationQuestion,
  refuse: Refuse,
): Promise<boolean> {
  if (question.gameType === GAME_TYPE.practice) return true;
  const position = ConfigController.getHostPosition() ?? (await findPosition(question, refuse));
  if (!position) return false;

  let reasons: RefusalReply = null;
  const { latitude, longitude, accuracy } = position;
  const verdict = await sdkUserApi
    .storeSubmitLocation(`${latitude}`, `${longitude}`, `${accuracy}`, question.action)
    .then(({ data }) => data)
    .catch((error) => {
      const { place } = question;
      const text = place && `${place}, acSubmitLocation promise rejected with error`;
      Logger.write(text || 'Failed to validate user location with error: ', error);
      if (Array.isArray(error)) reasons = error;
      return null;
    });
  if (!verdict) {
    sdkErrorHandler(SDK_EVENTS.TRY_AGAIN);
    // The position is known; it is the server that could not judge it, or says why it does not.
    refuse(reasons ?? getErrorMessage('INTERNAL_ERROR', 'Failed to validate user location'));
    return false;
  }
  Logger.write('Gameplay location check result. IsAllowed: ', verdict.isAllowed);
  wasBarred = !verdict.isAllowed;
  if (verdict.isAllowed) return true;
  const refusal = refusalOf(
    'GAMEPLAY_LOCATION_CHECK_FAILED',
    sdkLocale.get('Alert.Text.UserNotAllowedDetails'),
  );
  refusal.state = verdict.state;
  refuse(refusal);
  logClevertapEvent(SDK_EVENTS.GAMEPLAY_LOCATION_CHECK_FAILED, {});
  return false;
}
