/*
 * Takes AppStack into a game and back through the real store, and looks for the shield that lies
 * over the lobby afterwards. Table, navigator, extras and hooks are stubbed, which leaves the
 * stack's own memory of a game to be tested.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { setIsInGameplay } from '@/core/actions/sessionActions';
import { store } from '@/store';
import { AppStack } from './AppStack';

jest.mock('@gameplay-sdk', () => ({ GamePlay: () => null }));
jest.mock('./LobbyNavigator', () => ({ LobbyNavigator: () => null }));
jest.mock('@/components/laterLayer', () => ({ laterLayer: () => () => null }));
jest.mock('./useDestination', () => ({ useDestination: () => ({}) }));
jest.mock('./useSessionEnd', () => ({ useSessionEnd: () => {} }));
jest.mock('./useSummaryPoll', () => ({ useSummaryPoll: () => {} }));

it('keeps the second tap of whoever leaves a table from the lobby that comes', () => {
  render(
    <Provider store={store}>
      <AppStack />
    </Provider>,
  );
  // The app has just been opened: nobody has tapped on anything.
  expect(screen.queryByTestId('hasty-tap-shield')).toBeNull();
  // Two separate acts: AppStack must be drawn once at the table to remember it. Batched into one,
  // the flag would be false again before any drawing.
  act(() => void store.dispatch(setIsInGameplay(true)));
  act(() => void store.dispatch(setIsInGameplay(false)));
  expect(screen.getByTestId('hasty-tap-shield')).toBeTruthy();
});
