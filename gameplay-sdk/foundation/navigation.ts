/*
 * Carries the SDK's calls to the app around it in two ways: through a native module, looked up
 * once on import, and through the callbacks that a host registered. `rummyEventEmitterBridge`
 * wraps the native methods so that they can be called without a native host. `sdkNavigation`
 * chooses between the two ways for each request to open a screen.
 */
import { nativeModule } from '@/platform/nativeEvents';
import { ConfigController } from './config/ConfigController';
import { SDK_FEATURE } from './config/initParams';
import { NAVIGATION_ROUTES, type NavigationRoute } from './constants/host';
import { getSDKCallbacks } from './hostCallbacks';
import { Logger } from './logger';

type Properties = Record<string, unknown>;

interface RummyEventEmitter {
  updateRealGames(list: unknown): void;
  updatePracticeGames(list: unknown): void;
  updateJoinedGames(list: unknown): void;
  sendMessageToNative(message: unknown): void;
  logEvent(event: { eventName: string; properties?: Properties }): void;
  navigate(request: { action: string; additionalParams?: Properties }): void;
  sendJSInit(): void;
  navigateToLobby(): void;
  handleBackButton(): void;
  navigateToGameplay(): void;
}

/** There only when a native app has taken the SDK in. */
const nativeHost = nativeModule<RummyEventEmitter>('RummyEventEmitter');

function findNativeHost(): RummyEventEmitter | null {
  if (!nativeHost) {
    Logger.write('RummyEventEmitter is not registered, ignore this without a native host');
  }
  return nativeHost;
}

/** Without a native host the call does nothing but write a line to the log. */
const toNative =
  <Values extends unknown[]>(call: (host: RummyEventEmitter, ...values: Values) => void) =>
  (...values: Values) => {
    const host = findNativeHost();
    if (host) call(host, ...values);
  };

/**
 * Some names differ from the native ones: `sendEvent` and `sendError` both end in
 * `sendMessageToNative`, which gets no sign of which it was, and `navigateToHostApp` calls
 * `handleBackButton`.
 */
export const rummyEventEmitterBridge = {
  // Asking writes the log line too when there is no native host.
  isBridgeActive: () => findNativeHost() !== null,
  updateRealGames: toNative((host, list: unknown) => host.updateRealGames(list)),
  updatePracticeGames: toNative((host, list: unknown) => host.updatePracticeGames(list)),
  updateJoinedGames: toNative((host, list: unknown) => host.updateJoinedGames(list)),
  sendEvent: toNative((host, message: unknown) => host.sendMessageToNative(message)),
  sendError: toNative((host, error: unknown) => host.sendMessageToNative(error)),
  logEvent: toNative((host, eventName: string, properties?: Properties) =>
    host.logEvent({ eventName, properties }),
  ),
  navigate: toNative((host, action: string, additionalParams?: Properties) =>
    host.navigate({ action, additionalParams }),
  ),
  sendJSInit: toNative((host) => host.sendJSInit()),
  navigateToLobby: toNative((host) => host.navigateToLobby()),
  navigateToHostApp: toNative((host) => host.handleBackButton()),
  navigateToGameplay: toNative((host) => host.navigateToGameplay()),
};

/** The SDK opens no screen but its own: it asks its host. */
export const sdkNavigation = {
  // `LOBBY` goes to a native host unless the Lobby feature is on; `ADD_CASH` goes to the callback
  // in either case. The route is compared first, so other screens never cause the log line about a
  // missing host.
  navigate(route: NavigationRoute, params?: Properties) {
    const isForNativeHost =
      route === NAVIGATION_ROUTES.LOBBY &&
      rummyEventEmitterBridge.isBridgeActive() &&
      !ConfigController.isFeatureEnabled(SDK_FEATURE.Lobby);
    // A host may have registered nothing, or a set without `navigate`; the request then ends here.
    if (isForNativeHost) rummyEventEmitterBridge.navigateToLobby();
    else getSDKCallbacks()?.navigate?.(route, params);
  },
};
