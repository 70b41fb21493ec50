import type { ComponentType } from 'react';
import { tellFirstScreen } from './firstScreen';

export { firstScreen } from './firstScreen';

// The page brings its splash screen along, so that it shows before the app's script runs.
const setSplash = (shown: boolean) => {
  document.getElementById('splash')?.classList.toggle('gone', !shown);
};

export function hideSplash(): void {
  setSplash(false);
  tellFirstScreen();
}
export const showSplash = (): void => setSplash(true);

/** Starts over from the splash screen, not from the address that the player came by. */
export function restartScript(): void {
  showSplash();
  window.location.replace('/');
}

export function nameLanguage(language: string): void {
  document.documentElement.lang = language;
}

export const closeApp = (): void => window.location.replace('/closed.html');

export const withSplash = (App: ComponentType): ComponentType => App;
