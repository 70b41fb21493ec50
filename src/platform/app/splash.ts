import * as SplashScreen from 'expo-splash-screen';
import { createNotifier } from '../createNotifier';
import { tellFirstScreen } from './firstScreen';

const { subscribe, tell } = createNotifier();
// From the start: the system shows its own once, but not when the script starts again.
let isShown = true;

// The system's splash screen stays until the app says that it has something to show.
void SplashScreen.preventAutoHideAsync().catch(() => {});

function setShown(shown: boolean): void {
  isShown = shown;
  tell();
}

export function hideSplash(): void {
  SplashScreen.hide();
  setShown(false);
  tellFirstScreen();
}

export const showSplash = (): void => setShown(true);

export const isSplashShown = (): boolean => isShown;

export const onSplash = subscribe;
