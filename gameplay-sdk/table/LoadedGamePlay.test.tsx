/*
 * Renders the whole gameplay screen against a real store, with the platform and the table itself
 * replaced, and checks how it starts, leaves and recovers from a failing table. Each test decides
 * what the replaced table does: draw, fail until its records exist, or fail for good. The host is
 * stood in for by a navigate function whose calls show where the player is sent.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { View } from 'react-native';
import { Provider } from 'react-redux';
import { type AppActivity, onAppStateChange } from '@/platform/appState';
import { useBackButton } from '@/platform/backButton';
import { createCrashScope } from '@/platform/crashService';
import { enterFullScreen } from '@/platform/fullScreen';
import { keepAwake } from '@/platform/keepAwake';
import { lockOrientation } from '@/platform/screen';
import { SdkSentryEvents } from '../foundation/crashReports';
import { setSDKCallbacks } from '../foundation/hostCallbacks';
import { getCurrentTableId, isUiGameplayReducerPresent } from '../store/selectors/tables';
import { openTable, startStore, tableWith } from '../testing/store';
import { LoadedGamePlay } from './LoadedGamePlay';
import { TableScreen } from './TableScreen';

jest.mock('@/platform/appState');
jest.mock('@/platform/backButton');
jest.mock('@/platform/crashService');
jest.mock('@/platform/fullScreen');
jest.mock('@/platform/keepAwake');
// Keeps the rest of the module real and replaces only the turn of the screen, whose promise
// decides when the table may be drawn.
jest.mock('@/platform/screen', () => ({
  ...jest.requireActual('@/platform/screen'),
  lockOrientation: jest.fn(),
}));
jest.mock('./TableScreen', () => ({ TableScreen: jest.fn() }));
jest.mock('./operations/GeneralOperations', () => ({ GeneralOperations: () => null }));

const table = jest.mocked(TableScreen);
const navigate = jest.fn();
const captureException = jest.fn();

let store: ReturnType<typeof startStore>;

async function show() {
  render(
    <Provider store={store}>
      <LoadedGamePlay />
    </Provider>,
  );
  // An empty async act lets settled promises, such as the turn of the screen, run their handlers
  // and the redraw that follows.
  await act(async () => {});
}

beforeEach(() => {
  // Clears the recorded calls but not the implementations. That is why the table and the
  // orientation get their behaviour again below; otherwise a table that throws in one test would
  // throw in the next.
  jest.clearAllMocks();
  store = startStore();
  // React writes errors caught by a boundary to the console, which would clutter the tests that
  // fail on purpose.
  jest.spyOn(console, 'error').mockImplementation(() => {});
  setSDKCallbacks({ navigate });
  jest.mocked(createCrashScope).mockReturnValue({ captureException } as never);
  SdkSentryEvents.init('', 'test', '1', '', true, false, true);
  table.mockReturnValue(<View />);
  jest.mocked(lockOrientation).mockResolvedValue();
});

it('shows the current table in landscape over the whole screen, awake until it goes', async () => {
  let turn = () => {};
  // Holds the promise open and keeps its resolve function, so that the test can look at the screen
  // before and after the turn.
  jest.mocked(lockOrientation).mockReturnValue(new Promise((resolve) => (turn = resolve)));
  let moveApp = (_to: AppActivity) => {};
  jest.mocked(onAppStateChange).mockImplementation((listener) => {
    moveApp = listener;
    return () => {};
  });
  openTable({ common: { tableId: 12 } });
  await show();
  expect(table).not.toHaveBeenCalled();
  await act(async () => turn());
  expect(table).toHaveBeenCalled();

  moveApp('background');
  moveApp('active');
  // One call comes from mounting and one from 'active'; 'background' must add none.
  expect(enterFullScreen).toHaveBeenCalledTimes(2);
  screen.unmount();
  expect(jest.mocked(keepAwake).mock.calls).toEqual([[true], [false]]);
});

it('leaves the back button to the host, who goes to the lobby', async () => {
  await show();
  // The hook is mocked, so its latest handler is taken from the recorded call and run by hand. It
  // has to return true.
  expect(jest.mocked(useBackButton).mock.lastCall?.[0]()).toBe(true);
  expect(navigate.mock.calls).toEqual([['LOBBY', undefined]]);
});

it('gives a table that fails without its records another try with them', async () => {
  // Sets the current id without opening the table, so table 12 has no records when it is first
  // drawn.
  store.dispatch({ type: '@GAME_PLAY/CURRENT_TABLE_ID', payload: 12 });
  table.mockImplementation(() => {
    if (!isUiGameplayReducerPresent(getCurrentTableId())) throw new Error('No records');
    return <View />;
  });
  await show();
  expect(isUiGameplayReducerPresent(12)).toBe(true);
  expect(screen.queryByText(/Something went wrong/)).toBeNull();
});

it('offers a way out of a table that cannot be drawn', async () => {
  openTable(tableWith({ common: { tableId: 12 } }));
  // This time the records exist, so a second try cannot help: the boundary gives up its silent
  // fallback and shows the message with the button.
  table.mockImplementation(() => {
    throw new Error('Broken');
  });
  await show();
  expect(screen.getByText('Something went wrong. Please try again!')).toBeTruthy();
  expect(captureException).toHaveBeenCalledWith(new Error('Broken'));
  fireEvent.press(screen.getByText('Go to Lobby'));
  // The button of the error message asks the host for RESTART, unlike the back button, which asks
  // for LOBBY.
  expect(navigate.mock.calls).toEqual([['RESTART', undefined]]);
});
