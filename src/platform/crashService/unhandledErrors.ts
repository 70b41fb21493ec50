type ErrorHandler = (error: unknown, isFatal?: boolean) => void;

declare const ErrorUtils: {
  getGlobalHandler(): ErrorHandler;
  setGlobalHandler(handler: ErrorHandler): void;
};

export function onUnhandledError(listener: (error: unknown) => void): () => void {
  const usual = ErrorUtils.getGlobalHandler();
  ErrorUtils.setGlobalHandler((error, isFatal) => {
    listener(error);
    usual(error, isFatal);
  });
  return () => ErrorUtils.setGlobalHandler(usual);
}
