import { useCallback, useEffect, useState } from 'react';
import { Logger } from '@/core/logger';
import { gressoClient, sulvaneFeatures } from '@/core/services/gressoClient';
import { useAppDispatch } from '@/store';
import { noop } from '@/utils/callbacks';
import { getWowData, getWowState } from '../wowApi';

export type Answer = 'awaited' | 'there' | 'missing';

/** Fetches the event and what it offers, whenever its page comes into sight. */
export function useEventFeatures(isInSight: boolean) {
  const dispatch = useAppDispatch();
  const [answer, setAnswer] = useState<Answer>('awaited');
  const refresh = useCallback(async () => {
    setAnswer('awaited');
    dispatch(getWowState()).catch(noop);
    try {
      await dispatch(getWowData());
      setAnswer('there');
    } catch (error) {
      setAnswer('missing');
      gressoClient.recordSulvaneEvents(sulvaneFeatures.getWowDataFailed);
      Logger.write('getWowDataFailed: refresh of the WOW page', error);
    }
  }, [dispatch]);
  useEffect(() => {
    if (isInSight) void refresh();
  }, [isInSight, refresh]);
  return { answer, refresh };
}
