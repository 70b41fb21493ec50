import { registerRootComponent } from 'expo';
import type { ComponentType } from 'react';
import { AppRegistry } from 'react-native';
import { withSplash } from '../app';

/** Offers a component to the native side under a name. */
export function registerComponent<Properties extends object>(
  name: string,
  component: ComponentType<Properties>,
): void {
  AppRegistry.registerComponent(name, () => component);
}

/** Registers the app itself, which is drawn as soon as its script has run. */
export function registerRoot(name: string, component: ComponentType): void {
  const root = withSplash(component);
  registerComponent(name, root);
  registerRootComponent(root);
}
