import { lookUp } from '@/foundation/lookUp';
import { MAX_PARALLEL_GAME_LIMIT } from './limits';

/**
 * Every refusal of the SDK itself, with its text. The host tells the last three apart by their
 * texts, so those must not change by a single character.
 */
export const SDK_ERROR_CODES = {
  INVALID_INPUT: 'Please check the provided inputs',
  MISSING_LOCATION_PERMISSIONS: 'Location permissions are required before joining game',
  GAMEPLAY_LOCATION_CHECK_FAILED: 'User is not allowed to play rummy based on the device location',
  MAX_PARALLEL_GAME_LIMIT: `You already have ${MAX_PARALLEL_GAME_LIMIT} ongoing game`,
  AUTH_FAILED: "You're not authorized to use Rummy Game SDK",
  TRY_AGAIN: 'We are trying to connect. Please check internet connection and try again',
  USER_BLOCKED: 'This user is blocked to use Rummy Game SDK',
  NOT_DONE: 'The answer got lost, and nothing was done',
  NOT_KNOWN_YET: 'The answer got lost, and nobody knows yet what was done',
  USER_DECLINE_LOCATION_PERMISSION: 'user closes the allow location permission pop up',
  UNABLE_TO_GET_LOCATION: 'won,t able to fetch user Coordinates',
  BANNED_LOCATION: 'user is from banned location',
} as const;

/** What the SDK tells analytics and the host's error relay of its operations. */
export const SDK_EVENTS = {
  AUTH_FAILURE: 'Auth_Failure',
  USER_BLOCKED: 'UserBlocked',
  MISSING_LOCATION_PERMISSIONS: 'MissingLocationPermissions',
  GAMEPLAY_LOCATION_CHECK_FAILED: 'LocationCheckFailed',
  INVALID_INPUT: 'InvalidInput',
  TRY_AGAIN: 'TryAgain',
  MAX_PARALLEL_GAME_LIMIT: 'MaxParallelGameLimitReached',
} as const;

/** What a native host that embeds the SDK asks of it. */
export const SDK_NATIVE_EVENTS = {
  INIT: 'sdkInit',
  JOIN_GAME: 'sdkJoinGame',
  RESUME_GAME: 'sdkResumeGame',
  GET_REAL_GAMES: 'sdkGetRealGames',
  GET_PRACTICE_GAMES: 'sdkGetPracticeGames',
  GET_JOINED_GAMES: 'sdkGetJoinedGames',
} as const;

/** A refusal of the SDK. As a text it reads "name: message". */
export class SdkError extends Error {
  /** The state whose law bars the player from games for money. */
  state?: string;
  /** Tells apart what hosts know by one name. */
  code?: 'LOCATION_NOT_FOUND';

  constructor(
    override readonly name: string,
    message: string,
  ) {
    super(message);
  }

  toJSON() {
    return { name: this.name, message: this.message };
  }
}

/** The refusal of a code, with the given text or else the code's own. */
export function getErrorMessage(code: string, message?: string | null): SdkError {
  return new SdkError(code, message || (lookUp(SDK_ERROR_CODES, code) ?? ''));
}
