import { WITHDRAWAL_ERROR_CODES } from '@/constants/serverCodes';
import { isSuccess } from '@/core/api/firstError';
import type { ApiError, ApiFailure, ApiResult } from '@/core/api/types';
import { store } from '@/store';
import { getWithdrawStatement } from '../walletApi';
import type { WithdrawalTransaction } from '../walletRecords';
import { closeRequest, openRequest } from './openRequests';
import { getWithdrawalLottie, type PlacedWithdrawal } from './withdrawalApi';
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

const has = (withdrawals: Withdrawals | null, id?: number): boolean =>
  Object.values(withdrawals ?? {}).some((withdrawal) => withdrawal.id === id);

async function findPlaced(id?: number): Promise<Outcome> {
  const withdrawals = await readWithdrawals();
  const withdrawal = withdrawals?.find((each) => each.id === id) ?? withdrawals?.[0];
  return { is: 'placed', withdrawal };
}

/**
 * Finds out by the list whether a request has placed a withdrawal unheard. One that is not listed may
 * still come: the request can be on its way.
 */
async function lookForNew(known: Withdrawals | null): Promise<Outcome> {
  const withdrawals = await readWithdrawals();
  if (!withdrawals || !known) return { is: 'unknown' };
  const withdrawal = withdrawals.find(({ id }) => !has(known, id));
  return withdrawal ? { is: 'placed', withdrawal } : { is: 'unknown' };
}

/** What the server wants confirmed with a code, under the name that it was asked for. */
let toConfirm = { wish: '', requestId: '' };

export const isCodeWanted = (errors: readonly ApiError[]): boolean =>
  errors.some(({ code }) => `${code}` === WITHDRAWAL_ERROR_CODES.otpRequired);

interface Placing {
  /** Tells what the player wants from what they want another time. */
  wish: string;
  send: (requestId: string) => Promise<ApiResult<PlacedWithdrawal>>;
  onAnimationMissing: (failure: unknown) => void;
}

const readKnown = () => store.getState().WalletReducer.withdrawStatmentReducer.withdrawStatment;

async function request({ wish, send }: Placing) {
  const requestId = await openRequest(wish);
  const reply = await send(requestId).catch((failure: ApiFailure) => failure);
  return { requestId, reply };
}

/** Only a refusal of the server counts as one. */
async function findOutcome(
  { wish, onAnimationMissing }: Placing,
  { requestId, reply }: Awaited<ReturnType<typeof request>>,
  known: Withdrawals | null,
): Promise<Outcome> {
  if (Array.isArray(reply)) {
    if (isCodeWanted(reply)) toConfirm = { wish, requestId };
    else await closeRequest(wish);
    return { is: 'refused', errors: reply };
  }
  const [outcome] = await Promise.all([
    isSuccess(reply) ? findPlaced(reply.data?.id) : lookForNew(known),
    store.dispatch(getWithdrawalLottie()).catch(onAnimationMissing),
  ]);
  if (outcome.is === 'placed') await closeRequest(wish);
  return outcome;
}

/** Sends the request that places a withdrawal, and says what became of it. */
export async function placeWithdrawal(placing: Placing): Promise<Outcome> {
  const known = readKnown();
  const first = await request(placing);
  const isListed = isSuccess(first.reply) && has(known, first.reply.data?.id);
  if (!isListed) return findOutcome(placing, first, known);
  // It was placed unheard some time ago. The player sees it in the list and wants another like it.
  await closeRequest(placing.wish);
  return findOutcome(placing, await request(placing), known);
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
  const known = readKnown();
  const placing = { wish: `${requestId} by code ${code}`, send, onAnimationMissing };
  const outcome = await findOutcome(placing, await request(placing), known);
  if (outcome.is === 'placed') await closeRequest(wish);
  return outcome;
}
