/*
 * Builds the state and handlers of one request from two strings: the request name joined with a
 * suffix from API_STATE picks the action, and the stem names the three fields that the handlers
 * change.
 */
import { API_STATE } from '@/core/actionTypes';
import type { RequestName } from '@/core/api/replies';
import type { StoreAction } from '@/foundation/slicesFor';
import type { RequestErrors } from './apiSlice';
import { type Slice, slice } from './slice';

/**
 * With the stem 'pay' the fields are payInProgress, paySuccess and payErrors.
 */
type WriteState<Stem extends string> = Record<`${Stem}InProgress` | `${Stem}Success`, boolean> &
  Record<`${Stem}Errors`, RequestErrors>;

/** The slice of a request that changes something on the server; its reply is not kept. */
export function writeSlice<Stem extends string>(
  request: RequestName,
  stem: Stem,
): Slice<WriteState<Stem>> {
  // Computed keys are plain strings to the compiler, so it takes this cast on trust and would not
  // notice a wrong key.
  const change = (fields: Record<string, unknown>) => fields as Partial<WriteState<Stem>>;
  const inProgress = `${stem}InProgress`;
  const success = `${stem}Success`;
  const errors = `${stem}Errors`;
  return slice({ [inProgress]: false, [success]: false, [errors]: null } as WriteState<Stem>, {
    [request + API_STATE.inProgress]: () => change({ [inProgress]: true }),
    [request + API_STATE.succeeded]: () => change({ [inProgress]: false, [success]: true }),
    // A failure without errors gives an empty list, which differs from the null of the beginning.
    [request + API_STATE.failed]: (_payload: never, _state: unknown, action: StoreAction) =>
      change({ [inProgress]: false, [success]: false, [errors]: action.errors ?? [] }),
  });
}
