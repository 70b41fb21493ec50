import { RummyGameSDK } from '@gameplay-sdk';
import { useEffect } from 'react';
import { useIsInSight } from './useIsInSight';

/** Has the lists of games kept fresh for as long as the player looks at them. */
export function useFreshGames(): void {
  const isInSight = useIsInSight();
  useEffect(() => {
    RummyGameSDK.setGamesInView(isInSight);
    return () => RummyGameSDK.setGamesInView(false);
  }, [isInSight]);
}
