/*
 * Presses through the logout question with a logout that is held open, and checks that the store's
 * loading flag stays up until it settles.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { store } from '@/store';
import { withStore } from '@/store/withStore';
import { LogoutButton } from './LogoutButton';
import { logoutUser } from './logoutUser';

jest.mock('./logoutUser');

it('lets nobody play on while they are logged out', async () => {
  let end = () => {};
  // The promise stays pending until `end` is called, so the flag can be looked at in the middle of
  // a logout.
  jest.mocked(logoutUser).mockReturnValue(
    new Promise((resolve) => {
      end = resolve;
    }),
  );
  render(<LogoutButton />, { wrapper: withStore(({ children }) => children) });
  const isCovered = () => store.getState().loadingReducer.isLoading;
  fireEvent.press(screen.getByText('Logout'));
  fireEvent.press(screen.getByText('Yes'));
  expect(isCovered()).toBe(true);
  await act(async () => end());
  expect(isCovered()).toBe(false);
});
