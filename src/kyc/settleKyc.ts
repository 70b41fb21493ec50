import { KYC_STATUS } from '@/constants/serverCodes';
import type { Thunk } from '@/core/api/apiCreator';
import type { ApiResponse } from '@/core/api/types';
import { withoutWordOfTheLine } from '@/foundation/http/followRequest';
import { type Recorded, type Settled, settle } from '@/foundation/http/settle';
import { store } from '@/store';
import { getUserKYC } from './kycApi';
import type { DocumentError, UserKycStatus } from './kycRecords';

/** What the record says of a document that was sent. */
export function recordedAs(status?: number, error?: DocumentError | null): Recorded {
  if (status !== KYC_STATUS.rejected) return !!status && status !== KYC_STATUS.pending;
  return [{ code: error?.code ?? '', message: error?.message ?? '' }];
}

/** Sends something to the player's KYC record, which tells what became of it when no answer came. */
export async function settleKyc<Data>(
  request: Thunk<Promise<ApiResponse<Data>>>,
  read: (record: UserKycStatus) => Recorded | Promise<Recorded>,
): Promise<Settled<Data>> {
  const isDone = async () => read((await store.dispatch(getUserKYC())).data);
  const outcome = await settle(store.dispatch(request), isDone);
  // What an earlier request has done unheard is refused another time.
  const wasDone =
    outcome.is === 'refused' && (await withoutWordOfTheLine(isDone).catch(() => false)) === true;
  return wasDone ? { is: 'done' } : outcome;
}
