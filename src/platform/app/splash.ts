import * as SplashScreen from 'expo-splash-screen';
import { tellFirstScreen } from './firstScreen';

const listeners = new Set<(shown: boolean) => void>();

// The system's splash screen stays until the app says that it has something to show.
void SplashScreen.preventAutoHideAsync().catch(() => {});

export function hideSplash(): void {
  SplashScreen.hide();
  for (const listener of listeners) listener(false);
  tellFirstScreen();
}

/** The system shows its splash screen once; later ones are drawn by `withSplash`. */
export function showSplash(): void {
  for (const listener of listeners) listener(true);
}

export function onSplash(listener: (shown: boolean) => void): () => void {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}
