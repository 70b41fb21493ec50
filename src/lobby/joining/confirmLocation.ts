/*
 * Finds out whether the player may join a game for money from where they are. confirmLocation
 * first secures the permission, then checkPosition reads the position and has the server judge it;
 * undefined means yes, and a refusal says what stands in the way. refusalOf picks the form of that
 * refusal: with the new popup it carries a message that explainRefusal uses as a key, otherwise
 * mostly a code.
 */
import {
  LOCATION_FLOW_FOR_BRIVO,
  LOCATION_PERMISSION_ERROR_MESSAGES,
  LOCATION_POP_SCREEN_NAME,
} from '@/constants/location';
import { ELK_LOG_TYPES } from '@/constants/reports';
import { CUSTOM_JOIN_GAME_ERROR_CODES } from '@/constants/serverCodes';
import { analyticManager } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { isSuccess } from '@/core/api/firstError';
import { SUBMIT_LOCATION_ACTIONS, submitLocation } from '@/core/api/userApi';
import { UserInfo } from '@/core/identity/userInfo';
import { Logger } from '@/core/logger';
import { gressoClient } from '@/core/services/gressoClient';
import type { Position } from '@/platform/position';
import { getLocationPermissionNewUIEnabled } from '@/sdk-host/featureGates';
import { store } from '@/store';
import { getAppLocationConfigFromStore } from '@/store/selectors';
import { LocationPermissionCheck, RequestLocationPermission } from '@/utils/permissions';
import { GetLocation } from '@/utils/position';
import type { JoinRefusal } from './explainRefusal';

const { CleverTapEvents, MixPanelEvents } = analyticManager;
const { openSettings, unableToGetLocation, bannedStateLocation } =
  LOCATION_PERMISSION_ERROR_MESSAGES;
const codes = CUSTOM_JOIN_GAME_ERROR_CODES;

/** The app's own location popup is told what to say; without it the refusal has a code. */
const refusalOf = (withPopup: JoinRefusal, otherwise: JoinRefusal): JoinRefusal =>
  getLocationPermissionNewUIEnabled() ? withPopup : otherwise;

/**
 * A permission that already exists returns early and sends no event. Otherwise the event follows
 * the player's answer, whatever it was.
 */
async function mayReadPosition(screenName: string): Promise<boolean> {
  if (await LocationPermissionCheck()) return true;
  const isGranted = await RequestLocationPermission({
    locationPermissionNewUIEnabled: getLocationPermissionNewUIEnabled(),
    screenName: LOCATION_POP_SCREEN_NAME.gamePlay,
    logMixPanelEvents: MixPanelEvents.recordEventMixPanel,
  });
  MixPanelEvents.recordEventMixPanel(ANALYTIC_EVENTS.MixPanel.LocationPermissionCheck, {
    screenName,
  });
  return isGranted;
}

/**
 * Hands a failure back as a value, so checkPosition can tell both outcomes apart with instanceof
 * and needs no try of its own.
 */
async function findPosition(isRetry: boolean): Promise<Position | Error> {
  const startedAt = Date.now();
  try {
    const position = await GetLocation(isRetry, LOCATION_FLOW_FOR_BRIVO.joinGame);
    const seconds = (Date.now() - startedAt) / 1000;
    Logger.write(
      `Time taken to fetch location in joinGame is ${seconds}sec with disableCache flag as ${isRetry}`,
    );
    return position;
  } catch (error) {
    gressoClient.joinGameLocationFetchFailed();
    const text = 'joinGameLocationFetchFailed: joinGame';
    Logger.writeToELK(ELK_LOG_TYPES.joinGameLocationFetch, text, error);
    // Whatever was thrown, the caller must get a real Error, or its instanceof test would take the
    // value for a position and read coords from it.
    return error instanceof Error ? error : new Error('');
  }
}

/** Whether the player may play for money where they are; a first no may rest on an old position. */
async function checkPosition(
  screenName: string,
  isRetry = false,
): Promise<JoinRefusal | undefined> {
  const position = await findPosition(isRetry);
  if (position instanceof Error) {
    const { message } = position;
    return refusalOf(
      { message: unableToGetLocation },
      { code: codes.geoLocationGeoError, message },
    );
  }
  const { latitude, longitude, accuracy } = position.coords;
  const verdict = await store.dispatch(
    submitLocation(latitude, longitude, accuracy, SUBMIT_LOCATION_ACTIONS.playGame),
  );
  // The server gave no verdict here, so the popup speaks of a position that could not be found,
  // not of a barred place. Without the popup the refusal stays empty.
  if (!isSuccess(verdict)) return refusalOf({ message: unableToGetLocation }, {});
  const { isAllowed, state } = verdict.data;
  if (isAllowed) return undefined;

  const { useRecursionFlow, delayInRecursionFlow } = getAppLocationConfigFromStore();
  // A first no waits delayInRecursionFlow milliseconds and is then checked again. The retry passes
  // isRetry as true, which asks for a fresh position and also ends the recursion, so there are at
  // most two checks. The events below are thus recorded for the final no alone.
  if (useRecursionFlow && !isRetry) {
    await new Promise((resolve) => setTimeout(resolve, delayInRecursionFlow));
    return checkPosition(screenName, true);
  }
  CleverTapEvents.recordEvent(ANALYTIC_EVENTS.CleverTap.LocationOnGameplayForBannedUser, {
    userId: UserInfo.getInstance().getUserId(),
  });
  MixPanelEvents.recordEventMixPanel(ANALYTIC_EVENTS.MixPanel.BannedStateBlock, {
    state,
    screenName,
  });
  return refusalOf({ message: bannedStateLocation, state }, { code: codes.UserNotAllowedDetails });
}

/** What speaks against play for money where the player is; nothing if they may. */
export async function confirmLocation(screenName: string): Promise<JoinRefusal | undefined> {
  if (await mayReadPosition(screenName)) return checkPosition(screenName);
  return refusalOf({ message: openSettings }, { code: codes.locationPermissionDenied });
}
