import type { RummyGameSDK } from '@gameplay-sdk';
import { useEffect, useReducer, useState } from 'react';
import { GAMES_TAB_INDEXES } from '@/constants/lobby';
import { getRummyGameSDKInstance } from '@/sdk-host/SdkInitializer';
import { useAppSelector } from '@/store';
import { useIsInSight } from '../../games/useIsInSight';

/** Keeps the tournaments fresh while the player looks at them. */
export function useTournamentPoll() {
  const isInSight = useIsInSight(GAMES_TAB_INDEXES.tournament);
  const isLoading = useAppSelector((state) => state.tournamentReducer.tournamentsLoading);
  const [step, setStep] = useState<'waiting' | 'asking' | 'answered'>('waiting');
  if (step === 'waiting' && isLoading) setStep('asking');
  if (step === 'asking' && !isLoading) setStep('answered');

  const [round, reload] = useReducer((count: number) => count + 1, 0);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each round begins with a question.
  useEffect(() => {
    if (!isInSight) return;
    let sdk: RummyGameSDK | null = null;
    let isWanted = true;
    void getRummyGameSDKInstance().then((instance) => {
      if (!isWanted) return;
      sdk = instance;
      sdk?.startPollTournaments();
      if (!sdk) setStep('answered');
    });
    return () => {
      isWanted = false;
      sdk?.disposePollTournaments();
    };
  }, [isInSight, round]);
  /** Whether the first answer is there, good or bad. */
  const hasAnswer = step === 'answered';
  return { hasAnswer, reload };
}
