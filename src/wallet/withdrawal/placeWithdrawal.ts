import { WITHDRAWAL_ERROR_CODES } from '@/constants/serverCodes';
import { isSuccess } from '@/core/api/firstError';
import type { ApiError, ApiFailure, ApiResult } from '@/core/api/types';
import { store } from '@/store';
import type { WithdrawalTransaction } from '../walletRecords';
import { closeRequest, openRequest } from './openRequests';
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

/** What the server wants confirmed with a code, under the name that it was asked for. */
let toConfirm = { wish: '', requestId: '' };

export const isCodeWanted = (errors: readonly ApiError[]): boolean =>
  errors.some(({ code }) => `${code}` === WITHDRAWAL_ERROR_CODES.otpRequired);

interface Placing {
  /** Tells what the player wants from what they want another time. */
  wish: string;
  send: (requestId: string) => Promise<ApiResult>;
  onAnimationMissing: (failure: unknown) => void;
}

/**
 * Sends the request that places a withdrawal, and says what became of it. Only a refusal of the
 * server counts as one.
 */
export async function placeWithdrawal({
  wish,
  send,
  onAnimationMissing,
}: Placing): Promise<Outcome> {
  const known = store.getState().WalletReducer.withdrawStatmentReducer.withdrawStatment;
  const requestId = await openRequest(wish);
  const reply = await send(requestId).catch((failure: ApiFailure) => failure);
  if (Array.isArray(reply)) {
    if (isCodeWanted(reply)) toConfirm = { wish, requestId };
    else await closeRequest(wish);
    return { is: 'refused', errors: reply };
  }
  const [outcome] = await Promise.all([
    isSuccess(reply)
      ? readWithdrawals().then((list): Outcome => ({ is: 'placed', withdrawal: list?.[0] }))
      : lookForNew(known),
    store.dispatch(getWithdrawalLottie()).catch(onAnimationMissing),
  ]);
  if (outcome.is === 'placed') await closeRequest(wish);
  return outcome;
}

/**
 * Places the withdrawal that waits for this code. Its first request stays open until the money is
 * known to be on its way: a player who never hears of it may well start from the beginning.
 */
export async function confirmWithdrawal(
  code: string,
  { send, onAnimationMissing }: Omit<Placing, 'wish'>,
): Promise<Outcome> {
  const { wish, requestId } = toConfirm;
  const outcome = await placeWithdrawal({
    wish: `${requestId} by code ${code}`,
    send,
    onAnimationMissing,
  });
  if (outcome.is === 'placed') await closeRequest(wish);
  return outcome;
}
