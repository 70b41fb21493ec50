import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { GUIElementsController } from '../../../foundation/GUIElementsController';
import { setSDKCallbacks } from '../../../foundation/hostCallbacks';
import { UserInfo } from '../../../foundation/UserInfo';
import { updateGamePlay } from '../../../store/updateGamePlay';
import { openTable, startStore, tableWith } from '../../../testing/store';
import { TOOLTIP_TYPES } from '../../tooltips/tooltipConstants';
import { setAddTableButtonLayout } from '../addTable';
import { ParallelGameNudge } from './ParallelGameNudge';

const [me, other] = [1, 2];
const onTurn = (currentPlayer: number) =>
  ({ currentState: 'running', common: { tableId: 12 }, running: { currentPlayer } }) as const;
const isShown = () => screen.queryByText('Add another game') !== null;
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const turnTo = (player: number) =>
  act(() => updateGamePlay('initializeTable', tableWith(onTurn(player))));

const seen = jest.fn();
const arbiter = GUIElementsController.getInstance();

beforeEach(() => {
  jest.useFakeTimers();
  arbiter.setGUIElementDisability(TOOLTIP_TYPES.parallelGameNudgeBrandMessageTooltip, false);
  const store = startStore();
  UserInfo.getInstance().setUserId(me);
  openTable(onTurn(me));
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
});
afterEach(() => {
  setSDKCallbacks(undefined);
  jest.useRealTimers();
});

it('keeps no other hint away when the player leaves before it shows', async () => {
  await pass(1000);
  screen.unmount();
  arbiter.registerGUIElement('another hint', 1);
  expect(arbiter.canShowGUIElement('another hint')).toBe(true);
  arbiter.handleSuccessfulShowOfGUIElement();
});

it('waits for the player’s move, and counts as seen only then', async () => {
  await pass(20_000);
  expect([isShown(), seen.mock.calls.length]).toEqual([false, 0]);

  turnTo(other);
  expect([isShown(), seen.mock.calls.length]).toEqual([true, 1]);
  await pass(5000);
  expect(isShown()).toBe(false);
});
