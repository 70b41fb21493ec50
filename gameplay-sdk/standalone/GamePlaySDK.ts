/*
 * Connects a native host to the SDK through events. On mounting, each entry of the request table
 * becomes a listener, and then the host is told that JavaScript is ready. Requests go to the
 * running SDK instance, and its callbacks go back over the same bridge. Results of requests are
 * not returned to the host from here, and failures are only logged.
 */
import { useEffect } from 'react';
import { nativeModule, onNativeEvent } from '@/platform/nativeEvents';
import { withError } from '../foundation/components/ErrorBoundary';
import type { AdditionalParams } from '../foundation/config/initParams';
import { SDK_NATIVE_EVENTS } from '../foundation/constants/errors';
import type { SDKCallbacks } from '../foundation/hostCallbacks';
import { Logger } from '../foundation/logger';
import { rummyEventEmitterBridge } from '../foundation/navigation';
import { noop } from '../foundation/utils/time';
import { RummyGameSDK } from '../host/RummyGameSDK';

/** Every start option of the SDK may travel in it. */
interface StartRequest extends AdditionalParams {
  tenantId: string;
  userToken: string;
  assetDirPath?: string;
  mode?: string;
}

/**
 * These are taken off the bridge once, when the module loads, and are later called without it as
 * their receiver.
 */
const { updateRealGames, updatePracticeGames, updateJoinedGames, logEvent, sendError, navigate } =
  rummyEventEmitterBridge;
const callbacks: SDKCallbacks = {
  updateRealGames,
  updatePracticeGames,
  updateJoinedGames,
  logEvent,
  onError: sendError,
  navigate,
};

const startSdk = (request: StartRequest) => {
  const { tenantId, userToken, assetDirPath, mode } = request;
  // The whole request is copied along, so start options that are not named here still reach the
  // SDK, as do the tenant and the token.
  const initParams = { assetDirPath, mode, additionalParams: { ...request } };
  return RummyGameSDK.init({ tenantId, userToken }, initParams, callbacks);
};

/**
 * Looked up for each request and not kept, since the listeners are registered before a start
 * request can arrive.
 */
const sdk = () => RummyGameSDK.getInstance();

/** What a native host can ask for. A request that comes before the SDK has started fails. */
const requests: Record<string, (request: never) => Promise<unknown>> = {
  [SDK_NATIVE_EVENTS.INIT]: startSdk,
  // Being async turns an error thrown while finding the instance into a rejected promise, which
  // the catch around each request can log.
  [SDK_NATIVE_EVENTS.JOIN_GAME]: async ({ variantId }: { variantId: number }) =>
    sdk().joinGame(noop, variantId),
  [SDK_NATIVE_EVENTS.RESUME_GAME]: async ({ tableId }: { tableId: number }) =>
    sdk().resumeGame(noop, tableId),
  [SDK_NATIVE_EVENTS.GET_REAL_GAMES]: async () => sdk().getRealGames(),
  [SDK_NATIVE_EVENTS.GET_PRACTICE_GAMES]: async () => sdk().getPracticeGames(),
  [SDK_NATIVE_EVENTS.GET_JOINED_GAMES]: async () => sdk().getJoinedGames(),
};

/** Does what the native host asks for, until the result is called. */
function serveNativeHost(): () => void {
  // Kept outside the try, so that if registering breaks off halfway, the listeners already added
  // can still be removed.
  const subscriptions: (() => void)[] = [];
  try {
    for (const [event, serve] of Object.entries(requests)) {
      const answer = (request: never) =>
        serve(request).catch((error) =>
          Logger.write(`The native host asked in vain for ${event}: `, error),
        );
      subscriptions.push(onNativeEvent(event, answer));
    }
    // Sent after the loop, because a host that answers at once with a start request needs its
    // listener to be there.
    rummyEventEmitterBridge.sendJSInit();
    Logger.write('Native hooks are registered');
  } catch (error) {
    Logger.write('Native listener registration failed with error: ', error);
  }
  return () => {
    for (const unsubscribe of subscriptions) unsubscribe();
  };
}

/** Draws nothing: while it is mounted, a native host can run the SDK through its events. */
export const GamePlaySDK = withError(function GamePlaySDK() {
  useEffect(() => {
    // The function returned here becomes the effect's cleanup, so unmounting ends the
    // subscriptions. Without the native module nothing is registered, and there is nothing to
    // undo.
    if (nativeModule('RummyEventEmitter')) return serveNativeHost();
    Logger.write('RummyEventEmitter not found, ignore this message if using uncompiled SDK');
  }, []);
  return null;
});
