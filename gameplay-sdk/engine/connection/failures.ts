import { Logger } from '../../foundation/logger';
import type { RequestName } from './messages';

/**
 * How the line to a game server can fail: the name of the failure, with its code and the words for
 * the player. Refusals of the server have a code of the server's instead of a name.
 */
export const CONNECTION_ERRORS = {
  NOT_CONNECTED: ['NOT_CONNECTED', 'You are offline. We are trying to reconnect.'],
  REQUEST_TIMEOUT: ['REQUEST_TIMEOUT', 'The game server did not answer. Please try again.'],
  /** The player may have the seat that they asked for, or get it yet. */
  SEAT_NOT_KNOWN_YET: ['SEAT_NOT_KNOWN_YET', 'Nobody knows yet whether there is a seat.'],
  /** The table shows by now what became of the question. */
  ANSWER_LOST: ['ANSWER_LOST', 'The answer of the game server got lost.'],
} as const;

export interface RequestError {
  message: string;
  name?: string;
  code?: number;
  /** 0 or less when the table that was asked for is gone. */
  tableId?: number;
}

/** True stands for a failure without details, false for a line that did not come up in time. */
export type Failure = RequestError | boolean;

/** What became of a request: exactly null as the failure when it was done. */
export type Answer<Reply> = [failure: Failure | null, reply?: Reply];

/** Called once for each request. */
export type Callback<Reply> = (...answer: Answer<Reply>) => void;

export const connectionError = (name: keyof typeof CONNECTION_ERRORS): RequestError => ({
  name,
  message: CONNECTION_ERRORS[name][1],
});

export const isConnectionError = (failure: Failure): failure is RequestError =>
  typeof failure === 'object' &&
  failure.name !== undefined &&
  Object.hasOwn(CONNECTION_ERRORS, failure.name);

/** Nobody knows then whether the server has heard the question. */
export const isCutOff = (failure: Failure | null): boolean =>
  failure === false || (failure !== null && isConnectionError(failure));

/** Whether the line was down when the answer should have come. */
export const isOffline = (failure: Failure | null): boolean =>
  typeof failure === 'object' && failure?.name === 'NOT_CONNECTED';

/** Whether only the answer is missing: the player sees at the table what became of it. */
export const isAnswerLost = (failure: Failure | null): boolean =>
  typeof failure === 'object' && failure?.name === 'ANSWER_LOST';

/** Whether the player has no seat at the table that was asked for, or there is no such table any more. */
export const isGone = (failure: Failure | null): boolean =>
  typeof failure === 'object' && failure?.tableId !== undefined && failure.tableId <= 0;

/** Answers to an offer: here `success` tells what the players agreed on. */
const AGREEMENTS: readonly RequestName[] = ['rematch', 'split'];

/** A server may refuse with an ordinary reply that says it was no success. */
export function refusalIn(name: RequestName, reply: object): RequestError | undefined {
  const { success, message = '' } = reply as { success?: boolean; message?: string };
  return success === false && !AGREEMENTS.includes(name) ? { message } : undefined;
}

/** Gives an answer to whoever asked; what they make of it is their own affair. */
export function callBack<Values extends unknown[]>(
  callback: ((...values: Values) => void) | undefined,
  ...values: Values
) {
  try {
    callback?.(...values);
  } catch (error) {
    Logger.write('The caller failed to take the answer: ', error);
  }
}
