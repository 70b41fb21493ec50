import type { Thunk } from '@/core/api/apiCreator';
import type { ApiResponse } from '@/core/api/types';
import { type Recorded, type Settled, settleState } from '@/foundation/http/settle';
import { store } from '@/store';
import { getKycReducerFromState } from '@/store/selectors';
import { getUserKYC } from './kycApi';
import type { UserKycStatus } from './kycRecords';

/** What the record says of a request, by what it said before. */
type Read = (record: UserKycStatus, before: UserKycStatus) => Recorded | Promise<Recorded>;

/** Sends something to the player's KYC record, which tells what became of it when no answer came. */
export function settleKyc<Data>(
  request: Thunk<Promise<ApiResponse<Data>>>,
  read: Read,
): Promise<Settled<Data>> {
  const before = getKycReducerFromState();
  return settleState(store.dispatch(request), async () =>
    read((await store.dispatch(getUserKYC())).data, before),
  );
}
