import { useCallback, useEffect, useState } from 'react';

/** Reads something into the store once its reader is shown, and again when the player asks for it. */
export function useReading(read: () => Promise<unknown>) {
  const [state, setState] = useState<'loading' | 'failed' | 'here'>('loading');
  const load = useCallback(() => {
    setState('loading');
    void read().then((reply) => setState(reply ? 'here' : 'failed'));
  }, [read]);
  useEffect(load, [load]);
  return { state, load };
}
