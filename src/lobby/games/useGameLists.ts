import { GamesController } from '@gameplay-sdk';
import { useEffect, useState } from 'react';
import { firebaseService } from '@/core/services/firebaseService';
import { useAppSelector } from '@/store';

/** The waits before a list that is missing or empty is asked for again. After the last, the player is told. */
const WAITS_MS = [1000, 2000, 4000];

interface List {
  name: string;
  isMissing: boolean;
  isLoading: boolean;
  hasFailed: boolean;
}

const isEmpty = (list: { games?: object } | null): boolean =>
  Object.keys(list?.games ?? {}).length === 0;

/** How the lists of games are doing; a game needs both of them. */
export function useGameLists(): 'loading' | 'failed' | 'here' {
  const cash = useAppSelector(({ realGamesReducer: slice }) => slice);
  const practice = useAppSelector(({ practiceGamesReducer: slice }) => slice);
  const cashState = useList(
    {
      name: 'Real games',
      isMissing: isEmpty(cash.realGames) || cash.realGamesOrder.length === 0,
      isLoading: cash.realGamesLoading,
      hasFailed: !!cash.realGamesErrors,
    },
    GamesController.getRealGames,
  );
  const practiceState = useList(
    {
      name: 'Practice games',
      isMissing: isEmpty(practice.practiceGames),
      isLoading: practice.practiceGamesLoading,
      hasFailed: !!practice.practiceGamesErrors,
    },
    GamesController.getPracticeGames,
  );
  const states = [cashState, practiceState];
  return (
    states.find((state) => state === 'failed') ??
    states.find((state) => state === 'loading') ??
    'here'
  );
}

function useList({ name, isMissing, isLoading, hasFailed }: List, ask: () => Promise<unknown>) {
  const [asked, setAsked] = useState(0);
  const wait = WAITS_MS[asked];
  const isDue = isMissing && !isLoading && !hasFailed && wait !== undefined;
  useEffect(() => {
    if (!isDue) return;
    const timer = setTimeout(() => {
      setAsked((times) => times + 1);
      void ask();
    }, wait);
    return () => clearTimeout(timer);
  }, [isDue, wait, ask]);

  const isGivenUp = isMissing && !isLoading && !hasFailed && !isDue;
  useEffect(() => {
    if (isGivenUp) firebaseService.crashlyticsLog(`${name} are empty`);
  }, [isGivenUp, name]);

  if (!isMissing) return 'here';
  return isLoading || isDue ? 'loading' : 'failed';
}

export function reloadGames(): void {
  void GamesController.getRealGames();
  void GamesController.getPracticeGames();
}
