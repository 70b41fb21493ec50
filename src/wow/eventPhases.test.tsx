import { act, renderHook } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { httpRequest } from '@/core/http/httpRequest';
import { store } from '@/store';
import { useEventPhases } from './eventPhases';
import { getWowState } from './wowApi';

jest.mock('@/core/http/httpRequest');
afterEach(() => jest.useRealTimers());

it('the event begins and ends while the player looks at something else', async () => {
  jest.useFakeTimers();
  const hour = 3_600_000;
  const [startDateTimestamp, endDateTimestamp] = [1, 3].map((hours) => Date.now() + hours * hour);
  const phase = () => {
    if (Date.now() < Number(startDateTimestamp)) return 'preLive';
    return Date.now() < Number(endDateTimestamp) ? 'live' : 'postLive';
  };
  jest.mocked(httpRequest).mockImplementation((async () => ({
    data: { wowState: { wowState: phase(), startDateTimestamp, endDateTimestamp } },
  })) as never);
  renderHook(useEventPhases, {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  await act(async () => void store.dispatch(getWowState()));

  const seen: unknown[] = [];
  for (const wait of [0.5, 1, 1, 1]) {
    await act(() => jest.advanceTimersByTimeAsync(wait * hour));
    seen.push(store.getState().wowStateReducer.wowState.wowState);
  }
  expect(seen).toEqual(['preLive', 'live', 'live', 'postLive']);
});
