/*
 * Mounts the popup with a faked server, location gate and clock, and checks where a link leads: to
 * the surprise itself, to its history, or nowhere if the gate refuses. `follow` does the shared
 * work, while the navigation listener and `onEnd` record what the popup did.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { ROUTES } from '@/constants/routes';
import { appEventEmitter } from '@/core/appEventEmitter';
import { httpRequest } from '@/core/http/httpRequest';
import { passLocationGate } from '@/location/passLocationGate';
import { store } from '@/store';
import { SurpriseLobbyPopup } from './SurpriseLobbyPopup';

jest.mock('@/core/http/httpRequest');
jest.mock('@/platform/toast');
jest.mock('@/location/passLocationGate');

const inAnHour = () => new Date(Date.now() + 3_600_000).toISOString();
/**
 * The test tables call this while the file loads, before the fake clock starts. That clock begins
 * at the real time, so the expiry still lies ahead when a test runs.
 */
const reward = (configId = 1) => ({
  allocationId: 1,
  configId,
  allocationType: 1,
  state: 1,
  expiresAt: inAnHour(),
});
/**
 * The pool stands under key 2, so it belongs to `reward(2)`; a reward with another `configId`
 * would find no segments.
 */
const poolOf = (count: number) => ({
  2: Array.from({ length: count }, (_, rewardId) => ({ reward: { rewardId, reward: 5 } })),
});

const opened = jest.fn();
const onEnd = jest.fn();
beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  appEventEmitter.on('appNavigation', opened);
  // By default the gate lets the player through: it runs the callback, then answers. It is set
  // before each test because `clearAllMocks` forgets calls but keeps implementations, so a refusal
  // set by one test would otherwise last into the next.
  jest.mocked(passLocationGate).mockImplementation(async (_occasion, goOn) => {
    await goOn();
    return { answer: 'allowed' };
  });
});
// The emitter is shared by the whole module registry, so the listener is taken off again before
// the next test adds it.
afterEach(() => {
  appEventEmitter.removeListener('appNavigation', opened);
  jest.useRealTimers();
});

async function follow(type: string, list: object, delayMs = 0) {
  jest.mocked(httpRequest).mockImplementation((async () => {
    await new Promise((resolve) => setTimeout(resolve, delayMs));
    return { data: list };
  }) as never);
  render(
    <Provider store={store}>
      <SurpriseLobbyPopup type={type} onEnd={onEnd} />
    </Provider>,
  );
  // Three seconds of fake time let both the answer and the popup's own deadline pass. An answer
  // after 2000 ms has then arrived, but too late to be used.
  await act(() => jest.advanceTimersByTimeAsync(3000));
}

test.each([
  ['scratchCard', { variableRewards: [reward()], rewardPool: {} }, 'scratch-view'],
  ['spinTheWheel', { variableRewards: [reward(2)], rewardPool: poolOf(6) }, 'fortune-wheel'],
])('a link opens the next %s', async (type, list, surprise) => {
  await follow(type, list);
  expect(screen.getByTestId(surprise)).toBeTruthy();
  expect(opened).not.toHaveBeenCalled();
});

const { ScratchCardsHistory, SpinTheWheelHistory } = ROUTES;
test.each([
  ['no card', 'scratchCard', { variableRewards: [] }, 0, ScratchCardsHistory],
  ['a late list', 'scratchCard', { variableRewards: [reward()] }, 2000, ScratchCardsHistory],
  [
    'an incomplete wheel',
    'spinTheWheel',
    { variableRewards: [reward(2)], rewardPool: poolOf(5) },
    0,
    SpinTheWheelHistory,
  ],
])('%s leads to the history', async (_what, type, list, delayMs, route) => {
  await follow(type, list, delayMs);
  expect(opened).toHaveBeenCalledTimes(1);
  expect(opened).toHaveBeenCalledWith(expect.objectContaining({ route }));
  expect(onEnd).toHaveBeenCalledTimes(1);
});

// This mock replaces the one that runs the callback, so no surprise is ever set and `onEnd` is the
// only outcome.
test('whoever may not have surprises where they are can follow the next link', async () => {
  jest.mocked(passLocationGate).mockResolvedValue({ answer: 'noPermission' });
  await follow('scratchCard', { variableRewards: [reward()], rewardPool: {} });
  expect(screen.queryByTestId('scratch-view')).toBeNull();
  expect(onEnd).toHaveBeenCalledTimes(1);
});
