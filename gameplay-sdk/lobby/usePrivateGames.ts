import { useState } from 'react';
import { GamesController } from '../engine/GamesController';
import { REAL_TO_PRACTICE_ADD_FACTOR } from '../foundation/constants/gameTypes';
import { useSdkSelector } from '../store/hooks';
import { getNormalisedGameType, type PrivateGameListEntry } from './gameLists';
import { useGameList, worstOf } from './useGameList';

const WAITS_MS = [0, 1000, 2000, 4000];

const isEmpty = (games: object): boolean => Object.keys(games).length === 0;

export function reloadPrivateGames(): void {
  void GamesController.getPrivateRealGames();
  void GamesController.getPrivatePracticeGames();
}

/** One kind of rummy among friends. */
export interface PrivateGame {
  type: number;
  name: string;
  /** Of its list for money. */
  listId: number;
  cash: PrivateGameListEntry;
  practice?: PrivateGameListEntry;
}

/** What can be played at private tables, how the lists of it are doing, and where the player is in them. */
export function usePrivateGames(gameType: number | null, log?: (text: string) => void) {
  const { real, practice } = useSdkSelector((state) => state.privateGamesReducer);
  const cashState = useGameList(
    {
      name: 'Real Private games',
      isMissing: isEmpty(real.realGames),
      isLoading: real.realGamesLoading,
      hasFailed: !!real.realGamesError,
    },
    GamesController.getPrivateRealGames,
    WAITS_MS,
    log,
  );
  const practiceState = useGameList(
    {
      name: 'Practice Private games',
      isMissing: isEmpty(practice.practiceGames),
      isLoading: practice.practiceGamesLoading,
      hasFailed: !!practice.practiceGamesError,
    },
    GamesController.getPrivatePracticeGames,
    WAITS_MS,
    log,
  );
  const games = real.realGamesOrder.flatMap((listId): PrivateGame[] => {
    const cash = real.realGames[listId];
    if (!cash) return [];
    const type = getNormalisedGameType(listId);
    const chips = practice.practiceGames[listId + REAL_TO_PRACTICE_ADD_FACTOR];
    return [{ type, name: cash.displayName, listId, cash, practice: chips }];
  });
  const place = useStandingPlace(games.findIndex(({ type }) => type === gameType));
  return { state: worstOf([cashState, practiceState]), games, place };
}

/** Not every kind of rummy is played at private tables: then the page stays that was there. */
function useStandingPlace(asked: number): number {
  const [place, setPlace] = useState(0);
  if (asked >= 0 && asked !== place) setPlace(asked);
  return asked >= 0 ? asked : place;
}
