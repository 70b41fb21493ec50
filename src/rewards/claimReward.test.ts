/*
 * Runs claimReward against the app's own store, with the HTTP layer and the toasts mocked. Each
 * row of the table pairs an answer to the claim with an answer to the later read of the tickets,
 * then checks the returned flag and the texts of the toasts. The last test checks an order
 * instead: the claim may not resolve before the summary has been read.
 */
import { httpRequest } from '@/core/http/httpRequest';
import { showToast } from '@/platform/toast';
import { store } from '@/store';
import { claimReward } from './claimReward';
import { claimUserRewards, getUserTickets } from './rewardsApi';

jest.mock('@/core/http/httpRequest');
jest.mock('@/platform/toast');

const lost = new Error('Network Error');
const toasts = () => jest.mocked(showToast).mock.calls.map(([text]) => text);

beforeEach(() => {
  jest.useFakeTimers();
  jest.mocked(showToast).mockClear();
});
afterEach(() => jest.useRealTimers());

/** The record is a list that holds whether the reward is paid. */
async function claim(answer: () => Promise<unknown>, read: () => Promise<unknown>) {
  // Other addresses get an empty answer, so the refresh after a paid claim goes through.
  jest.mocked(httpRequest).mockImplementation((async ({ url }: { url: string }) => {
    if (url === '/claimReward') return answer();
    return url === '/user/ticket' ? read() : { data: {} };
  }) as never);
  const isPaid = claimReward({
    request: () => store.dispatch(claimUserRewards(1, true)),
    isDone: async () => !!(await store.dispatch(getUserTickets())).data.tickets,
  });
  // With fake timers no wait ends by itself, so the timers have to run before the promise is
  // awaited.
  await jest.runAllTimersAsync();
  return isPaid;
}
/**
 * An empty list is truthy, so `{ tickets: [] }` reads as paid, while `{}` leaves `tickets`
 * undefined and reads as not paid.
 */
const record = (isPaid: boolean) => async () => ({ data: isPaid ? { tickets: [] } : {} });
const fail = (failure: unknown) => () => Promise.reject(failure);

it.each([
  ['answered', async () => ({ data: {} }), record(true), true, []],
  ['paid, but the answer is lost', fail(lost), record(true), true, []],
  ['not paid', fail(lost), record(false), false, [/^That did not go through/]],
  ['lost with the whole line', fail(lost), fail(lost), false, [/^The connection broke/]],
  ['refused', fail([{ code: '1', message: 'Too late' }]), record(false), false, [/^Too late$/]],
])('a claim that is %s', async (_how, answer, read, isPaid, told) => {
  expect(await claim(answer, read)).toBe(isPaid);
  expect(toasts()).toEqual(told.map((text) => expect.stringMatching(text)));
});

it('tells of a paid reward once the balance holds it', async () => {
  const asked: string[] = [];
  jest.mocked(httpRequest).mockImplementation((async ({ url }: { url: string }) => {
    // The address is noted after the wait of 2000 ms, which is within the 5000 ms that
    // refreshBalances allows. Had claimReward not waited, `asked` would still lack it.
    if (url === '/user/summary') await new Promise((resolve) => setTimeout(resolve, 2000));
    asked.push(url);
    return { data: {} };
  }) as never);
  const paid = claimReward({
    request: () => store.dispatch(claimUserRewards(1, true)),
    isDone: async () => true,
  }).then(() => asked.includes('/user/summary'));
  await jest.runAllTimersAsync();
  expect(await paid).toBe(true);
});
