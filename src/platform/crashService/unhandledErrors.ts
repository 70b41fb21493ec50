import { firstScreen } from '../app/firstScreen';

type ErrorHandler = (error: unknown, isFatal?: boolean) => void;

declare const ErrorUtils: {
  getGlobalHandler(): ErrorHandler;
  setGlobalHandler(handler: ErrorHandler): void;
};

interface RejectionTracking {
  allRejections: boolean;
  onUnhandled(id: number, reason: unknown): void;
}

/** The script engine of a phone. */
interface Engine {
  HermesInternal?: { enablePromiseRejectionTracker?(tracking: RejectionTracking): void };
}

let hasScreen = false;
void firstScreen.then(() => {
  hasScreen = true;
});

/**
 * A fatal error takes everything off the screen, and nothing starts the app again. That is good only for a
 * script that never gets to its first screen: it gives way to the last good one.
 */
export function onUnhandledError(listener: (error: unknown) => void): () => void {
  const usual = ErrorUtils.getGlobalHandler();
  let isListening = true;
  ErrorUtils.setGlobalHandler((error, isFatal) => {
    listener(error);
    usual(error, isFatal && !hasScreen);
  });
  // Under development they are shown on the phone, which this would put an end to.
  if (!__DEV__) {
    (globalThis as Engine).HermesInternal?.enablePromiseRejectionTracker?.({
      allRejections: true,
      onUnhandled: (_id, reason) => {
        if (isListening) listener(reason);
      },
    });
  }
  return () => {
    isListening = false;
    ErrorUtils.setGlobalHandler(usual);
  };
}
