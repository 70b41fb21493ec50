import type { ComponentType } from 'react';
import { AppRegistry } from 'react-native';
import { withSplash } from '../app';
import { loadPart } from './loadPart';
import { registerComponent } from './registerComponent';

// While developing, the bundler's own loader also brings what has just been changed. It comes with much
// that the first screen would wait for.
if (__DEV__) require('expo');
else Object.assign(globalThis, { __loadBundleAsync: loadPart });

export { registerComponent };

/** Registers the app itself, which is drawn as soon as its script has run. */
export function registerRoot(name: string, component: ComponentType): void {
  registerComponent(name, withSplash(component));
  AppRegistry.runApplication(name, { rootTag: document.getElementById('root') });
}
