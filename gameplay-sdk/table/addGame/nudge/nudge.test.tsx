import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { setSDKCallbacks } from '../../../foundation/hostCallbacks';
import { UserInfo } from '../../../foundation/UserInfo';
import { updateGamePlay } from '../../../store/updateGamePlay';
import { openTable, startStore, tableWith } from '../../../testing/store';
import { setAddTableButtonLayout } from '../addTable';
import { ParallelGameNudge } from './ParallelGameNudge';

const [me, other] = [1, 2];
const onTurn = (currentPlayer: number) =>
  ({ currentState: 'running', common: { tableId: 12 }, running: { currentPlayer } }) as const;
const isShown = () => screen.queryByText('Add another game') !== null;
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const turnTo = (player: number) =>
  act(() => updateGamePlay('initializeTable', tableWith(onTurn(player))));

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  setSDKCallbacks(undefined);
  jest.useRealTimers();
});

it('waits for the player’s move, and counts as seen only then', async () => {
  const store = startStore();
  UserInfo.getInstance().setUserId(me);
  openTable(onTurn(me));
  const seen = jest.fn();
  setSDKCallbacks({
    brandNudgeMessageCallbacks: () => ({
      getBrandNudgeMessage: async (type) => ({
        type: `${type}`,
        title: 'Earn more',
        subTitle: 'Add another game',
      }),
      handleSuccessfulShowOfBrandNudgeMessage: seen,
    }),
  });
  render(
    <Provider store={store}>
      <ParallelGameNudge />
    </Provider>,
  );
  act(() => setAddTableButtonLayout({ x: 0, y: 300, width: 40, height: 40 }));
  await pass(20_000);
  expect([isShown(), seen.mock.calls.length]).toEqual([false, 0]);

  turnTo(other);
  expect([isShown(), seen.mock.calls.length]).toEqual([true, 1]);
  await pass(5000);
  expect(isShown()).toBe(false);
});
