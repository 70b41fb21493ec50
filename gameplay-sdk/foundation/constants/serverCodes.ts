/** Refusals of the game server and of the game and table requests. */
export const TARQUEL_ERROR_CODES = {
  requestInProcess: 400,
  userBlocked: 403,
  PICK_NOT_ALLOWED_ALREADY_PICKED: 1056,
  DISCARD_NOT_ALLOWED_STATE: 1005,
  FINISH_NOT_APPLICABLE_ON_CURRENT_STATE: 1022,
  DECLARE_INVALID_CARD_SET: 1035,
  sessionExpired: 100003,
  userBlockedDueToKYC: 1403,
  insufficientBalance: 5000,
  addressVerificationRequired: 2044,
  voterIdVerificationInProgress: 2045,
  panVerificationInProgress: 2046,
  addressFromBannedState: 2047,
  aadharVerificationInProgress: 2048,
} as const;

/** Refusals that the join paths make themselves, in a range apart from the server's. */
export const CUSTOM_JOIN_GAME_ERROR_CODES = {
  joinedGamesThreshold: 230001,
  connectedFromAnotherDevice: 230002,
  locationPermissionDenied: 230003,
  UserNotAllowedDetails: 230004,
  geoLocationGeoError: 230005,
  gameNotFound: 230006,
} as const;

export const TOURNAMENT_JOIN_ERROR_CODES = {
  insufficientBalanceToJoin: 3001,
  ticketNotAvailableToJoin: 3002,
  entryRestrictedDueToExclFreeTrn: 3007,
} as const;

/** On either of these the audio and video room has to be initialised again. */
export const VEXA_SDK_ERROR_CODES = {
  authorizationError: 10005,
  refreshTokenDataError: 30004,
} as const;

/** No private table has the code that was looked up. The server sends this one as a text. */
export const PRIVATE_TABLE_INVALID_TOKEN_ERROR_CODE = '3300';

export { NETWORK_ERROR_MESSAGE as REQUEST_NETWORK_ERROR_MESSAGE } from '@/foundation/http/sendRequest';
