import type { Settled } from '@/foundation/http/settle';
import { getErrorMessage } from './constants/errors';
import type { ApiError } from './http/types';

/** Why something was refused: by a server's code, by the SDK's own name for it, or in words. */
export interface Refusal {
  code?: number | string;
  name?: string;
  message?: string;
  /** The state whose law bars play for money. */
  state?: string;
  data?: { voterIdGeoState?: string } | null;
}

/** How a refusal arrives: a request has a list of errors, everything else one record or none. */
export type RefusalReply = Refusal | ApiError[] | null;

/** What became of something that was asked for: what was found, or why it was refused. */
export type Outcome<Found, Reason = RefusalReply> =
  [isSuccess: true, found: Found] | [isSuccess: false, refusal: Reason];

/** The first reason counts. */
export const readRefusal = (reply: RefusalReply): Refusal =>
  (Array.isArray(reply) ? reply[0] : reply) ?? {};

/** The same for who waits for an answer of the SDK. */
export function toOutcome<Data>(settled: Settled<Data>): Outcome<Data | undefined, Refusal> {
  switch (settled.is) {
    case 'done':
      return [true, settled.data];
    case 'refused':
      return [false, readRefusal([...settled.errors])];
    default:
      return [false, getErrorMessage(settled.is === 'notDone' ? 'NOT_DONE' : 'NOT_KNOWN_YET')];
  }
}
