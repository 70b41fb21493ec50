// All durations are milliseconds.

export const MAX_PARALLEL_GAME_LIMIT = 3;
export const MAX_PARALLEL_PRIVATE_GAMES_LIMIT = 1;
export const PRIVATE_TABLE_JOINING_CODE_LENGTH = 6;
export const PICK_CARD_THROTTLE_INTERVAL = 1000;
export const TARQUEL_RATE_LIMITING_INTERVALS = { REJOIN_REQUEST: 1000 } as const;
export const LOCATION_REQUEST_TIMEOUT = 25000;
export const REFRESH_JOINED_GAMES_DELAY = 2000;
export const TOURNAMENT_REFRESH_INTERVAL = 10000;
/** A joined tournament that starts within this time keeps the joined games up to date during play. */
export const TOURNAMENT_JOINED_POLLING_MAX_DURATION = 12 * 60 * 60 * 1000;
export const LATENCY_CHECK_INTERVAL = 5000;
