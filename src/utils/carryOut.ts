import type { ApiError, ApiFailure, ApiResponse } from '@/core/api/types';
import { Logger } from '@/core/logger';
import { quietly } from '@/foundation/http/followRequest';
import { askRecord, type Recorded, settle } from '@/foundation/http/settle';
import { tellUnsettled } from './tellReason';

export interface Wish {
  request: () => Promise<ApiResponse | ApiFailure>;
  /** Reads anew what the screen shows, and tells whether it is done there. */
  isDone: () => Promise<Recorded>;
  /** For who knows better what a refusal means. */
  explain?: (errors: readonly ApiError[]) => void;
  /** The words by which operators find a failure. */
  failureLog?: string;
}

/**
 * Has the server do what the player asks for, and the screen show it. Whether it is done; if it isn't,
 * or nobody knows, the player has been told.
 */
export async function carryOut({
  request,
  isDone,
  explain,
  failureLog = 'A wish was not carried out',
}: Wish): Promise<boolean> {
  const outcome = await quietly(() => settle(request(), isDone));
  const refresh = () =>
    askRecord(async () => {
      await isDone();
      return true;
    });
  if (outcome.is === 'done') {
    await refresh();
    return true;
  }
  if (outcome.is === 'refused') void refresh();
  Logger.write(failureLog, outcome);
  tellUnsettled(outcome, explain);
  return false;
}
