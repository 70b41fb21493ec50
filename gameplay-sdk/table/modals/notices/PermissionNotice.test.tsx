import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { checkPermission, requestPermission } from '@/platform/permissions';
import { UserInfo } from '../../../foundation/UserInfo';
import { RequestLocationPermission } from '../../../host/permissions';
import { openTable, startStore } from '../../../testing/store';
import { hideAddTableModal, showAddTableModal } from '../../addGame/addTable';
import { PermissionNotice } from './PermissionNotice';

jest.mock('@/platform/permissions');

it('asks at once, gives way to a turn that begins, and asks again after it', async () => {
  jest.mocked(checkPermission).mockResolvedValue('denied');
  jest.mocked(requestPermission).mockResolvedValue('granted');
  const store = startStore();
  const [me, other] = [1, 2];
  UserInfo.getInstance().userId = me;
  const turnOf = (currentPlayer: number) =>
    act(() => {
      openTable({ common: { tableId: 7 }, currentState: 'running', running: { currentPlayer } });
    });
  const isAsked = () => screen.queryByText('Proceed') !== null;
  turnOf(me);
  render(
    <Provider store={store}>
      <PermissionNotice />
    </Provider>,
  );
  let answer: Promise<boolean> | undefined;
  await act(async () => {
    answer = RequestLocationPermission(undefined, 1);
  });
  expect(isAsked()).toBe(true);
  turnOf(other);
  expect(isAsked()).toBe(true);
  turnOf(me);
  expect(isAsked()).toBe(false);
  act(() => void showAddTableModal());
  expect(isAsked()).toBe(true);
  act(() => void hideAddTableModal());
  expect(isAsked()).toBe(false);
  turnOf(other);
  fireEvent.press(screen.getByText('Proceed'));
  await expect(answer).resolves.toBe(true);
});
