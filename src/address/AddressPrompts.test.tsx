/*
 * Opens each address prompt through the store or its helper, presses one button, and checks that
 * the prompt closes and where the player is taken. The rows share one store, so each depends on
 * the earlier prompts having closed.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { ROUTES } from '@/constants/routes';
import { httpRequest } from '@/core/http/httpRequest';
import { store } from '@/store';
import { AddressPrompts } from './AddressPrompts';
import {
  setVerifyAddressDropModalVisibility,
  setVerifyAddressModalVisibility,
  tellAddressIsChecked,
  tellPanIsChecked,
} from './promptActions';

const mockOpenScreen = jest.fn();
// Jest lifts this above the imports and lets the factory refer to an outer variable only if its
// name starts with "mock".
jest.mock('@/components/useOpenScreen', () => ({ useOpenScreen: () => mockOpenScreen }));
jest.mock('@/core/http/httpRequest');

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * Nothing here clears its calls, so the row that presses "Type" stands last and the rows before it
 * can expect none.
 */
const ownWay = jest.fn();

it.each([
  [
    'an address is asked for',
    () => store.dispatch(setVerifyAddressModalVisibility(true)),
    'Upload address document',
    'Continue',
    ROUTES.GeoStateSelection,
  ],
  [
    'the address is checked',
    tellAddressIsChecked,
    'Your address verification is in progress',
    'Close',
    undefined,
  ],
  [
    'the PAN is checked',
    tellPanIsChecked,
    'Your PAN verification is in progress.',
    'Check Status',
    ROUTES.KYC,
  ],
  [
    'the verification breaks off',
    () => store.dispatch(setVerifyAddressDropModalVisibility(true)),
    'Are you sure you want to exit?',
    'Retry',
    ROUTES.GeoStateSelection,
  ],
  [
    'a step has a way on of its own',
    () => store.dispatch(setVerifyAddressDropModalVisibility(true, 'Failed', '', 'Type', ownWay)),
    'Failed',
    'Type',
    undefined,
  ],
])('%s', async (_what, open, title, button, route) => {
  // With requests failing, the prompts have to open and close without help from the server.
  jest.mocked(httpRequest).mockRejectedValue(new Error('Network Error'));
  mockOpenScreen.mockClear();
  render(
    <Provider store={store}>
      <AddressPrompts />
    </Provider>,
  );
  await act(async () => void open());
  expect(screen.getByRole('header', { name: title })).toBeTruthy();
  fireEvent.press(screen.getByText(button));
  // Closing may wait for timers, so a second passes before the header has to be gone.
  act(() => jest.advanceTimersByTime(1000));
  expect(screen.queryByRole('header')).toBeNull();
  // Only the first argument of each call is compared; a row without a route expects no call at
  // all.
  expect(mockOpenScreen.mock.calls.map(([opened]) => opened)).toEqual(route ? [route] : []);
  expect(ownWay).toHaveBeenCalledTimes(button === 'Type' ? 1 : 0);
});
