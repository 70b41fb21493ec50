import { BackHandler, DeviceEventEmitter } from 'react-native';
import { useBackHandler } from './useBackHandler';

/** The handler added last is asked first; the one that answers true ends the round. */
export function addBackHandler(handler: () => boolean): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', handler);
  return () => subscription.remove();
}

/** As if the player had pressed it now. */
export const pressBackButton = (): void => DeviceEventEmitter.emit('hardwareBackPress');

export const useBackButton = (handler: () => boolean) => useBackHandler(addBackHandler, handler);
