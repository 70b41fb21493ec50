import * as SplashScreen from 'expo-splash-screen';
import { tellFirstScreen } from './firstScreen';

const listeners = new Set<() => void>();
// From the start: the system shows its own once, but not when the script starts again.
let isShown = true;

// The system's splash screen stays until the app says that it has something to show.
void SplashScreen.preventAutoHideAsync().catch(() => {});

function setShown(shown: boolean): void {
  isShown = shown;
  for (const listener of listeners) listener();
}

export function hideSplash(): void {
  SplashScreen.hide();
  setShown(false);
  tellFirstScreen();
}

export const showSplash = (): void => setShown(true);

export const isSplashShown = (): boolean => isShown;

export function onSplash(listener: () => void): () => void {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}
