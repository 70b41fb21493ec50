import type { GamePushes } from './pushes';
import type { GameRequests } from './requests';

export interface ClientToServerEvents {
  request: (request: GameRequest, answer: (answer: GameAnswer) => void) => void;
}

export interface ServerToClientEvents {
  /** The connection is accepted and requests are taken. Sent once for each connection. */
  ready: () => void;
  push: (push: GamePush) => void;
}

/** The query of the connection's address. */
export interface ConnectionQuery {
  sessionId: string;
  deviceId: string;
  brandId: string;
  platform: string;
  appVersion: string;
  /** From a window that was pushed aside: it is let in only when no other one is there. */
  givesWay?: 'true';
}

export type RequestName = keyof GameRequests;
export type RequestFields<Name extends RequestName> = GameRequests[Name]['fields'];
export type RequestReply<Name extends RequestName> = GameRequests[Name]['reply'];

export type GameRequest = {
  [Name in RequestName]: { id: string; name: Name; fields: RequestFields<Name> };
}[RequestName];

export type GameAnswer<Name extends RequestName = RequestName> =
  | {
      reply: RequestReply<Name>;
      sentAt: number;
      /**
       * The number of the table's last push before this answer. When the app has seen a later one,
       * the answer was overtaken and what it says about the table is old.
       */
      sequence?: number;
    }
  | { refusal: Refusal };

/** Why the server did not do what it was asked. The message may be shown to the player. */
export interface Refusal {
  code: number;
  message: string;
  /** 0 when the table that was asked for is gone. */
  tableId?: number;
}

export const REFUSAL_CODES = {
  badRequest: 1000,
  notYourTurn: 1001,
  notAtTable: 1002,
  cardNotInHand: 1003,
  discardNotAllowed: 1005,
  finishNotAllowed: 1022,
  dropNotAllowed: 1023,
  declareInvalidCardSet: 1035,
  pickNotAllowedAlreadyPicked: 1056,
  offerNotOpen: 1060,
  leaveNotAllowed: 1061,
  tableGone: 1070,
  userBlocked: 403,
  userBlockedDueToKyc: 1403,
  insufficientBalance: 5000,
  tooManyTables: 230001,
  sessionExpired: 100003,
  serverError: 500,
} as const;

export type PushName = keyof GamePushes;

export type GamePush = {
  [Name in PushName]: {
    name: Name;
    /** 0 for news about the connection itself, which is not numbered. */
    tableId: number;
    sequence: number;
    sentAt: number;
    record: GamePushes[Name];
  };
}[PushName];
