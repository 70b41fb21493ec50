import { useCallback } from 'react';
import { showLoading } from '@/core/actions/loadingActions';
import ResourceController from '@/locale';
import { afterNextFrame } from '@/platform/screen';
import { useAppDispatch } from '@/store';

/** Changes what the lists show, which may take a slow phone a moment, with the loader over them. */
export function useFiltering(): (change: () => void | Promise<void>) => void {
  const dispatch = useAppDispatch();
  return useCallback(
    (change) => {
      void dispatch(showLoading(true, ResourceController.get('Loader.Message.FilteringGames')));
      afterNextFrame(async () => {
        try {
          await change();
        } finally {
          void dispatch(showLoading(false));
        }
      });
    },
    [dispatch],
  );
}
