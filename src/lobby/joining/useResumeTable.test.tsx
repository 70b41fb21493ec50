/*
 * Renders little more than the loader and a button that resumes a table, and plays two cases in
 * which something already covers the screen. In the first, a tap has to clear a payment loader and
 * a location question before the table can open. In the second, the button goes away once a
 * running join has asked for its seat.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Loader } from '@/overlays/Loader';
import { getRummyGameSDKInstance } from '@/sdk-host/SdkInitializer';
import { store } from '@/store';
import { addGameSlices } from '@/store/gameSlices';
import { withStore } from '@/store/withStore';
import { useCallInSheets } from '@/ui/modals/tableCalls';
import { sleep } from '@/utils/callbacks';
import { RequestLocationPermission } from '@/utils/permissions';
import { coverApp } from '@/utils/underLoader';
import { beginJoinUnderLoader } from './joinUnderLoader';
import type { Join } from './runningJoin';
import { useResumeTable } from './useResumeTable';

jest.mock('@/platform/permissions');
jest.mock('@/sdk-host/SdkInitializer');

/**
 * Kept outside the component so that each render hands over the same array.
 */
const calling = [905];

function Way() {
  const resume = useResumeTable('bubble');
  return <Text onPress={() => void resume(905, 2001)}>Your Turn</Text>;
}

const App = withStore(function App() {
  useCallInSheets(calling, <Way />);
  return <Loader />;
});

it('leads from a payment and from the question of another table to the one that waits, and leaves nothing over it', async () => {
  const resumeGame = async (answer: (isSuccess: boolean) => void) => answer(true);
  jest.mocked(getRummyGameSDKInstance).mockResolvedValue({ resumeGame } as never);
  addGameSlices();
  render(<App />);
  await act(async () => {
    const join = beginJoinUnderLoader('Loader.Message.PreparingGame');
    join?.askForSeat();
    // The seat is already asked for, so this join can't be given up: it ends when the question is
    // answered. Until then beginJoin returns undefined and a resume would do nothing, which is why
    // clearTheWay closes the question and then waits a turn.
    void RequestLocationPermission({ locationPermissionNewUIEnabled: true }).then(join?.end);
    const leavePayment = coverApp('Processing order...', () => leavePayment());
    await sleep(0);
  });
  expect(store.getState().locationPermissionPopUpTypeReducer.visiblity).toBe(true);
  fireEvent.press(await screen.findByText('Your Turn'));
  await act(() => sleep(50));
  expect(store.getState()).toMatchObject({
    managedSessionReducer: { isInGameplay: true },
    loadingReducer: { isLoading: false },
    locationPermissionPopUpTypeReducer: { visiblity: false },
  });
});

it('no loader shows a way that is closed while a seat is being taken', async () => {
  render(<App />);
  let join: Join | undefined;
  act(() => {
    // The running join is module state shared by both tests, so this one gets a join only if the
    // first has ended its own.
    join = beginJoinUnderLoader('Loader.Message.PreparingGame');
  });
  expect(await screen.findByText('Your Turn')).toBeTruthy();
  act(() => void join?.askForSeat());
  expect(screen.queryByText('Your Turn')).toBeNull();
  act(() => join?.end());
  expect(store.getState().loadingReducer.isLoading).toBe(false);
});
