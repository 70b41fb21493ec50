/*
 * Presses "Yes" in the open modal and checks that the app is closed and the question put away,
 * once each.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { closeApp } from '@/platform/app';
import { addGameSlices } from '@/store/gameSlices';
import { withStore } from '@/store/withStore';
import { AppExitModal } from './AppExitModal';

jest.mock('@/platform/app');

it('asks no more once the player has left', () => {
  // The modal counts joined games from joinedGamesReducer, and its selector would throw without
  // that slice.
  addGameSlices();
  const close = jest.fn();
  render(<AppExitModal showModal handleClose={close} />, {
    wrapper: withStore(({ children }) => children),
  });
  fireEvent.press(screen.getByText('Yes'));
  expect(closeApp).toHaveBeenCalledTimes(1);
  expect(close).toHaveBeenCalledTimes(1);
});
