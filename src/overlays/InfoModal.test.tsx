/*
 * Raises a message in a real store while the player is at the table, and expects it to appear when
 * play ends.
 */
import { act, render, screen } from '@testing-library/react-native';
import { setIsInGameplay } from '@/core/actions/sessionActions';
import { store } from '@/store';
import { withStore } from '@/store/withStore';
import { InfoModal } from './InfoModal';
import { setInfoModalVisibility } from './overlayActions';

const Information = withStore(InfoModal);
const isTold = () => screen.queryByText('Your entry is back') !== null;

it('waits with its message until the player has left the table', async () => {
  render(<Information />);
  await act(() => store.dispatch(setIsInGameplay(true)));
  await act(() => store.dispatch(setInfoModalVisibility(true, 'Your entry is back')));
  // The message is in the store by now and only the gameplay flag holds it back, so the next
  // dispatch alone must bring it out.
  expect(isTold()).toBe(false);
  await act(() => store.dispatch(setIsInGameplay(false)));
  expect(isTold()).toBe(true);
});
