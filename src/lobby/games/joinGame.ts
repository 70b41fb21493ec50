/*
 * Carries a join from the tap to the SDK, and reports the outcome through the answer callback. A
 * game for money first needs permission to read the position, then a position, then the server's
 * consent to play there; a practice game skips all three. Each of these steps returns a refusal or
 * undefined, and undefined means go on. After that the number of joined games is checked, a free
 * variant is claimed, and the SDK takes over the callback. Anything thrown on the way ends as a
 * plain no.
 */
import { type Answer, GamesController } from '@gameplay-sdk';
import { ELK_LOG_TYPES } from '@/constants/appIdentity';
import { MAX_PARALLEL_GAME_LIMIT } from '@/constants/limits';
import {
  LOCATION_FLOW_FOR_BRIVO,
  LOCATION_PERMISSION_ERROR_MESSAGES,
  LOCATION_POP_SCREEN_NAME,
} from '@/constants/location';
import { CUSTOM_JOIN_GAME_ERROR_CODES } from '@/constants/serverCodes';
import { claimFreeVariants } from '@/core/actions/rewardActions';
import { SUBMIT_LOCATION_ACTIONS, submitLocation } from '@/core/actions/userActions';
import { analyticManager } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { isSuccess } from '@/core/api/firstError';
import { UserInfo } from '@/core/identity/userInfo';
import { Logger } from '@/core/logger';
import { gressoClient } from '@/core/services/gressoClient';
import type { Position } from '@/platform/position';
import { getLocationPermissionNewUIEnabled } from '@/sdk-host/featureGates';
import { getRummyGameSDKInstance } from '@/sdk-host/SdkInitializer';
import { store } from '@/store';
import {
  getAppLocationConfigFromStore,
  getGameplayRoomReducerProperties,
  getJoinGameProperties,
  type JoinGameProperties,
} from '@/store/selectors';
import { LocationPermissionCheck, RequestLocationPermission } from '@/utils/permissions';
import { GetLocation } from '@/utils/position';

const { CleverTapEvents, MixPanelEvents } = analyticManager;
const { StartGame, LocationOnGameplayForBannedUser } = ANALYTIC_EVENTS.CleverTap;
const { openSettings, unableToGetLocation, bannedStateLocation } =
  LOCATION_PERMISSION_ERROR_MESSAGES;
const codes = CUSTOM_JOIN_GAME_ERROR_CODES;

/** Why there is no seat: by the code of a server or of the app, by the SDK's name, or by the message. */
export interface JoinRefusal {
  code?: number;
  name?: string;
  message?: string;
  /** The state whose law bars play for money. */
  state?: string;
  data?: { voterIdGeoState?: string };
}

/** The app's own location popup is told what to say; without it the refusal has a code. */
const refusalOf = (withPopup: JoinRefusal, otherwise: JoinRefusal): JoinRefusal =>
  getLocationPermissionNewUIEnabled() ? withPopup : otherwise;

/**
 * Asks the player only if permission has not been given yet. The event is recorded after the
 * request, whether it was granted or not.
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
 * A failure comes back as an Error value and not as a throw, so checkPosition can make a refusal
 * of it that names the location as the cause. Thrown further, it would end in the general catch of
 * handleJoinGame without a reason.
 */
async function findPosition(isRetry: boolean): Promise<Position | Error> {
  const startedAt = Date.now();
  try {
    // On a retry the flag asks for a fresh position; the log line below calls it disableCache.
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
    // Something thrown that is not an Error is replaced by one, because checkPosition tells
    // failure from success by instanceof.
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
  // Without the popup the refusal is an empty object. That is still truthy, so handleJoinGame
  // turns the player away and does not take it for consent.
  if (!isSuccess(verdict)) return refusalOf({ message: unableToGetLocation }, {});
  const { isAllowed, state } = verdict.data;
  if (isAllowed) return undefined;

  const { useRecursionFlow, delayInRecursionFlow } = getAppLocationConfigFromStore();
  // The second call passes true, so there is one retry at most. The wait before it comes from the
  // app's configuration, and the events for a banned state below are recorded for the final no
  // alone.
  if (useRecursionFlow && !isRetry) {
    await new Promise((resolve) => setTimeout(resolve, delayInRecursionFlow));
    return checkPosition(screenName, true);
  }
  CleverTapEvents.recordEvent(LocationOnGameplayForBannedUser, {
    userId: UserInfo.getInstance().getUserId(),
  });
  MixPanelEvents.recordEventMixPanel(ANALYTIC_EVENTS.MixPanel.BannedStateBlock, {
    state,
    screenName,
  });
  return refusalOf({ message: bannedStateLocation, state }, { code: codes.UserNotAllowedDetails });
}

/**
 * Permission comes first, because without it there is no position to ask for. The refusal differs
 * too: here the player is sent to the settings, while checkPosition speaks of the place itself.
 */
async function confirmLocation(screenName: string): Promise<JoinRefusal | undefined> {
  if (await mayReadPosition(screenName)) return checkPosition(screenName);
  return refusalOf({ message: openSettings }, { code: codes.locationPermissionDenied });
}

/**
 * Runs once nothing about the location stands in the way. It answers by itself when there is no
 * room or no SDK, and otherwise leaves the answer to the SDK.
 */
async function takeSeat(variantId: number, game: JoinGameProperties, answer: Answer) {
  const { data } = await GamesController.getJoinedGames();
  // The limit counts games already joined. With a limit of 3, a player in 2 games may join another
  // and a player in 3 may not.
  if (Object.keys(data.games ?? {}).length >= MAX_PARALLEL_GAME_LIMIT) {
    return answer(false, { code: codes.joinedGamesThreshold });
  }
  // Not awaited, so storing the last choice does not hold up the join.
  void GamesController.setGameTypeVariantInAsyncStorage(game.gameType, game.currentGameVariant);
  // Awaited, so the claim is through before the SDK asks for the seat. It stands after the limit
  // check, and a player with too many games does not claim anything.
  if (game.isFreeVariant) await store.dispatch(claimFreeVariants(variantId));
  const sdk = await getRummyGameSDKInstance();
  if (sdk) await sdk.joinGame(answer, variantId);
  else answer(false);
}

/**
 * Takes the player to a seat in a game, if nothing speaks against it. `answer` is called once; a
 * refusal comes as a `JoinRefusal`.
 */
export async function handleJoinGame(
  variantId: number,
  screenName: string,
  answer: Answer,
): Promise<void> {
  const game = getJoinGameProperties(variantId);
  if (!game) return answer(false, { code: codes.gameNotFound });
  // Recorded before the checks that follow, so it counts attempts and not seats taken.
  CleverTapEvents.recordEvent(StartGame, {
    variantId,
    cashGame: !game.isPractice,
    isRapidVariant: !!game.isRapid,
  });
  // Tested before the location, so a player who is connected elsewhere is not asked for a
  // permission first.
  if (getGameplayRoomReducerProperties().isDoubleWindowVisible) {
    return answer(false, { code: codes.connectedFromAnotherDevice });
  }
  try {
    const refusal = game.isPractice ? undefined : await confirmLocation(screenName);
    if (refusal) answer(false, refusal);
    else await takeSeat(variantId, game, answer);
  } catch (error) {
    const text = 'games (Velquaron), inside joinGame, getJoinedGames() promise rejected';
    Logger.write(text, error);
    // The cause goes to the log, and the caller gets a no without a refusal, which it must be able
    // to take.
    answer(false);
  }
}
