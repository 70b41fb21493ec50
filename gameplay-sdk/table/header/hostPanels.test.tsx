import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { setSDKCallbacks } from '../../foundation/hostCallbacks';
import { UserInfo } from '../../foundation/UserInfo';
import { updateGamePlay } from '../../store/updateGamePlay';
import { openTable, startStore, tableWith } from '../../testing/store';
import { HostPanels } from './HostPanels';

const me = 1;
const common = { tableId: 12 };
const onTurn = (currentPlayer: number) =>
  ({ currentState: 'running', common, running: { currentPlayer } }) as const;

/**
 * Throws while rendering, which is the kind of error that React's error boundaries catch.
 */
const Failing = () => {
  throw new Error('broken');
};

function show(Quests: () => React.JSX.Element) {
  const store = startStore();
  UserInfo.getInstance().setUserId(me);
  openTable(onTurn(2));
  // Has to come before `render`, since the panels read the callbacks once, when they mount.
  setSDKCallbacks({
    getMissionsIconComponent:
      () =>
      ({ openMissionsModal }) => <Text onPress={openMissionsModal}>Missions</Text>,
    getGamePlayQuestsComponent: () => Quests,
    gameplayLeaderboardComponents: {
      // The leaderboard icon fails in both tests, so the missions icon is always shown to work
      // next to a broken neighbour.
      getGameplayLeaderboardIconComponent: () => Failing,
      getGameplayLeaderboardComponent: () => null,
    },
  });
  render(
    <Provider store={store}>
      <HostPanels />
    </Provider>,
  );
  fireEvent.press(screen.getByText('Missions'));
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  // The callbacks are held outside the store, so a new store alone wouldn't clear them for the
  // next test.
  setSDKCallbacks(undefined);
  jest.useRealTimers();
});

it('keeps the failure of one panel from the others, and of a sheet from its table', () => {
  // React reports caught render errors on the console; this keeps the expected ones out of the
  // output.
  jest.spyOn(console, 'error').mockImplementation(() => {});
  show(Failing);
  expect(screen.getByText('Missions')).toBeTruthy();
  // The message shows that the sheet caught the error itself. Had it reached the panel's own
  // boundary, the missions icon would have vanished too.
  expect(screen.getByText('Failed to load data', { exact: false })).toBeTruthy();
});

it('takes a sheet away when the player’s turn comes', () => {
  show(() => <Text>Play three games</Text>);
  expect(screen.getByText('Play three games')).toBeTruthy();
  act(() => updateGamePlay('initializeTable', tableWith(onTurn(me))));
  act(() => void jest.advanceTimersByTime(1000));
  expect(screen.queryByText('Play three games')).toBeNull();
});
