/*
 * Runs the event's phase changes against the real store with mocked requests and fake timers. The
 * first test mounts useEventPhases, loads the state once and then only lets time pass, so each
 * later change must come from the hook's own timer. The second calls refreshAtPhaseEnd directly
 * while requests fail, and expects no toast.
 */
import { act, renderHook } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { httpRequest } from '@/core/http/httpRequest';
import { NETWORK_ERROR_MESSAGE } from '@/foundation/http/sendRequest';
import { readServerClock } from '@/foundation/serverClock';
import { showToast } from '@/platform/toast';
import { store } from '@/store';
import { getWowStateDataFromStore } from '@/store/selectors';
import { nextPhaseAt, refreshAtPhaseEnd, useEventPhases } from './eventPhases';
import { getWowState } from './wowApi';

jest.mock('@/core/http/httpRequest');
jest.mock('@/platform/toast');
afterEach(() => jest.useRealTimers());

it('the event begins and ends while the player looks at something else, on a phone whose clock runs ahead', async () => {
  jest.useFakeTimers();
  const hour = 3_600_000;
  // The phone is 360,000 ms, or six minutes, ahead of the servers. A timer set by the phone's own
  // clock would fire too early.
  const serverTime = () => Date.now() - hour / 10;
  readServerClock(new Date(serverTime()).toUTCString(), Date.now());
  // By server time the event starts one hour from now and ends three hours from now.
  const [startDateTimestamp = 0, endDateTimestamp = 0] = [1, 3].map(
    (hours) => serverTime() + hours * hour,
  );
  const phase = () => {
    if (serverTime() < startDateTimestamp) return 'preLive';
    return serverTime() < endDateTimestamp ? 'live' : 'postLive';
  };
  const expiryTime = () =>
    (phase() === 'preLive' ? startDateTimestamp : endDateTimestamp) - serverTime();
  // Computes its answer at each call, so the phase follows the fake time.
  jest.mocked(httpRequest).mockImplementation((async () => ({
    data: {
      wowState: {
        wowState: phase(),
        startDateTimestamp,
        endDateTimestamp,
        expiryTime: expiryTime(),
      },
      wowData: [{ feature: 'missions', data: `${phase()} missions` }],
    },
  })) as never);
  renderHook(useEventPhases, {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  await act(async () => void store.dispatch(getWowState()));

  const seen: unknown[] = [];
  // The looks fall at 0.5, 1.5, 2.5 and 3.5 hours: one before the start, two while live, one after
  // the end.
  for (const wait of [0.5, 1, 1, 1]) {
    await act(() => jest.advanceTimersByTimeAsync(wait * hour));
    const { wowStateReducer, wowDataReducer } = store.getState();
    seen.push([wowStateReducer.wowState.wowState, wowDataReducer.wowData[0]?.data]);
  }
  expect(seen).toEqual([
    ['preLive', undefined],
    ['live', 'live missions'],
    ['live', 'live missions'],
    ['postLive', 'postLive missions'],
  ]);
});

it('nobody hears of a lost line because an event has ended', async () => {
  jest.useFakeTimers();
  // Clears the calls counted in the first test, which would otherwise spoil the count of 2 below.
  jest.mocked(httpRequest).mockClear().mockRejectedValue(new Error(NETWORK_ERROR_MESSAGE));
  // Reads the store as the test above left it, since both use the same instance.
  void refreshAtPhaseEnd(nextPhaseAt(getWowStateDataFromStore()));
  await jest.advanceTimersByTimeAsync(1000);
  expect(httpRequest).toHaveBeenCalledTimes(2);
  expect(showToast).not.toHaveBeenCalled();
});
