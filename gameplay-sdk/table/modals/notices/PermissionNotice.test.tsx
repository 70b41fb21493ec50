import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { checkPermission, requestPermission } from '@/platform/permissions';
import { UserInfo } from '../../../foundation/userInfo';
import { RequestLocationPermission } from '../../../host/permissions';
import { openTable, startStore } from '../../../testing/store';
import { hideAddTableModal, showAddTableModal } from '../../addGame/addTable';
import { PermissionNotice } from './PermissionNotice';

jest.mock('@/platform/permissions');

it('waits with its question for the end of a turn, unless the player looks for a seat meanwhile', async () => {
  jest.mocked(checkPermission).mockResolvedValue('denied');
  jest.mocked(requestPermission).mockResolvedValue('granted');
  const store = startStore();
  UserInfo.getInstance().userId = 1;
  const turnOf = (currentPlayer: number) =>
    openTable({ common: { tableId: 7 }, currentState: 'running', running: { currentPlayer } });
  turnOf(1);
  render(
    <Provider store={store}>
      <PermissionNotice />
    </Provider>,
  );
  let answer: Promise<boolean> | undefined;
  await act(async () => {
    answer = RequestLocationPermission(undefined, 1);
  });
  expect(screen.queryByText('Proceed')).toBeNull();
  act(() => void showAddTableModal());
  expect(screen.getByText('Proceed')).toBeTruthy();
  act(() => void hideAddTableModal());
  expect(screen.queryByText('Proceed')).toBeNull();
  act(() => void turnOf(2));
  fireEvent.press(screen.getByText('Proceed'));
  await expect(answer).resolves.toBe(true);
});
