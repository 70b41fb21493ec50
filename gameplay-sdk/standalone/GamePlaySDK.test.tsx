/*
 * Plays the native host: it emits events at the mounted component and looks at what reaches the
 * SDK and what goes back over the bridge. The order matters, from a request before the start,
 * through the start and a join, to a request after unmounting.
 */
import { render, screen } from '@testing-library/react-native';
import { emitNativeEvent, nativeModule } from '@/platform/nativeEvents';
import { RummyGameSDK } from '../host/RummyGameSDK';
import { startStore } from '../testing/store';
import { GamePlaySDK } from './GamePlaySDK';

// The same object is returned at each call, so the test reads the very mocks that the bridge has
// called.
jest.mock('@/platform/nativeEvents', () => {
  const native = { sendJSInit: jest.fn(), navigate: jest.fn() };
  return { ...jest.requireActual('@/platform/nativeEvents'), nativeModule: () => native };
});
jest.mock('../engine/GamesController', () => ({ GamesController: {} }));

it('does what a native host asks for while it is mounted', async () => {
  startStore();
  const init = jest.spyOn(RummyGameSDK, 'init').mockResolvedValue();
  const joinGame = jest.fn();
  render(<GamePlaySDK />);

  // No instance has been set up yet, so this request is turned down, and the listeners must
  // outlive it.
  emitNativeEvent('sdkJoinGame', { variantId: 5 });
  const request = { tenantId: 'brand', userToken: 'token', mode: 'PROD', isLobbySupported: true };
  emitNativeEvent('sdkInit', request);
  const [credentials, initParams, callbacks] = init.mock.calls[0] ?? [];
  expect(credentials).toEqual({ tenantId: 'brand', userToken: 'token' });
  expect(initParams).toEqual({ mode: 'PROD', additionalParams: request });
  callbacks?.navigate?.('ADD_CASH', { minAmount: 5 });
  const native = nativeModule<Record<string, jest.Mock>>('RummyEventEmitter');
  expect(native?.sendJSInit).toHaveBeenCalledTimes(1);
  expect(native?.navigate).toHaveBeenCalledWith({
    action: 'ADD_CASH',
    additionalParams: { minAmount: 5 },
  });

  // The spy can come after mounting because the instance is looked up anew for each request.
  jest.spyOn(RummyGameSDK, 'getInstance').mockReturnValue({ joinGame } as never);
  emitNativeEvent('sdkJoinGame', { variantId: 5 });
  expect(joinGame).toHaveBeenCalledWith(expect.any(Function), 5);

  screen.unmount();
  // The count stays at one, which shows that unmounting took the listener away.
  emitNativeEvent('sdkInit', request);
  expect(init).toHaveBeenCalledTimes(1);
});
