/*
 * Defines the typed bus that joins the table screens and the engine. Requests and responses travel
 * as separate events, split further by subject: table, room, split offer and hand. `EngineEvents`
 * ties each event name to its payload, and inside a payload `requestType` or `eventName` tells the
 * variants apart. Most requests can carry a callback for their own result.
 */
import { namesOf } from '@/foundation/namesOf';
import type { ANOMALY_FEATURES } from '../foundation/constants/gameplayEvents';
import { createEmitter } from '../foundation/createEmitter';
import type { Callback } from './connection/failures';
import type { CardGroups, GameSettings, MeldsResult, SplitRecord } from './connection/messages';
import type { GameTableStateName } from './protocol/enums';
import type { TableReply } from './records/tableReplies';
import type { TableRequest } from './tableRequests';

/**
 * A new event needs its name here and its payload in `EngineEvents`.
 */
export const EM_EVENTS = namesOf([
  'processUIResponse',
  'processRoomResponse',
  'processUIRequest',
  'processRoomRequest',
  'processSplitResponse',
  'processSplitRequest',
  'processHandDeckRequest',
  'reportAnomaly',
  'processGameAnalyticsEvent',
]);

/** News of a table. The response type is the name of a push, or empty for a table that was asked for. */
export interface TableEvent {
  responseType: string;
  url?: string;
  /** The chaos tester takes it away from news that shall get lost. */
  tableId?: number;
  data: TableReply;
}

export interface RoomEvent {
  responseType: string;
  url: string;
  data: { type?: string; isInitialized?: boolean; message?: string };
}

/**
 * Needs no `responseType`, since `data` has just one shape on this event.
 */
export interface SplitEvent {
  url?: string;
  tableId?: number;
  data: SplitRecord;
}

/**
 * Checking `requestType` narrows the request to its own fields and callback; `WSUrl` is required
 * for each variant.
 */
export type RoomRequest = { WSUrl: string } & (
  | { requestType: 'requestJoinTable'; variantId: number; callback?: Callback<unknown> }
  | { requestType: 'requestGetMySettings'; callback?: Callback<GameSettings> }
  | {
      requestType: 'requestUpdateMySettings';
      /**
       * May hold just some settings, whereas the server's `updateMySettings` takes the full set
       * except `chatConfig`.
       */
      data: Partial<GameSettings>;
      callback?: Callback<GameSettings>;
    }
);

export interface SplitRequest {
  requestType: 'requestSplit';
  tableId: number;
  accept: boolean;
  /**
   * `accept` must be given even when this is true and the offer is only looked at.
   */
  viewOnly: boolean;
  callback?: Callback<SplitRecord>;
}

export type HandDeckRequest = { tableId: number; cards: CardGroups } & (
  | { requestType: 'requestSendNewCardGrouping'; callback?: Callback<{ myCards: CardGroups }> }
  | {
      requestType: 'requestGetCardsToMelds';
      joker: string;
      winRule: string;
      fullDropPoints: number;
      /**
       * Partial, so a receiver has to cope with `points` or `melds` being absent.
       */
      callback?: Callback<Partial<MeldsResult>>;
    }
);

/**
 * A launch names no table; the other two events share one shape, in which `isDeclareValid` may be
 * left out.
 */
export type GameAnalyticsEvent =
  | { eventName: 'gameTableLaunched' }
  | {
      eventName: 'gameStateChange' | 'declareResponse';
      tableId: number;
      currentState: GameTableStateName;
      variantType: number;
      isDeclareValid?: boolean;
    };

export interface EngineEvents {
  processUIResponse: TableEvent;
  processRoomResponse: RoomEvent;
  processUIRequest: TableRequest;
  processRoomRequest: RoomRequest;
  processSplitResponse: SplitEvent;
  processSplitRequest: SplitRequest;
  processHandDeckRequest: HandDeckRequest;
  /**
   * The feature is a key of `ANOMALY_FEATURES`, not its value; the constant is imported for its
   * type alone.
   */
  reportAnomaly: { anomalyFeature: keyof typeof ANOMALY_FEATURES; tableId: number };
  processGameAnalyticsEvent: GameAnalyticsEvent;
}

/** Between the table screens and the engine: requests go in, news of the game server come out. */
export const engineBus = createEmitter<EngineEvents>('engineBus');
