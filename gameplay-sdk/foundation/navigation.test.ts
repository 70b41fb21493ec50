/*
 * Checks which way a request to open a screen takes, and what reaches a native host. `load` builds
 * the SDK anew for each case, with or without that host, and the mocks record whether the native
 * module or the `navigate` callback was called.
 */
import type { NavigationRoute } from './constants/host';

const nativeHost = {
  navigateToLobby: jest.fn(),
  logEvent: jest.fn(),
  sendMessageToNative: jest.fn(),
};
const navigate = jest.fn();

/** The SDK as it is inside a native host, or without one. */
function load(host: object | null, isLobbySupported = false) {
  // The native module is looked up when `navigation` is imported, so the old modules must go and
  // the mock must stand before the `require` calls. Configuration and callbacks are required
  // afresh too, to be the same instances that `navigation` sees.
  jest.resetModules();
  jest.doMock('@/platform/nativeEvents', () => ({ nativeModule: () => host }));
  require('./config/ConfigController').ConfigController.init({
    additionalParams: { isLobbySupported },
  });
  require('./hostCallbacks').setSDKCallbacks({ navigate });
  return require('./navigation') as typeof import('./navigation');
}

// The mocks outlive a reload of the modules, so their calls would add up across the rows.
beforeEach(() => jest.clearAllMocks());

it.each<[string, NavigationRoute, object | null, boolean, 'native' | 'callback']>([
  ['the lobby without a native host', 'LOBBY', null, false, 'callback'],
  ['the lobby of a native host', 'LOBBY', nativeHost, false, 'native'],
  ['the lobby of a native host that wants to be asked', 'LOBBY', nativeHost, true, 'callback'],
  ['any other screen', 'ADD_CASH', nativeHost, false, 'callback'],
])('asks for %s', (_what, route, host, isLobbySupported, way) => {
  const params = { minAmount: 50 };
  load(host, isLobbySupported).sdkNavigation.navigate(route, params);
  expect(nativeHost.navigateToLobby).toHaveBeenCalledTimes(way === 'native' ? 1 : 0);
  expect(navigate.mock.calls).toEqual(way === 'callback' ? [[route, params]] : []);
});

it('passes events and errors on to a native host, and nothing without one', () => {
  const bridge = load(nativeHost).rummyEventEmitterBridge;
  bridge.logEvent('Auth_Success', { source: 'sdk' });
  bridge.sendError('TryAgain');
  expect(nativeHost.logEvent).toHaveBeenCalledWith({
    eventName: 'Auth_Success',
    properties: { source: 'sdk' },
  });
  expect(nativeHost.sendMessageToNative).toHaveBeenCalledWith('TryAgain');
  expect(() => load(null).rummyEventEmitterBridge.sendJSInit()).not.toThrow();
});
