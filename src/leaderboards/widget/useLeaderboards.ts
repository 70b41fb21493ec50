import { useEffect, useMemo } from 'react';
import { repeatInFront } from '@/foundation/repeatInFront';
import { store, useAppSelector } from '@/store';
import { noop } from '@/utils/callbacks';
import { GAMEPLAY_LEADERBOARDS_REFRESH_INTERVAL } from '../leaderboardConstants';
import { getGameplayLeaderBoard } from '../leaderboardsApi';
import { getStructuredLeaderboards } from '../rules/sorting';

export const refreshLeaderboards = (): void => {
  store.dispatch(getGameplayLeaderBoard()).catch(noop);
};

/** Whoever was told of a failure at the start decides about the next try, or comes back to the app. */
function refreshUnlessFailed(): void {
  const { gamePlayLeaderboards, gamePlayLeaderboardError } =
    store.getState().gamePlayLeaderboardReducer;
  if (gamePlayLeaderboards || !gamePlayLeaderboardError) refreshLeaderboards();
}

/** The boards as they are shown, kept fresh while the player sees them; nothing before the first answer. */
export function useLeaderboards(isShown: boolean) {
  const { gamePlayLeaderboards: groups, gamePlayLeaderboardError: error } = useAppSelector(
    (state) => state.gamePlayLeaderboardReducer,
  );
  useEffect(() => {
    if (!isShown) return undefined;
    refreshLeaderboards();
    return repeatInFront(
      refreshUnlessFailed,
      GAMEPLAY_LEADERBOARDS_REFRESH_INTERVAL,
      refreshLeaderboards,
    );
  }, [isShown]);
  const boards = useMemo(() => groups && getStructuredLeaderboards(groups), [groups]);
  return { boards, hasFailed: !groups && !!error };
}
