import { isSuccess } from '@/core/api/firstError';
import type { ApiError, ApiFailure, ApiResult } from '@/core/api/types';
import { generateNanoId } from '@/platform/random/generateNanoId';
import { store } from '@/store';
import type { WithdrawalTransaction } from '../walletRecords';
import { getWithdrawalLottie, getWithdrawStatement } from './withdrawalApi';
import { newestFirst, type Withdrawals } from './withdrawals';

export type Outcome =
  /** Without the withdrawal when its record did not come. */
  | { is: 'placed'; withdrawal?: WithdrawalTransaction }
  | { is: 'refused'; errors: readonly ApiError[] }
  /** No answer came, and nothing tells whether there is a withdrawal now. */
  | { is: 'unknown' };

const readWithdrawals = () =>
  store.dispatch(getWithdrawStatement()).then(
    ({ data }) => newestFirst(data ?? {}),
    () => undefined,
  );

/**
 * Finds out by the list whether a request has placed a withdrawal unheard. One that is not listed may
 * still come: the request can be on its way.
 */
async function lookForNew(known: Withdrawals | null): Promise<Outcome> {
  const withdrawals = await readWithdrawals();
  if (!withdrawals || !known) return { is: 'unknown' };
  const knownIds = new Set(Object.values(known).map(({ id }) => id));
  const withdrawal = withdrawals.find(({ id }) => !knownIds.has(id));
  return withdrawal ? { is: 'placed', withdrawal } : { is: 'unknown' };
}

/** What was asked for last without an answer, and under which name. */
let unheard: { wish: string; requestId: string } | undefined;

interface Placing {
  /** Tells what the player wants from what they want another time. */
  wish: string;
  send: (requestId: string) => Promise<ApiResult>;
  onAnimationMissing: (failure: unknown) => void;
}

/**
 * Sends the request that places a withdrawal, and says what became of it. Only a refusal of the
 * server counts as one. A player who tries again after a lost answer sends the same request again,
 * which the server fulfils once, however late the first one comes.
 */
export async function placeWithdrawal({
  wish,
  send,
  onAnimationMissing,
}: Placing): Promise<Outcome> {
  const known = store.getState().WalletReducer.withdrawStatmentReducer.withdrawStatment;
  const requestId = unheard?.wish === wish ? unheard.requestId : generateNanoId();
  const reply = await send(requestId).catch((failure: ApiFailure) => failure);
  unheard = reply instanceof Error ? { wish, requestId } : undefined;
  if (Array.isArray(reply)) return { is: 'refused', errors: reply };
  const [outcome] = await Promise.all([
    isSuccess(reply)
      ? readWithdrawals().then((list): Outcome => ({ is: 'placed', withdrawal: list?.[0] }))
      : lookForNew(known),
    store.dispatch(getWithdrawalLottie()).catch(onAnimationMissing),
  ]);
  if (outcome.is === 'placed') unheard = undefined;
  return outcome;
}
