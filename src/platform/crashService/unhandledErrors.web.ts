export function onUnhandledError(listener: (error: unknown) => void): () => void {
  const stop = new AbortController();
  window.addEventListener('error', ({ error, message }) => listener(error ?? message), stop);
  window.addEventListener('unhandledrejection', ({ reason }) => listener(reason), stop);
  return () => stop.abort();
}
