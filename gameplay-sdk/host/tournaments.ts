/*
 * Takes a player into a tournament in two stages. The location is checked first, and a refusal
 * there ends the attempt; then the id and the limit on games are checked before the controller is
 * asked to join. The outcome is logged and passed on, and every stage reports through the one
 * `answer` that wraps the host's callback.
 */
import { GamesController } from '../engine/GamesController';
import { GAME_TYPE } from '../engine/protocol/enums';
import {
  CLEVERTAP_EVENTS_ACTIONS,
  CLEVERTAP_EVENTS_PROPERTIES,
  sdkAnalyticsEvents,
} from '../foundation/analytics/names';
import { getErrorMessage } from '../foundation/constants/errors';
import { SUBMIT_LOCATION_ACTIONS } from '../foundation/constants/host';
import { getSDKCallbacks, logClevertapEvent } from '../foundation/hostCallbacks';
import { type Answer, answering } from './answers';
import { answerJoin, refuseAtLimit } from './joinGames';
import { validateLocation } from './location';

export async function handleJoinTournament(tournamentId: number, answer: Answer) {
  if (!tournamentId) return answer(false, getErrorMessage('INVALID_INPUT'));
  // `refuseAtLimit` holds `answer` and gives the refusal itself, so answering here as well would
  // tell the caller twice.
  if (await refuseAtLimit(answer)) return;
  GamesController.joinTournament(tournamentId, (...outcome) => {
    const { success, failed } = CLEVERTAP_EVENTS_ACTIONS;
    logClevertapEvent(sdkAnalyticsEvents.StartTournament, {
      [CLEVERTAP_EVENTS_PROPERTIES.action]: outcome[0] ? success : failed,
    });
    // The whole outcome is passed on, while the log keeps only success or failure.
    answerJoin(answer, ...outcome);
  });
}

/** From inside a table the host's screens cannot show, so the SDK explains the permission itself. */
export const joinTournament = (callback: Answer, tournamentId: number, isFromInsideTable = false) =>
  answering(callback, async (answer) => {
    const question = {
      gameType: GAME_TYPE.tournament,
      action: SUBMIT_LOCATION_ACTIONS.joinTournament,
      getUserLocationPermissionResponse: isFromInsideTable
        ? undefined
        : getSDKCallbacks()?.getUserLocationPermissionResponse,
    };
    const mayJoin = await validateLocation(question, (refusal) => answer(false, refusal));
    if (mayJoin) await handleJoinTournament(tournamentId, answer);
  });
