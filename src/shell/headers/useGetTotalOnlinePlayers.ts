/*
 * Fetches the number of online players when the component mounts and then repeatedly, every 30
 * seconds by the interval given to repeatInFront. Unmounting ends the repetition.
 */
import { useEffect, useState } from 'react';
import { httpRequest } from '@/core/http/httpRequest';
import { repeatInFront } from '@/foundation/repeatInFront';
import { buildConfig } from '@/platform/build';

const REFRESH_MS = 30_000;

interface HomeMiniSummary {
  onlineUsers?: { count?: number };
}

const getHomeMiniSummary = () =>
  httpRequest<HomeMiniSummary>({ baseURL: buildConfig.hosts.cdn, url: '/papi/home/summary' });

/** Nothing until somebody is known to be online. */
export function useGetTotalOnlinePlayers(): number | undefined {
  const [count, setCount] = useState<number>();
  useEffect(() => {
    let isWanted = true;
    const refresh = async () => {
      try {
        const { data } = await getHomeMiniSummary();
        const newest = data?.onlineUsers?.count;
        // A count of 0 or none is passed over: after 1200, an answer of 0 leaves 1200 standing.
        if (isWanted && newest) setCount(newest);
      } catch {
        // The last count stays: nobody misses a newer one.
      }
    };
    void refresh();
    const stop = repeatInFront(() => void refresh(), REFRESH_MS);
    return () => {
      // An answer still under way at unmount is dropped by this flag, since stop only concerns the
      // repetition.
      isWanted = false;
      stop();
    };
  }, []);
  return count;
}
