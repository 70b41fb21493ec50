/*
 * Counts the requests for the balance over fake minutes, first in the lobby, then at a table.
 */
import { renderHook } from '@testing-library/react-native';
import { getUserSummary } from '@/core/api/userApi';
import { withStore } from '@/store/withStore';
import { useSummaryPoll } from './useSummaryPoll';

// The mock returns an empty thunk, so that the store can dispatch it and nothing is sent.
jest.mock('@/core/api/userApi', () => ({ getUserSummary: jest.fn(() => () => {}) }));

it('asks for the balance on the way back from a table, and twice a minute in the lobby', () => {
  jest.useFakeTimers();
  const { rerender } = renderHook(useSummaryPoll, {
    initialProps: false,
    wrapper: withStore(({ children }) => children),
  });
  const asked = () => jest.mocked(getUserSummary).mock.calls.length;
  expect(asked()).toBe(0);
  jest.advanceTimersByTime(60_000);
  expect(asked()).toBe(2);

  rerender(true);
  jest.advanceTimersByTime(60_000);
  expect(asked()).toBe(2);
  rerender(false);
  // Leaving the table asks at once, without waiting 30 seconds: the third request.
  expect(asked()).toBe(3);
});
