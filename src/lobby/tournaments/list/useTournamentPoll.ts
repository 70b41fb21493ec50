import type { RummyGameSDK } from '@gameplay-sdk';
import { useEffect, useState } from 'react';
import { GAMES_TAB_INDEXES } from '@/constants/lobby';
import { getRummyGameSDKInstance } from '@/sdk-host/SdkInitializer';
import { useAppSelector } from '@/store';
import { useIsInSight } from '../../games/useIsInSight';

/** Keeps the tournaments fresh while the player looks at them. Tells whether the first answer is there. */
export function useTournamentPoll(): boolean {
  const isInSight = useIsInSight(GAMES_TAB_INDEXES.tournament);
  const isLoading = useAppSelector((state) => state.tournamentReducer.tournamentsLoading);
  const [step, setStep] = useState<'waiting' | 'asking' | 'answered'>('waiting');
  if (step === 'waiting' && isLoading) setStep('asking');
  if (step === 'asking' && !isLoading) setStep('answered');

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
  }, [isInSight]);
  return step === 'answered';
}
