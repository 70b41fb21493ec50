/*
 * Checks what the app concludes from an answer, a refusal or silence, and when it reuses the name
 * of a request. HTTP is mocked, while the store and the record of open requests do their real
 * work. `list` sets what the server lists and what the store knows, and `ask` sends one request
 * and returns its outcome together with the name it went under. Most tests compare such names: the
 * same name means the earlier request is still open.
 */
import { httpRequest } from '@/core/http/httpRequest';
import { UserInfo } from '@/core/identity/UserInfo';
import { storage } from '@/platform/storage';
import { store } from '@/store';
import { getWithdrawStatement } from '../walletApi';
import { confirmWithdrawal, type Outcome, placeWithdrawal } from './placeWithdrawal';

jest.mock('@/core/http/httpRequest');
// The fake clock also moves on by itself, so timers in the awaited code run without the tests
// advancing them.
jest.useFakeTimers({ advanceTimers: 1000 });

const lostAnswer = new Error('Network Error');
const codeWanted = [{ code: '4012', message: 'Enter the code' }];
const wrongCode = [{ code: '2007', message: 'Not right' }];
const refusal = [{ code: '4004', message: 'Too much' }];

const wish = { amount: 500, accountNumber: 'asha@okaxis' };
/**
 * Each withdrawal is a minute newer than the one before: the first has id 10 and 10:10, the next
 * 11 and 10:11. Newness is judged by comparing these texts.
 */
let nextMinute = 10;
const withdrawal = (changes = {}) => ({
  ...wish,
  id: nextMinute,
  createdAt: `2026-12-24T10:${nextMinute++}:00Z`,
  ...changes,
});

/**
 * Dispatching puts the list into the store, where the next request reads the newest known date;
 * the mock keeps giving the same list afterwards.
 */
async function list(...withdrawals: object[]) {
  const data = Object.fromEntries(withdrawals.entries());
  jest.mocked(httpRequest).mockResolvedValue({ data } as never);
  await store.dispatch(getWithdrawStatement());
}
let lastPlayer = 0;
beforeEach(async () => {
  // Each player starts without open requests.
  UserInfo.getInstance().setUserId(++lastPlayer);
  // An older withdrawal just like the wish, so that finding a match is not enough: it must also be
  // newer than this one.
  await list(withdrawal());
});

/** Asks for the withdrawal once, or sends its code. */
async function ask(reply: unknown, code?: string): Promise<Outcome & { name?: string }> {
  // Takes the place of the real request. A lost answer and a list of errors are both thrown,
  // anything else is the server's answer.
  const send = jest.fn(async (_requestId: string) => {
    if (reply instanceof Error || Array.isArray(reply)) throw reply;
    return { data: reply } as never;
  });
  const sending = { send, onAnimationMissing: () => {} };
  const outcome = await (code ? confirmWithdrawal(code, sending) : placeWithdrawal(wish, sending));
  // However the outcome is found, the request itself must not be sent twice.
  expect(send).toHaveBeenCalledTimes(1);
  return { ...outcome, name: send.mock.lastCall?.[0] };
}

it('asks under the same name after the app was closed without an answer', async () => {
  const { name } = await ask(lostAnswer);
  const stored = await storage.getItem('OPEN_WITHDRAWALS');
  expect(stored).toContain(name);
  expect(stored).not.toMatch(/asha/);
  // Fresh modules hold no open requests in memory, as after a restart, so the name can only come
  // from storage. The player's id must be set again, because it is part of the key.
  await jest.isolateModulesAsync(async () => {
    const { openRequest } = await import('./openRequests');
    const player = await import('@/core/identity/UserInfo');
    player.UserInfo.getInstance().setUserId(lastPlayer);
    // Must be worded as `placeWithdrawal` words its wish, or the key differs.
    const again = await openRequest('500 to asha@okaxis');
    expect(again).toMatchObject({ requestId: name, isRepeated: true });
  });
});

it('asks for another one only after the player has read that the first is placed', async () => {
  const first = await ask(lostAnswer);
  const placed = withdrawal();
  await list(placed);
  const second = await ask({ id: placed.id });
  const third = await ask({ id: placed.id });
  for (const each of [second, third]) {
    expect(each).toMatchObject({ is: 'placed', withdrawal: placed, askedAt: expect.any(Number) });
    expect(each.name).toBe(first.name);
  }
  // Until this call both repeats used the first name; closing drops it, so the next request gets
  // its own.
  if (third.is === 'placed') await third.close();
  const another = await ask({ id: 99 });
  expect(another).toMatchObject({ is: 'placed', askedAt: undefined });
  expect(another.name).not.toBe(first.name);
});

it('asks under the same name until a withdrawal by code is known to be placed', async () => {
  const { name } = await ask(codeWanted);
  // The lost answer leaves the first request unanswered, so the wrong code after it closes only
  // the request made for that code.
  await ask(lostAnswer, '1234');
  await ask(wrongCode, '5678');
  expect((await ask(codeWanted)).name).toBe(name);
  // Closing this outcome ends the request for the code and the first one with it.
  const confirmed = await ask({ id: 1 }, '1234');
  if (confirmed.is === 'placed') await confirmed.close();
  expect((await ask({ id: 2 })).name).not.toBe(name);
});

it.each([
  ['a refusal', [refusal], false],
  ['a refusal of what waited for a code', [codeWanted, refusal], false],
  ['a refusal after a lost answer', [lostAnswer, refusal], true],
])('after %s', async (_what, replies, isSame) => {
  const names: unknown[] = [];
  // One more refusal is asked for at the end, only to see which name it goes under.
  for (const reply of [...replies, refusal]) names.push((await ask(reply)).name);
  // A refusal closes a request that was answered each time. After a lost answer it stays open,
  // since the first attempt may still come through.
  expect(names.at(-1) === names[0]).toBe(isSame);
});

it.each([
  ['nothing new', [], 'notPlaced'],
  ['another sum', [{ amount: 1 }], 'notPlaced'],
  ['another account', [{ accountNumber: 'ravi@okaxis' }], 'notPlaced'],
  ['one like it', [{}], 'placed'],
])('when no answer comes and the list has %s', async (_what, changes, is) => {
  // Changes only what the server will answer; the store still knows the older list, against which
  // newness is measured.
  const data = Object.fromEntries(changes.map(withdrawal).entries());
  jest.mocked(httpRequest).mockResolvedValue({ data } as never);
  expect((await ask(lostAnswer)).is).toBe(is);
});
