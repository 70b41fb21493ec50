import { BackHandler } from 'react-native';
import { useBackHandler } from './useBackHandler';

/** The handler added last is asked first; the one that answers true ends the round. */
export function addBackHandler(handler: () => boolean): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', handler);
  return () => subscription.remove();
}

export const useBackButton = (handler: () => boolean) => useBackHandler(addBackHandler, handler);
