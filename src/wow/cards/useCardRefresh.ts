import { useState } from 'react';
import { Logger } from '@/core/logger';
import { serverNow } from '@/foundation/serverClock';
import { useAppDispatch } from '@/store';
import { sleep } from '@/utils/callbacks';
import { useOneAtATime } from '@/utils/useOneAtATime';
import { getWowData } from '../wowApi';

interface RefreshOptions {
  /** For the log. */
  card: string;
  /** How long the servers need to see to a change, in milliseconds. */
  settling: number;
  data: unknown;
}

/** Reads the event's features anew after a change, and tells by which time a card is drawn. */
export function useCardRefresh({ card, settling, data }: RefreshOptions) {
  const dispatch = useAppDispatch();
  const [isRefreshing, setIsRefreshing] = useState(false);
  const [drawn, setDrawn] = useState(() => ({ data, now: serverNow() }));
  if (drawn.data !== data) setDrawn({ data, now: serverNow() });
  const refresh = useOneAtATime(async () => {
    setIsRefreshing(true);
    await sleep(settling);
    try {
      await dispatch(getWowData());
    } catch (error) {
      Logger.write(`getWowDataFailed: fetchWowData in ${card}`, error);
    }
    setDrawn((last) => ({ ...last, now: serverNow() }));
    setIsRefreshing(false);
  });
  return { isRefreshing, refresh, now: drawn.now };
}
