import { isSuccess } from '@/core/api/firstError';
import type { ApiError, ApiFailure, ApiResult } from '@/core/api/types';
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

/** The withdrawals that were there before a request; nothing while no list has come. */
export const getKnownWithdrawals = (): Withdrawals | null =>
  store.getState().WalletReducer.withdrawStatmentReducer.withdrawStatment;

/** Finds out by the list whether a request has placed a withdrawal unheard. */
export async function lookForNew(known: Withdrawals | null): Promise<Outcome> {
  const withdrawals = await readWithdrawals();
  if (!withdrawals || !known) return { is: 'unknown' };
  const knownIds = new Set(Object.values(known).map(({ id }) => id));
  const withdrawal = withdrawals.find(({ id }) => !knownIds.has(id));
  return withdrawal ? { is: 'placed', withdrawal } : { is: 'refused', errors: [] };
}

/**
 * Sends the request that places a withdrawal, and says what became of it. Only a refusal of the
 * server counts as one: a player who is wrongly told to try again would be paid twice.
 */
export async function placeWithdrawal(
  send: () => Promise<ApiResult>,
  onAnimationMissing: (failure: unknown) => void,
): Promise<Outcome> {
  const known = getKnownWithdrawals();
  const reply = await send().catch((failure: ApiFailure) => failure);
  if (Array.isArray(reply)) return { is: 'refused', errors: reply };
  const [outcome] = await Promise.all([
    isSuccess(reply)
      ? readWithdrawals().then((list): Outcome => ({ is: 'placed', withdrawal: list?.[0] }))
      : lookForNew(known),
    store.dispatch(getWithdrawalLottie()).catch(onAnimationMissing),
  ]);
  return outcome;
}
