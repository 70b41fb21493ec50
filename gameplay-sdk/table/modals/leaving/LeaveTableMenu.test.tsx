/*
 * Renders the menu over a real store and checks what taps on its rows send to the server and when
 * the menu or its question goes away. The player has id 1 and the menu of table 9 is opened
 * through the store. Requests land in a mock on the bus, whose callback a test calls to play the
 * server's answer.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { EM_EVENTS, engineBus } from '../../../engine/eventBus';
import { VARIANT_TYPE } from '../../../engine/protocol/enums';
import { ConfigController } from '../../../foundation/config/ConfigController';
import { UserInfo } from '../../../foundation/UserInfo';
import { setUIGamePlayProperty } from '../../../store/uiGamePlayActions';
import { updateCurrentTableId } from '../../../store/updateGamePlay';
import { openTable, startStore } from '../../../testing/store';
import { LeaveTableMenu } from './LeaveTableMenu';

it('marks the last game once, however often it is tapped, and can be asked again after a refusal', () => {
  jest.useFakeTimers();
  // The row for the last game needs this switch and a Points table; the running state below then
  // makes it enabled.
  jest
    .spyOn(ConfigController, 'getGamePlayConfig')
    .mockReturnValue({ enableMarkAsLastGame: true } as never);
  const request = jest.fn();
  engineBus.on(EM_EVENTS.processUIRequest, request);
  const store = startStore();
  UserInfo.getInstance().setUserId(1);
  openTable({
    currentState: 'running',
    common: {
      tableId: 9,
      variantType: VARIANT_TYPE.Points,
      playerList: [{ id: 1, state: 'playing' }],
    },
  });
  setUIGamePlayProperty(9, 'showLeaveTableMenu', true);
  render(
    <Provider store={store}>
      <LeaveTableMenu />
    </Provider>,
  );
  const row = screen.getByText('Mark this as the last game');
  // Answers the latest request: an object stands for a refusal, null for success.
  const answer = (failure: object | null) =>
    act(() => request.mock.lastCall?.[0].callback(failure));

  fireEvent.press(row);
  // The first tap has locked the row until the answer, so this one sends nothing.
  fireEvent.press(row);
  expect(request).toHaveBeenCalledTimes(1);
  answer({ message: 'Too late' });
  // The refusal has unlocked the row and left the menu open, so the same row can ask a second
  // time.
  fireEvent.press(row);
  expect(request).toHaveBeenCalledTimes(2);
  answer(null);
  // Success closes the menu, and a tap that still comes after it must not undo the mark.
  fireEvent.press(row);
  expect(request).toHaveBeenCalledTimes(2);
  jest.useRealTimers();
});

it('takes back its question about a tournament when another game calls the player to its table', () => {
  const request = jest.fn();
  engineBus.on(EM_EVENTS.processUIRequest, request);
  const store = startStore();
  UserInfo.getInstance().setUserId(1);
  const playerList = [{ id: 1, state: 'playing' as const }];
  openTable({ common: { tableId: 9, variantType: VARIANT_TYPE.Tournament, playerList } });
  setUIGamePlayProperty(9, 'showLeaveTableMenu', true);
  render(
    <Provider store={store}>
      <LeaveTableMenu />
    </Provider>,
  );
  // The name of the row is matched by its beginning, because the line about the cost follows the
  // title.
  fireEvent.press(screen.getByRole('button', { name: /^Leave/ }));
  expect(screen.getByRole('button', { name: 'YES' })).toBeTruthy();
  // Table 10 becomes current while the question belongs to 9. It has to vanish without a request,
  // or a YES would concern a table the player no longer sees.
  act(
    () => void openTable({ common: { tableId: 10, variantType: VARIANT_TYPE.Points, playerList } }),
  );
  expect(screen.queryByRole('button', { name: 'YES' })).toBeNull();
  expect(request).not.toHaveBeenCalled();
});

it('is closed when the player comes back from another table', () => {
  const store = startStore();
  UserInfo.getInstance().setUserId(1);
  // Table 9 comes last and is therefore current.
  for (const tableId of [10, 9]) openTable({ common: { tableId } });
  setUIGamePlayProperty(9, 'showLeaveTableMenu', true);
  render(
    <Provider store={store}>
      <LeaveTableMenu />
    </Provider>,
  );
  expect(screen.getByText('Leave table')).toBeTruthy();
  // Going away is what closes the menu of table 9; the store is read after the return to show that
  // it stayed closed.
  act(() => updateCurrentTableId(10));
  act(() => updateCurrentTableId(9));
  expect(store.getState().uiGamePlayReducer.tables[9]?.showLeaveTableMenu).toBe(false);
});
