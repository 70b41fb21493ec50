/** Flows under which a failed position request is counted. */
export const LOCATION_FLOW_FOR_BRIVO = {
  default: 1,
  addCashPacks: 11,
  withdrawal: 12,
  joinGame: 13,
  dlcDetails: 14,
  registrationGift: 15,
  privateTableItem: 16,
  scratchCardsHistory: 17,
  spinTheWheelHistory: 18,
  surpriseLobbyPopup: 19,
  wowSpinTheWheel: 20,
  wowScratchCard: 21,
} as const;

/**
 * `emptyState` is 0, hence falsy, and it is the one type without an entry in the map of names
 * below.
 */
export const LOCATION_PERMISSION_POP_UP_TYPE = {
  emptyState: 0,
  getLocation: 1,
  gotToSetting: 2,
  bannedStateLocation: 3,
  unableToGetLocation: 4,
} as const;

/** The names are analytics vocabulary: the banned-state popup reports "locationUnknown". */
export const LOCATION_POP_UP_TYPE_TO_POP_UP_NAME = {
  [LOCATION_PERMISSION_POP_UP_TYPE.getLocation]: 'locationAccess',
  [LOCATION_PERMISSION_POP_UP_TYPE.gotToSetting]: 'locationDenied',
  [LOCATION_PERMISSION_POP_UP_TYPE.bannedStateLocation]: 'locationUnknown',
  [LOCATION_PERMISSION_POP_UP_TYPE.unableToGetLocation]: 'locationUnavailable',
} as const;

/**
 * `gamePlay` has the value "gameplay", all in small letters; the other values equal their keys.
 */
export const LOCATION_POP_SCREEN_NAME = {
  addCash: 'addCash',
  spinWheel: 'spinWheel',
  scratchCard: 'scratchCard',
  tournament: 'tournament',
  withdrawalCash: 'withdrawalCash',
  reward: 'reward',
  gamePlay: 'gameplay',
} as const;

export const LOCATION_PERMISSION_FLEXIBLE_TEXT_TYPE = {
  getLocationText: 'getLocationText',
  getUnableLocationPermissionText: 'getUnableLocationPermissionText',
  getUnableLocationPermissionHeaderText: 'getUnableLocationPermissionHeaderText',
} as const;

/**
 * Texts, though two keys also occur in `LOCATION_PERMISSION_POP_UP_TYPE`: `unableToGetLocation` is
 * 4 there and a string here, so the two tables can't be compared with each other.
 */
export const LOCATION_PERMISSION_ERROR_MESSAGES = {
  unableToGetLocation: 'unableToGetLocation',
  openSettings: 'openSettings',
  bannedStateLocation: 'bannedStateLocation',
  locationModalClosed: 'locationModalClosed',
} as const;

/** What the location popup is asked to show. */
export interface LocationPrompt {
  /**
   * One of the numbers 0 to 4, taken from the table itself, so a type added there is accepted here
   * at once.
   */
  type: (typeof LOCATION_PERMISSION_POP_UP_TYPE)[keyof typeof LOCATION_PERMISSION_POP_UP_TYPE];
  /**
   * Takes the values of the table, not its keys: "gameplay" fits and "gamePlay" does not compile.
   */
  screenName?: (typeof LOCATION_POP_SCREEN_NAME)[keyof typeof LOCATION_POP_SCREEN_NAME];
  /** The state whose law bars play for money. */
  bannedState?: string;
}
