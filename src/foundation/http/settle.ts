import { within } from '@/platform/within';
import { quietly } from './followRequest';
import { SilentServerError } from './sendRequest';
import type { ApiError, ApiFailure, ApiResponse } from './types';

/** What became of a request that changes something. */
export type Settled<Data = unknown> =
  /** Without data when only the record told. */
  | { is: 'done'; data?: Data }
  | { is: 'refused'; errors: readonly ApiError[] }
  | { is: 'notDone' }
  /** Neither an answer nor the record came. */
  | { is: 'unknown' };

/** Whether the record holds the change, or why the server refused it; undefined when it does not tell. */
export type Recorded = boolean | readonly ApiError[] | undefined;

/** How long the record is waited for while the line is gone. */
const GAPS_MS = [1000, 3000];
/** Then the button has rested for long enough, also when a server is only silent. */
const PATIENCE_MS = 20_000;

/** So long after a silent server was given up, what it has not done will not be done. */
const LATE_MS = 5000;

const pause = (ms: number): Promise<void> => new Promise((resolve) => setTimeout(resolve, ms));

async function readUntilKnown(isDone: () => Promise<Recorded>): Promise<Recorded> {
  const read = () => quietly(isDone).catch(() => undefined);
  for (const gap of GAPS_MS) {
    const recorded = await read();
    if (recorded !== undefined) return recorded;
    await pause(gap);
  }
  return read();
}

/** Asks for the record again and again while the line is gone, but not for ever. */
export const askRecord = (isDone: () => Promise<Recorded>): Promise<Recorded> =>
  within(PATIENCE_MS, readUntilKnown(isDone), undefined);

/** For who may ask for the opposite next: a request that was given up must not arrive after that one. */
export async function untilPast(request: Promise<unknown>): Promise<void> {
  const reply = await request.catch((failure: unknown) => failure);
  if (reply instanceof SilentServerError) await pause(LATE_MS);
}

/**
 * Finds out what became of a request that changes something. An answer that got lost is no failure:
 * the server may have done the work. So `isDone` reads the record anew and tells what it says of the
 * change; it may reject when the record does not come.
 *
 * Send the request with `isQuiet`, so that the player hears nothing before this is known.
 */
export async function settle<Data>(
  request: Promise<ApiResponse<Data> | ApiFailure>,
  isDone: () => Promise<Recorded>,
): Promise<Settled<Data>> {
  const reply = await request.catch((failure: ApiFailure) => failure);
  if (Array.isArray(reply)) return { is: 'refused', errors: reply };
  if (!(reply instanceof Error)) return { is: 'done', data: reply.data };
  let recorded = await askRecord(isDone);
  if (recorded === false && reply instanceof SilentServerError) {
    await pause(LATE_MS);
    recorded = await askRecord(isDone);
  }
  if (recorded === undefined) return { is: 'unknown' };
  if (typeof recorded === 'object') return { is: 'refused', errors: recorded };
  return { is: recorded ? 'done' : 'notDone' };
}

/**
 * The same for a request that leads to a state: when an earlier one has led there unheard, the next is
 * refused.
 */
export async function settleState<Data>(
  request: Promise<ApiResponse<Data> | ApiFailure>,
  isReached: () => Promise<Recorded>,
): Promise<Settled<Data>> {
  const outcome = await settle(request, isReached);
  if (outcome.is !== 'refused') return outcome;
  const wasReached = await quietly(isReached).catch(() => false);
  return wasReached === true ? { is: 'done' } : outcome;
}

/** The same for a request that may be repeated: whatever it did unheard, the next answer tells of it. */
export const settleRepeatable = <Data>(
  request: () => Promise<ApiResponse<Data>>,
): Promise<Settled<Data>> =>
  settle(request(), async () => {
    try {
      await request();
      return true;
    } catch (failure) {
      if (Array.isArray(failure)) return failure as readonly ApiError[];
      throw failure;
    }
  });
