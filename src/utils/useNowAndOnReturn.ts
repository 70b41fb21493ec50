import { useEffect } from 'react';
import { onAppStateChange } from '@/platform/appState';

/** Runs a callback at once, whenever it is another one, and when the player comes back to the app. */
export function useNowAndOnReturn(refresh: () => void): void {
  useEffect(() => {
    refresh();
    return onAppStateChange((activity) => {
      if (activity === 'active') refresh();
    });
  }, [refresh]);
}
