import { GamePlay } from '@gameplay-sdk';
import { useEffect } from 'react';
import { hideSplash } from '@/platform/app';
import { lockOrientation } from '@/platform/screen';
import { useAppSelector } from '@/store';
import { LobbyNavigator } from './LobbyNavigator';
import { useAnimationCounts } from './signedIn/useAnimationCounts';
import { useArrival } from './signedIn/useArrival';
import { useDestination } from './signedIn/useDestination';
import { useFreshLogin } from './signedIn/useFreshLogin';
import { useScriptSync } from './signedIn/useScriptSync';

/** What a player has in front of them once they are in: the lobby, or the game table alone. */
export function AppStack() {
  const isInGameplay = useAppSelector((state) => state.managedSessionReducer.isInGameplay);
  const { destination, onArrive } = useDestination();
  useFreshLogin();
  useEffect(hideSplash, []);
  useScriptSync();
  useArrival();
  useAnimationCounts();
  useEffect(() => {
    if (!isInGameplay) void lockOrientation('portrait');
  }, [isInGameplay]);

  if (isInGameplay) return <GamePlay />;
  return <LobbyNavigator destination={destination} onArrive={onArrive} />;
}
