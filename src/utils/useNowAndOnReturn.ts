import { useEffect } from 'react';
import { quietly } from '@/foundation/http/followRequest';
import { onAppStateChange } from '@/platform/appState';

/** Runs a callback at once, whenever it is another one, and when the player comes back to the app. */
export function useNowAndOnReturn(refresh: () => void): void {
  useEffect(() => {
    quietly(refresh);
    return onAppStateChange((activity) => {
      if (activity === 'active') quietly(refresh);
    });
  }, [refresh]);
}
