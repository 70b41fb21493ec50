import { within } from '@/platform/within';
import { withoutWordOfTheLine } from './followRequest';
import type { ApiError, ApiFailure, ApiResponse } from './types';

/** What became of a request that changes something. */
export type Settled<Data = unknown> =
  /** Without data when only the record told. */
  | { is: 'done'; data?: Data }
  | { is: 'refused'; errors: readonly ApiError[] }
  | { is: 'notDone' }
  /** Neither an answer nor the record came. */
  | { is: 'unknown' };

/** How long the record is waited for while the line is gone. */
const GAPS_MS = [1000, 3000];
/** Then the button has rested for long enough, also when a server is only silent. */
const PATIENCE_MS = 20_000;

const pause = (ms: number): Promise<void> => new Promise((resolve) => setTimeout(resolve, ms));

async function readUntilKnown(isDone: () => Promise<boolean | undefined>) {
  for (const gap of GAPS_MS) {
    const done = await isDone().catch(() => undefined);
    if (done !== undefined) return done;
    await pause(gap);
  }
  return isDone().catch(() => undefined);
}

/** What the record says, which is asked for again while the line is gone; undefined when it stays silent. */
export const askRecord = (
  isDone: () => Promise<boolean | undefined>,
): Promise<boolean | undefined> =>
  withoutWordOfTheLine(() => within(PATIENCE_MS, readUntilKnown(isDone), undefined));

/**
 * Finds out what became of a request that changes something. An answer that got lost is no failure:
 * the server may have done the work. So `isDone` reads the record anew and tells whether it holds the
 * change; it rejects, or resolves with undefined, when the record does not come or does not tell.
 *
 * Send the request with `isQuiet`, so that the player hears nothing before this is known.
 */
export async function settle<Data>(
  request: Promise<ApiResponse<Data> | ApiFailure>,
  isDone: () => Promise<boolean | undefined>,
): Promise<Settled<Data>> {
  const reply = await request.catch((failure: ApiFailure) => failure);
  if (Array.isArray(reply)) return { is: 'refused', errors: reply };
  if (!(reply instanceof Error)) return { is: 'done', data: reply.data };
  const done = await askRecord(isDone);
  if (done === undefined) return { is: 'unknown' };
  return { is: done ? 'done' : 'notDone' };
}
