import { within } from '../within';
import type { Position } from './types';

export const longestWaitMs = 25_000;

/** The services' own time-outs stand still while the player is asked for permission. */
export async function inTime(
  search: Promise<Position>,
  timeout = longestWaitMs,
): Promise<Position> {
  const position = await within(timeout, search, null);
  if (!position) throw new Error('The position took too long');
  return position;
}
