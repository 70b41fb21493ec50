import { registerRootComponent } from 'expo';
import type { ComponentType } from 'react';
import { withSplash } from '../app';
import { registerComponent } from './registerComponent';

export { registerComponent };

/** Registers the app itself, which is drawn as soon as its script has run. */
export function registerRoot(name: string, component: ComponentType): void {
  const root = withSplash(component);
  registerComponent(name, root);
  registerRootComponent(root);
}
