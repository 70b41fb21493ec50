import { reloadAppAsync } from 'expo';
import { BackHandler } from 'react-native';

export { firstScreen } from './firstScreen';
export { hideSplash, showSplash } from './splash';
export { withSplash } from './withSplash';

export function restartScript(): void {
  void reloadAppAsync();
}

export const closeApp = (): void => BackHandler.exitApp();
