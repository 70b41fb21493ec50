/*
 * Turns whatever a failed join brought back into a text for the player and a flag for how firmly
 * to show it. Two tables map codes and names to text keys, and the table in which a reason is
 * found decides the flag. A blocked player's own message from the refusal goes before both tables.
 */
import { TARQUEL_ERROR_CODES } from '@gameplay-sdk';
import { MAX_PARALLEL_GAME_LIMIT } from '@/constants/limits';
import { CUSTOM_JOIN_GAME_ERROR_CODES } from '@/constants/serverCodes';
import ResourceController, { formatText } from '@/locale';
import { lookUp } from '@/utils/lookUp';

interface Refusal {
  code?: number;
  name?: string;
  message?: string;
}

/**
 * Two kinds of running verification share this text.
 */
const inProgress = 'AddressVerification.Modal.VerificationInProgressDecVoterId';

/** These the player has to read at leisure: something must be done before they can play. */
const obstacles: Readonly<Record<number | string, string>> = {
  [TARQUEL_ERROR_CODES.userBlockedDueToKYC]: 'Global.Text.VerifyKYCToPlayGame',
  [TARQUEL_ERROR_CODES.addressVerificationRequired]: 'AddressVerification.Modal.GamePlay.Dec',
  [TARQUEL_ERROR_CODES.voterIdVerificationInProgress]: inProgress,
  [TARQUEL_ERROR_CODES.aadharVerificationInProgress]: inProgress,
  [TARQUEL_ERROR_CODES.panVerificationInProgress]:
    'AddressVerification.Modal.VerificationInProgressDecVoterAfterPan',
  [TARQUEL_ERROR_CODES.addressFromBannedState]: 'Alert.Text.UserNotAllowedDetails',
  GAMEPLAY_LOCATION_CHECK_FAILED: 'Alert.Text.UserNotAllowedDetails',
};

/**
 * Bracketed keys are numeric codes. The plain ones are names, so MAX_PARALLEL_GAME_LIMIT here is
 * the literal word and not the imported number.
 */
const hints: Readonly<Record<number | string, string>> = {
  [TARQUEL_ERROR_CODES.requestInProcess]: 'Alert.Text.GameJoinBeforeRateLimitTimeout',
  [CUSTOM_JOIN_GAME_ERROR_CODES.connectedFromAnotherDevice]:
    'LobbyScreen.Text.ConnectedFromAnotherDeviceAlert',
  MISSING_LOCATION_PERMISSIONS: 'LobbyScreen.Text.LocationPermissionDeniedMessage',
  MAX_PARALLEL_GAME_LIMIT: 'LobbyScreen.Text.JoinedGamesThreshWarning',
};

/** Says why a join was refused, and whether that takes more than a passing hint. */
export function explainRefusal(refusal: unknown): { text: string; isObstacle: boolean } {
  // The cast checks nothing at run time. A missing refusal becomes an empty object, so the code
  // below ends at the general text instead of throwing.
  const { code, name, message } = (refusal ?? {}) as Refusal;
  if (code === TARQUEL_ERROR_CODES.userBlocked && message) {
    return { text: message, isObstacle: true };
  }
  // The name counts only when there is no code. A refusal with an unknown code and a known name
  // gets the general text.
  const reason = code ?? name;
  const obstacle = lookUp(obstacles, reason);
  const key = obstacle ?? lookUp(hints, reason) ?? 'Alert.Text.TryingToConnectTryAgain';
  // The limit is handed to the formatter for every text, whichever key was chosen.
  return {
    text: formatText(ResourceController.get(key), MAX_PARALLEL_GAME_LIMIT),
    isObstacle: !!obstacle,
  };
}
