import { DeviceEventEmitter, NativeModules } from 'react-native';

/** A native module of the app by its name, or null where the app runs without it. */
export const nativeModule = <Module extends object>(name: string): Module | null =>
  (NativeModules[name] as Module | undefined) ?? null;

export function onNativeEvent<Event = unknown>(
  name: string,
  listener: (event: Event) => void,
): () => void {
  const subscription = DeviceEventEmitter.addListener(name, listener);
  return () => subscription.remove();
}

/** For stand-ins of native modules, so that their events take the usual road. */
export const emitNativeEvent = (name: string, event: unknown): void => {
  DeviceEventEmitter.emit(name, event);
};
