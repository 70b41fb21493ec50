import { reloadAppAsync } from 'expo';
import { BackHandler } from 'react-native';
import { rememberFollowedLink } from '../links/followedLink';
import { showSplash } from './splash';

export { firstScreen } from './firstScreen';
export { hideSplash, showSplash } from './splash';
export { withSplash } from './withSplash';

/** Starts over from the splash screen, not from the link that the player came by. */
export function restartScript(): void {
  showSplash();
  void rememberFollowedLink().then(() => reloadAppAsync());
}

/** Screen readers and typefaces go by it in a browser; a phone knows its own language. */
export const nameLanguage = (_language: string): void => {};

export const closeApp = (): void => BackHandler.exitApp();
