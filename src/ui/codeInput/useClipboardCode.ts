import { useEffect, useRef } from 'react';
import { onAppStateChange } from '@/platform/appState';
import { readClipboard } from '@/platform/clipboard';

/** Hands over a code that lies on the clipboard when the player comes back to the app, once each. */
export function useClipboardCode(length: number, onFound: (code: string) => void): void {
  const latest = useRef(onFound);
  useEffect(() => {
    latest.current = onFound;
  });

  useEffect(() => {
    let isGone = false;
    let lastFound = '';
    const isCode = new RegExp(`^\\d{${length}}$`);
    const look = async () => {
      // A clipboard that cannot be read is as good as an empty one: the player types.
      const text = (await readClipboard().catch(() => '')).trim();
      if (isGone || text === lastFound || !isCode.test(text)) return;
      lastFound = text;
      latest.current(text);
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
