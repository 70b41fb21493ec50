import type { ComponentType } from 'react';
import { AppRegistry } from 'react-native';

/** Offers a component under a name, by which a native host can start it. */
export function registerComponent<Properties extends object>(
  name: string,
  component: ComponentType<Properties>,
): void {
  AppRegistry.registerComponent(name, () => component);
}
