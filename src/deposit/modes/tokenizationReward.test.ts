/*
 * Checks how a failed claim is read: a list of errors is the server's answer, an `Error` a lost
 * connection.
 */
import { httpRequest } from '@/core/http/httpRequest';
import { handleTokenizationReward } from './tokenizationReward';

jest.mock('@/core/http/httpRequest');
jest.mock('@/platform/toast');

const request = jest.mocked(httpRequest);
const claims = () => request.mock.calls.filter(([{ url }]) => url.includes('claim')).length;

beforeEach(() => {
  // The retries wait for minutes, so the clock is faked.
  jest.useFakeTimers();
  request.mockReset().mockResolvedValue({ data: {} });
});
afterEach(() => jest.useRealTimers());

it('a reward is called given only when the server says so', async () => {
  request.mockRejectedValueOnce([{ code: '7003', message: 'Given' }]);
  const shown = await handleTokenizationReward({ isTokenised: true });
  expect(shown).toMatchObject({ rewardAlreadyAllocated: true });
});

it('a claim that got lost is made again until there is an answer', async () => {
  const lost = new Error('Network Error');
  request.mockRejectedValueOnce(lost).mockRejectedValueOnce(lost);
  const shown = await handleTokenizationReward({ isTokenised: true });
  expect(shown).toMatchObject({ isTokenised: true, rewardAlreadyAllocated: false });
  // An hour outlasts all the waits. The first claim and the retry after one minute get lost, the
  // next is answered: three claims.
  await jest.advanceTimersByTimeAsync(60 * 60_000);
  expect(claims()).toBe(3);
});
