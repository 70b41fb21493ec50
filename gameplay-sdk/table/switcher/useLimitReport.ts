import { useEffect } from 'react';
import { MAX_PARALLEL_GAME_LIMIT } from '../../foundation/constants/limits';
import { Logger } from '../../foundation/logger';
import { useJoinedCount } from '../../store/hooks';

/** A tournament's table comes on top of those that can be joined. */
export const useIsOverLimit = (): boolean => useJoinedCount() > MAX_PARALLEL_GAME_LIMIT;

/** Tells the log when a player sits at more tables than can be joined. */
export function useLimitReport() {
  const isOverLimit = useIsOverLimit();
  useEffect(() => {
    if (!isOverLimit) return;
    Logger.write('User was able to join more than ', MAX_PARALLEL_GAME_LIMIT, ' games at a time');
  }, [isOverLimit]);
}
