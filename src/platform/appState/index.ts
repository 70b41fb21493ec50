import { AppState, type AppStateStatus } from 'react-native';

export type AppActivity = 'active' | 'background';

// React Native also knows the moments in between and a start in the dark: nobody plays then.
const toActivity = (status: AppStateStatus): AppActivity =>
  status === 'active' ? 'active' : 'background';

export const currentAppState = (): AppActivity => toActivity(AppState.currentState);

export function onAppStateChange(listener: (activity: AppActivity) => void): () => void {
  let last = currentAppState();
  const subscription = AppState.addEventListener('change', (status) => {
    const activity = toActivity(status);
    if (activity === last) return;
    last = activity;
    listener(activity);
  });
  return () => subscription.remove();
}

/** The phone runs out of memory; what it says about that is handed on. */
export function onMemoryWarning(listener: (details: unknown) => void): () => void {
  // Browsers take the listener and give nothing back.
  const subscription: { remove(): void } | undefined = AppState.addEventListener(
    'memoryWarning',
    listener,
  );
  return () => subscription?.remove();
}
