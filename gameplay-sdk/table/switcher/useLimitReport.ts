import { useEffect } from 'react';
import { MAX_PARALLEL_GAME_LIMIT } from '../../foundation/constants/limits';
import { Logger } from '../../foundation/logger';
import { useSdkSelector } from '../../store/hooks';

/** The servers seat nobody at more tables than this; should they ever do, it is good to know. */
export function useLimitReport() {
  const isOverLimit = useSdkSelector(
    ({ joinedGamesReducer: { joinedGames } }) =>
      Object.keys(joinedGames ?? {}).length > MAX_PARALLEL_GAME_LIMIT,
  );
  useEffect(() => {
    if (!isOverLimit) return;
    Logger.write('User was able to join more than ', MAX_PARALLEL_GAME_LIMIT, ' games at a time');
  }, [isOverLimit]);
}
