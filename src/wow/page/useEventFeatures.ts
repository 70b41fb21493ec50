import { useCallback, useEffect, useState } from 'react';
import { Logger } from '@/core/logger';
import { gressoClient, sulvaneFeatures } from '@/core/services/gressoClient';
import { useAppDispatch } from '@/store';
import { noop } from '@/utils/callbacks';
import { getWowData, getWowState } from '../wowApi';

/** Fetches the event and what it offers, whenever its page comes into sight. */
export function useEventFeatures(isInSight: boolean) {
  const dispatch = useAppDispatch();
  const [hasFailed, setHasFailed] = useState(false);
  const refresh = useCallback(async () => {
    dispatch(getWowState()).catch(noop);
    try {
      await dispatch(getWowData());
      setHasFailed(false);
    } catch (error) {
      setHasFailed(true);
      gressoClient.recordSulvaneEvents(sulvaneFeatures.getWowDataFailed);
      Logger.write('getWowDataFailed: refresh of the WOW page', error);
    }
  }, [dispatch]);
  useEffect(() => {
    if (isInSight) void refresh();
  }, [isInSight, refresh]);
  return { hasFailed, refresh };
}
