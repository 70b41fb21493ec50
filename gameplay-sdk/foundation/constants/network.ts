import { buildConfig } from '@/platform/build';
import { UI_REQUEST_EVENTS } from '../../engine/protocol/names';
import { GAME_PLAY, GET_PRIVATE_TABLE_DETAILS } from './actionTypes';

/** Round trips in milliseconds: up to the first is a strong network, from the second on a weak one. */
export const NETWORK_STRENGTH = {
  HIGH_STRENGTH_LATENCY_UPPER_BOUND: 100,
  LOW_STRENGTH_LATENCY_LOWER_BOUND: 200,
} as const;
export const NETWORK_STRENGTH_ENUMS = { HIGH: 'HIGH', MEDIUM: 'MEDIUM', LOW: 'LOW' } as const;
export type StrengthClass = keyof typeof NETWORK_STRENGTH_ENUMS;

export interface NetworkStrength {
  latency: number;
  strengthClass: StrengthClass;
}

/** What a failed probe counts as. */
export const NETWORK_ERROR_STRENGTH: NetworkStrength = {
  latency: NETWORK_STRENGTH.LOW_STRENGTH_LATENCY_LOWER_BOUND,
  strengthClass: NETWORK_STRENGTH_ENUMS.LOW,
};

export const LATENCY_CHECK_API_BASEURL = buildConfig.hosts.cdn;
export const LATENCY_CHECK_API_URL = '/papi/ping-pong';

/** Requests whose failure says nothing about the connection. */
export const REQUESTS_TO_IGNORE_FOR_NETWORK_CONNECTIVITY: readonly string[] = [
  UI_REQUEST_EVENTS.requestGetDiscardedCards,
  UI_REQUEST_EVENTS.requestGetCardsToMelds,
  UI_REQUEST_EVENTS.requestSendNewCardGrouping,
  UI_REQUEST_EVENTS.requestGetGameDetails,
];

export const VEXA_SDK_CONNECTION_STATUS = {
  connected: 'connected',
  connecting: 'connecting',
  disconnected: 'disconnected',
} as const;
export type VexaConnectionStatus = keyof typeof VEXA_SDK_CONNECTION_STATUS;

/** The REST actions whose requests and outcomes are logged. */
export const API_LOGGER_MAP = {
  [GAME_PLAY.gameTableInfo]: 'game_table_info',
  [GAME_PLAY.tipsConfig]: 'game_tips_config',
  [GET_PRIVATE_TABLE_DETAILS]: 'get_private_table',
} as const;

/** The table requests whose refusals are logged. */
export const REQUEST_CALLBACK_ERROR_LOGGER_MAP = {
  [UI_REQUEST_EVENTS.requestDropAndMovePlayer]: 'requestDropAndMove',
  [UI_REQUEST_EVENTS.requestRematch]: 'requestRematch',
  [UI_REQUEST_EVENTS.requestSendDeclare]: 'requestSendDeclare',
  [UI_REQUEST_EVENTS.requestShowCards]: 'requestShowCards',
  [UI_REQUEST_EVENTS.requestLeaveTable]: 'requestLeaveTable',
  [UI_REQUEST_EVENTS.requestSendNewCardGrouping]: 'requestSendNewCardGrouping',
} as const;
