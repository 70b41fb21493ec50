import { WITHDRAWAL_ERROR_CODES } from '@/constants/serverCodes';
import type { ApiError, ApiResult } from '@/core/api/types';
import { settle } from '@/foundation/http/settle';
import { store } from '@/store';
import { getWithdrawStatement } from '../walletApi';
import type { WithdrawalTransaction } from '../walletRecords';
import { closeRequests, noteRefusal, openRequest } from './openRequests';
import { getWithdrawalLottie, type PlacedWithdrawal, type Wish } from './withdrawalApi';
import { newestFirst } from './withdrawals';

export type Outcome =
  | {
      is: 'placed';
      /** Missing when its record did not come. */
      withdrawal?: WithdrawalTransaction;
      /** When the player asked for it first, if they never heard how that went. */
      askedAt?: number;
      /** To be called once the player has read of it: whoever asks again then wants another one. */
      close: () => Promise<unknown>;
    }
  | { is: 'refused'; errors: readonly ApiError[] }
  /** The list came and does not hold it. It may still come: the request can be on its way. */
  | { is: 'notPlaced' }
  /** Neither an answer nor the list came. */
  | { is: 'unknown' };

interface Sending {
  send: (requestId: string, wish: Wish) => Promise<ApiResult<PlacedWithdrawal>>;
  onAnimationMissing: (failure: unknown) => void;
}

const readWithdrawals = async () =>
  newestFirst(
    (await store.dispatch(getWithdrawStatement('default', { isQuiet: true }))).data ?? {},
  );

/** When the newest withdrawal was placed that the app knows of; nothing without a list. */
function lastKnown(): string | undefined {
  const { withdrawStatment } = store.getState().WalletReducer.withdrawStatmentReducer;
  return withdrawStatment ? (newestFirst(withdrawStatment)[0]?.createdAt ?? '') : undefined;
}

/** Sends the request, and finds out by the list what became of it if no answer comes. */
async function place(
  wish: Wish,
  { requestId, knownUntil }: { requestId: string; knownUntil?: string },
  { send, onAnimationMissing }: Sending,
) {
  const find = async (id?: number) =>
    (await readWithdrawals()).find((each) =>
      id
        ? each.id === id
        : each.amount === wish.amount && each.accountNumber === wish.accountNumber,
    );
  let withdrawal: WithdrawalTransaction | undefined;
  const settled = await settle(send(requestId, wish), async () => {
    withdrawal = await find();
    if (!withdrawal) return false;
    // Without an earlier list it may as well be an older one.
    return knownUntil === undefined ? undefined : withdrawal.createdAt > knownUntil;
  });
  if (settled.is === 'notDone') return { is: 'notPlaced' } as const;
  if (settled.is !== 'done') return settled;
  [withdrawal] = await Promise.all([
    withdrawal ?? find(settled.data?.id).catch(() => undefined),
    store.dispatch(getWithdrawalLottie()).catch(onAnimationMissing),
  ]);
  return { is: 'placed', withdrawal } as const;
}

let toConfirm: Wish = { amount: 0, accountNumber: '' };
/** What the server wants confirmed with a code. */
export const withdrawalToConfirm = (): Wish => toConfirm;

export const isCodeWanted = (errors: readonly ApiError[]): boolean =>
  errors.some(({ code }) => `${code}` === WITHDRAWAL_ERROR_CODES.otpRequired);

const nameOf = ({ amount, accountNumber }: Wish) => `${amount} to ${accountNumber}`;

/** Sends the request that places a withdrawal, once, and says what became of it. */
export async function placeWithdrawal(wish: Wish, sending: Sending): Promise<Outcome> {
  const name = nameOf(wish);
  const request = await openRequest(name, lastKnown());
  const outcome = await place(wish, request, sending);
  if (outcome.is === 'placed') {
    const askedAt = request.isRepeated ? request.since : undefined;
    return { ...outcome, askedAt, close: () => closeRequests(name) };
  }
  if (outcome.is === 'refused') {
    const isOver = !isCodeWanted(outcome.errors);
    if (!isOver) toConfirm = wish;
    await noteRefusal(name, request, isOver);
  }
  return outcome;
}

/**
 * Places the withdrawal that waits for this code. Its first request stays open until the player has
 * read that the money is on its way: whoever never hears of it may well start from the beginning.
 */
export async function confirmWithdrawal(code: string, sending: Sending): Promise<Outcome> {
  const wish = toConfirm;
  const first = await openRequest(nameOf(wish));
  const name = `${first.requestId} by code ${code}`;
  const request = await openRequest(name, first.knownUntil);
  const outcome = await place(wish, request, sending);
  if (outcome.is === 'placed') {
    return { ...outcome, close: () => closeRequests(name, nameOf(wish)) };
  }
  if (outcome.is === 'refused') {
    await noteRefusal(name, request, true);
    await noteRefusal(nameOf(wish), first, false);
  }
  return outcome;
}
