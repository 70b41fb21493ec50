/*
 * Binds the general slice builders to the app's declared actions and their payloads.
 */
import type { StorePayloads } from '@/core/storeHolder';
import { slicesFor } from '@/foundation/slicesFor';

export type { RequestFolds, Slice } from '@/foundation/slicesFor';

export const { slice, recordSlice, fieldSlice, namedFieldSlice, resetBy } =
  slicesFor<StorePayloads>();
