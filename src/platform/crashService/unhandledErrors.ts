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

export function onUnhandledError(listener: (error: unknown) => void): () => void {
  const usual = ErrorUtils.getGlobalHandler();
  let isListening = true;
  ErrorUtils.setGlobalHandler((error, isFatal) => {
    listener(error);
    usual(error, isFatal);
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
