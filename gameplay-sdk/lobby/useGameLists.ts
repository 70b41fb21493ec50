import { GamesController } from '../engine/GamesController';
import { useSdkSelector } from '../store/hooks';
import { useGameList, worstOf } from './useGameList';

/** The lists have been asked for already when the SDK started. */
const WAITS_MS = [1000, 2000, 4000];

const isEmpty = (list: { games?: object } | null): boolean =>
  Object.keys(list?.games ?? {}).length === 0;

/**
 * How the lists of games are doing. They come on screen together, so that nothing moves under a
 * finger, but the leading one does without the other when that has failed.
 */
export function useGameLists(
  leading: 'cash' | 'practice',
  log?: (text: string) => void,
): 'loading' | 'failed' | 'here' {
  const cash = useSdkSelector(({ realGamesReducer: slice }) => slice);
  const practice = useSdkSelector(({ practiceGamesReducer: slice }) => slice);
  const cashState = useGameList(
    {
      name: 'Real games',
      isMissing: isEmpty(cash.realGames) || cash.realGamesOrder.length === 0,
      isLoading: cash.realGamesLoading,
      hasFailed: !!cash.realGamesErrors,
    },
    GamesController.getRealGames,
    WAITS_MS,
    log,
  );
  const practiceState = useGameList(
    {
      name: 'Practice games',
      isMissing: isEmpty(practice.practiceGames),
      isLoading: practice.practiceGamesLoading,
      hasFailed: !!practice.practiceGamesErrors,
    },
    GamesController.getPracticeGames,
    WAITS_MS,
    log,
  );
  const [needed, other] =
    leading === 'cash' ? [cashState, practiceState] : [practiceState, cashState];
  return other === 'failed' ? needed : worstOf([needed, other]);
}

export function reloadGames(): void {
  void GamesController.getRealGames();
  void GamesController.getPracticeGames();
}
