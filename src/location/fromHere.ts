import type { Thunk } from '@/core/api/apiCreator';
import { firstError } from '@/core/api/firstError';
import { findVerdict } from './checkLocation';
import type { LocationOccasion } from './occasions';

/** The server knows no position of the player, or one that is too old. */
const POSITION_UNKNOWN = '2050';

/**
 * Sends what counts only where it is allowed. Between the check and this, time may have passed: then
 * the position is told anew, and the request goes out again. Why it is refused then, the server says.
 */
export const fromHere =
  <Reply>(occasion: LocationOccasion, request: Thunk<Promise<Reply>>): Thunk<Promise<Reply>> =>
  async (dispatch) => {
    const first = request(dispatch);
    const outcome: unknown = await first.catch((failure) => failure);
    if (firstError(outcome)?.code !== POSITION_UNKNOWN) return first;
    const { answer } = await findVerdict(occasion);
    return answer === 'allowed' || answer === 'barred' ? request(dispatch) : first;
  };
