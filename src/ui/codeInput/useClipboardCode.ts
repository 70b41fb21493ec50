import { useEffect, useEffectEvent } from 'react';
import { onAppStateChange } from '@/platform/appState';
import { readClipboard } from '@/platform/clipboard';

/** Hands over a code that lies on the clipboard when the player comes back to the app, once each. */
export function useClipboardCode(length: number, onFound: (code: string) => void): void {
  const take = useEffectEvent(onFound);
  useEffect(() => {
    let isGone = false;
    let lastFound = '';
    const isCode = new RegExp(`^\\d{${length}}$`);
    const look = async () => {
      // A clipboard that cannot be read is as good as an empty one: the player types.
      const text = (await readClipboard().catch(() => '')).trim();
      if (isGone || text === lastFound || !isCode.test(text)) return;
      lastFound = text;
      take(text);
    };
    const stopListening = onAppStateChange((activity) => {
      if (activity === 'active') look();
    });
    return () => {
      isGone = true;
      stopListening();
    };
  }, [length]);
}
