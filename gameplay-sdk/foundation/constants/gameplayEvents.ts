import { namesOf } from '@/foundation/namesOf';
import { SERVER_RESPONSE_TYPE } from '../../engine/protocol/names';

/** What the SDK reports to its host as an anomaly. */
export const ANOMALY_FEATURES = namesOf([
  'tableStuck',
  'doubleWindow',
  'gameJoinFailureGameItemsZodozODE',
  'handDeckError',
]);

export const GAME_ANALYTICS_EVENTS = namesOf([
  'gameTableLaunched',
  'gameStateChange',
  'declareResponse',
]);

export const SENTRY_GAMEPLAY_TAGS = { isInGameplay: true } as const;

export const GAMEPLAY_SOUND_KEYS = namesOf([
  'CardPick',
  'TossWin',
  'MyPlayerTurn',
  'OtherPlayerTurn',
  'graceTimer',
  'playerDrop',
  'otherPlayerDeclare',
  'playerWon',
]);
export type GameplaySoundKey = keyof typeof GAMEPLAY_SOUND_KEYS;

// Flags kept for each table: whether a sound may play, the open deck may show its new card, and
// the seats may run their animations.
export const SHOULD_PLAY_SOUND = 'shouldPlaySound';
export const UPDATE_OPEN_DECK_CARD = 'updateOpenDeckCard';
export const SHOULD_RUN_PLAYER_ANIMATION = 'shouldRunPlayerAnimation';

/** The replies after which the seats may run their animations. */
export const REQUESTS_FOR_RUNNING_PLAYER_ANIMATION: readonly string[] = [
  SERVER_RESPONSE_TYPE.table_data_response,
  SERVER_RESPONSE_TYPE.table_data_tournament_response,
  SERVER_RESPONSE_TYPE.start_game_response,
  SERVER_RESPONSE_TYPE.moveb_response,
  SERVER_RESPONSE_TYPE.discard_card_response,
  SERVER_RESPONSE_TYPE.discardb_response,
  SERVER_RESPONSE_TYPE.finish_response,
  SERVER_RESPONSE_TYPE.finishb_response,
  SERVER_RESPONSE_TYPE.dropb_response,
  SERVER_RESPONSE_TYPE.declare_response,
  SERVER_RESPONSE_TYPE.declareb_response,
];
