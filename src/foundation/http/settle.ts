import { within } from '@/platform/within';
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

const pause = (ms: number): Promise<void> => new Promise((resolve) => setTimeout(resolve, ms));

/** A record that does not come either holds nobody up for longer. */
const LONGEST_WAIT_MS = 15_000;

async function askRecord(isDone: () => Promise<Recorded>): Promise<Settled<never>> {
  for (const gap of [...GAPS_MS, 0]) {
    const recorded = await isDone().catch(() => undefined);
    if (typeof recorded === 'object') return { is: 'refused', errors: recorded };
    if (recorded !== undefined) return { is: recorded ? 'done' : 'notDone' };
    if (gap) await pause(gap);
  }
  return { is: 'unknown' };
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
  return within(LONGEST_WAIT_MS, askRecord(isDone), { is: 'unknown' });
}
