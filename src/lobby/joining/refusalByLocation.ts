/*
 * Turns a verdict on the player's location into a refusal of play, or into undefined when play may
 * go on. Both exported functions end in the same translation: one merely finds the verdict for a
 * given occasion, the other is fixed to joining a game, can take a verdict that was asked for
 * earlier, and reports it first. For a missing permission, a barred state and a missing position
 * the shape depends on the occasion: a message if it speaks by popup, otherwise a code.
 */
import type { Refusal } from '@gameplay-sdk';
import { LOCATION_PERMISSION_ERROR_MESSAGES } from '@/constants/location';
import { ELK_LOG_TYPES } from '@/constants/reports';
import { CUSTOM_JOIN_GAME_ERROR_CODES } from '@/constants/serverCodes';
import { tellCleverTap, tellMixPanel } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { UserInfo } from '@/core/identity/UserInfo';
import { Logger } from '@/core/logger';
import { gressoClient } from '@/core/services/gressoClient';
import { findVerdict, type LocationVerdict, speaksByPopup } from '@/location/checkLocation';
import { LOCATION_OCCASIONS, type LocationOccasion } from '@/location/occasions';
import { LOCATION_CHECK_REFUSALS } from './explainRefusal';

const { openSettings, unableToGetLocation, bannedStateLocation } =
  LOCATION_PERMISSION_ERROR_MESSAGES;
const codes = CUSTOM_JOIN_GAME_ERROR_CODES;

function report(verdict: LocationVerdict, screenName: string): void {
  // Two answers leave a trace here, barred and noPosition; the others pass unreported.
  if (verdict.answer === 'barred') {
    tellCleverTap(ANALYTIC_EVENTS.CleverTap.LocationOnGameplayForBannedUser, {
      userId: UserInfo.getInstance().getUserId(),
    });
    tellMixPanel(ANALYTIC_EVENTS.MixPanel.BannedStateBlock, {
      state: verdict.state,
      screenName,
    });
  }
  if (verdict.answer === 'noPosition') {
    gressoClient.joinGameLocationFetchFailed();
    const text = 'joinGameLocationFetchFailed: joinGame';
    Logger.writeToELK(ELK_LOG_TYPES.joinGameLocationFetch, text, verdict.error);
  }
}

/** The app's own location popup is told what to say; without it the refusal has a code. */
function toRefusal(verdict: LocationVerdict, hasPopup: boolean): Refusal | undefined {
  switch (verdict.answer) {
    case 'allowed':
      return undefined;
    case 'noPermission':
      return hasPopup ? { message: openSettings } : { code: codes.locationPermissionDenied };
    case 'barred':
      return hasPopup
        ? { message: bannedStateLocation, state: verdict.state }
        : { code: codes.UserNotAllowedDetails };
    case 'noPosition':
      return hasPopup
        ? { message: unableToGetLocation }
        : { code: codes.geoLocationGeoError, message: verdict.error.message };
    // An empty object is still a refusal. handleJoinGame tests it for truth, so this stops the
    // join although it carries neither code nor message; undefined would let the player in.
    case 'noConnection':
      return {};
    // The answer itself is the key here, so a new kind of verdict without its own case needs an
    // entry in LOCATION_CHECK_REFUSALS.
    default:
      return { name: LOCATION_CHECK_REFUSALS[verdict.answer] };
  }
}

/** What speaks against play for money where the player is; nothing if they may. */
export const refusalByLocation = async (occasion: LocationOccasion): Promise<Refusal | undefined> =>
  toRefusal(await findVerdict(occasion), speaksByPopup(occasion));

/** The same for a tap on Play, which is reported. It may have been asked ahead. */
export async function refusalOfPlay(
  screenName: string,
  ahead?: Promise<LocationVerdict | undefined>,
): Promise<Refusal | undefined> {
  const occasion = LOCATION_OCCASIONS.joinGame;
  const onAnswer = () =>
    tellMixPanel(ANALYTIC_EVENTS.MixPanel.LocationPermissionCheck, { screenName });
  // No early verdict, or one that resolves to undefined, leads to a fresh check, and only that
  // check is given onAnswer. A rejected early promise doesn't fall back: it goes on to the caller.
  const verdict = (await ahead) ?? (await findVerdict(occasion, { onAnswer }));
  report(verdict, screenName);
  return toRefusal(verdict, speaksByPopup(occasion));
}
