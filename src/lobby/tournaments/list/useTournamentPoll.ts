import type { RummyGameSDK } from '@gameplay-sdk';
import { useEffect, useReducer, useState } from 'react';
import { GAMES_TAB_INDEXES } from '@/constants/lobby';
import { getRummyGameSDKInstance } from '@/sdk-host/SdkInitializer';
import { useAppSelector } from '@/store';
import { useIsInSight } from '../../games/useIsInSight';

/** The last one counts until the next is there, however often the app asks. */
type Answer = 'awaited' | 'there' | 'missing';

/** Keeps the tournaments fresh while the player looks at them. */
export function useTournamentPoll() {
  const isInSight = useIsInSight(GAMES_TAB_INDEXES.tournament);
  const isLoading = useAppSelector((state) => state.tournamentReducer.tournamentsLoading);
  const hasFailed = useAppSelector((state) => state.tournamentReducer.tournamentsError !== null);
  const [answer, setAnswer] = useState<Answer>('awaited');
  const [wasLoading, setWasLoading] = useState(isLoading);
  if (isLoading !== wasLoading) {
    setWasLoading(isLoading);
    if (!isLoading) setAnswer(hasFailed ? 'missing' : 'there');
  }

  const [round, nextRound] = useReducer((count: number) => count + 1, 0);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each round begins with a question.
  useEffect(() => {
    if (!isInSight) return;
    let sdk: RummyGameSDK | null = null;
    let isWanted = true;
    void getRummyGameSDKInstance().then((instance) => {
      if (!isWanted) return;
      sdk = instance;
      sdk?.startPollTournaments();
      if (!sdk) setAnswer('missing');
    });
    return () => {
      isWanted = false;
      sdk?.disposePollTournaments();
    };
  }, [isInSight, round]);
  const reload = () => {
    setAnswer('awaited');
    nextRound();
  };
  return { answer, reload };
}
