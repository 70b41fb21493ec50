import { useState } from 'react';
import { Logger } from '@/core/logger';
import { useAppDispatch } from '@/store';
import { sleep } from '@/utils/callbacks';
import { useOneAtATime } from '@/utils/useOneAtATime';
import { getWowData } from '../wowApi';

/** Reads the event's features anew once the servers have had time to see to a change. */
export function useCardRefresh(card: string, delay: number) {
  const dispatch = useAppDispatch();
  const [isRefreshing, setIsRefreshing] = useState(false);
  const refresh = useOneAtATime(async () => {
    setIsRefreshing(true);
    await sleep(delay);
    try {
      await dispatch(getWowData());
    } catch (error) {
      Logger.write(`getWowDataFailed: fetchWowData in ${card}`, error);
    }
    setIsRefreshing(false);
  });
  return { isRefreshing, refresh };
}
