import { GamesController } from '@gameplay-sdk';
import { useAppSelector } from '@/store';
import { useGameList, worstOf } from './useGameList';

/** The gameplay SDK has asked for the lists already when the lobby opens. */
const WAITS_MS = [1000, 2000, 4000];

const isEmpty = (list: { games?: object } | null): boolean =>
  Object.keys(list?.games ?? {}).length === 0;

/** How the lists of games are doing; a game needs both of them. */
export function useGameLists(): 'loading' | 'failed' | 'here' {
  const cash = useAppSelector(({ realGamesReducer: slice }) => slice);
  const practice = useAppSelector(({ practiceGamesReducer: slice }) => slice);
  const cashState = useGameList(
    {
      name: 'Real games',
      isMissing: isEmpty(cash.realGames) || cash.realGamesOrder.length === 0,
      isLoading: cash.realGamesLoading,
      hasFailed: !!cash.realGamesErrors,
    },
    GamesController.getRealGames,
    WAITS_MS,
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
  );
  return worstOf([cashState, practiceState]);
}

export function reloadGames(): void {
  void GamesController.getRealGames();
  void GamesController.getPracticeGames();
}
