/*
 * Tests the hook against the real store, with the HTTP and SDK modules mocked. Lists of
 * tournaments are dispatched as if they had been read, and the outcome is seen in the info modal
 * and in the number of mocked calls. The kept entries live in a module variable, so the second
 * test starts with what the first one left.
 */
import { act, renderHook } from '@testing-library/react-native';
import { setIsInGameplay } from '@/core/actions/sessionActions';
import { httpRequest } from '@/core/http/httpRequest';
import { setInfoModalVisibility } from '@/overlays/overlayActions';
import { getRummyGameSDKInstance } from '@/sdk-host/SdkInitializer';
import { store } from '@/store';
import { addGameSlices } from '@/store/gameSlices';
import { withStore } from '@/store/withStore';
import { useReturnedEntries } from './useReturnedEntries';

jest.mock('@/core/http/httpRequest');
jest.mock('@/sdk-host/SdkInitializer');

/**
 * Gives false while the modal is hidden, so one value tells both whether something is shown and
 * what.
 */
const message = () => {
  const { isVisible, message } = store.getState().infoModalReducer;
  return isVisible && message;
};
/**
 * Replaces the list with tournament 7 alone, in the given status and at the given waitlist
 * position.
 */
const list = (status: number, waitlistPosition: number, entryFee = 10) =>
  act(async () => {
    const facts = { status, userStatus: { waitlistPosition }, entryFee, entryFeeType: 1 };
    const tournaments = { 7: { ...facts, displayName: 'Sunday_Cup' } };
    store.dispatch({
      type: 'GET_TOURNAMENTS_SUCCEEDED',
      payload: { tournaments, order: [7] },
    } as never);
    // The hook notes a list through a chain of promises. A `setImmediate` callback runs after the
    // promise callbacks already queued, so their effects are in the store before a test looks.
    await new Promise(setImmediate);
  });

beforeAll(addGameSlices);

it('asks for news every minute, until the tournament was played', async () => {
  // `setImmediate` stays real because `list` and the helper below wait for it; faked, it would
  // never fire and the test would hang.
  jest.useFakeTimers({ doNotFake: ['setImmediate'] });
  const { unmount } = renderHook(useReturnedEntries, {
    wrapper: withStore(({ children }) => children),
  });
  // Counts how often the SDK is asked for within one minute, which is the interval of the hook.
  // Clearing the mock first leaves out the reading at mount.
  const questionsInAMinute = async () => {
    jest.mocked(getRummyGameSDKInstance).mockClear();
    jest.advanceTimersByTime(60_000);
    await new Promise(setImmediate);
    return jest.mocked(getRummyGameSDKInstance).mock.calls.length;
  };
  // In status 3 with a seat the entry is held and the tournament still to come, hence one
  // question. Status 6 is `CLOSED`, so nothing more is awaited even though the entry is still
  // held.
  await list(3, 0);
  expect(await questionsInAMinute()).toBe(1);
  await list(6, 0);
  expect(await questionsInAMinute()).toBe(0);
  unmount();
  jest.useRealTimers();
});

it('tells once in the lobby that an entry is back, and reads the balance anew', async () => {
  jest.mocked(httpRequest).mockResolvedValue({ data: {} } as never);
  renderHook(useReturnedEntries, { wrapper: withStore(({ children }) => children) });
  await list(3, 0);
  expect(message()).toBe(false);
  // Drops earlier requests, so the count at the end covers just what the returned entry causes.
  jest.mocked(httpRequest).mockClear();

  const goToTable = (isInGameplay: boolean) =>
    act(async () => {
      store.dispatch(setIsInGameplay(isInGameplay));
      await new Promise(setImmediate);
    });
  await goToTable(true);
  // At a table a tournament from `REGISTRATION_CLOSED` on isn't followed, so the entry stays
  // `held` and no message comes. Back in the lobby the same list is noted again, the entry turns
  // to `returned`, and the message appears with one request for the balance.
  await list(7, 0);
  expect(message()).toBe(false);
  await goToTable(false);
  expect(message()).toBe('Sunday Cup was cancelled. Your entry has been returned.');
  expect(httpRequest).toHaveBeenCalledTimes(1);

  await act(() => store.dispatch(setInfoModalVisibility(false)));
  // The fee of 11 makes this list differ from the last one, so it is noted anew. The entry was
  // already `returned` before, and so the message doesn't come a second time.
  await list(7, 0, 11);
  expect(message()).toBe(false);
});
