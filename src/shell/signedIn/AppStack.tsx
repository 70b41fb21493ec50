import { GamePlay } from '@gameplay-sdk';
import { useEffect } from 'react';
import { setIsInGameplay } from '@/core/actions/sessionActions';
import { CardTokenizationPopup } from '@/deposit/CardTokenizationPopup';
import { RunningGamesBubble } from '@/lobby/RunningGamesBubble';
import { LocationPermissionPopUp } from '@/location/LocationPermissionPopUp';
import { ErrorBoundary } from '@/overlays/ErrorBoundary';
import { hideSplash } from '@/platform/app';
import { useBackButton } from '@/platform/backButton';
import { lockOrientation } from '@/platform/screen';
import { BonusHourBubble } from '@/quests/BonusHourBubble';
import { useAppDispatch, useAppSelector } from '@/store';
import { LobbyNavigator } from './LobbyNavigator';
import { useAnimationCounts } from './useAnimationCounts';
import { useArrival } from './useArrival';
import { useDestination } from './useDestination';
import { useFreshLogin } from './useFreshLogin';
import { useScriptSync } from './useScriptSync';
import { useSessionEnd } from './useSessionEnd';

/** What a player has in front of them once they are in: the lobby, or the game table alone. */
export function AppStack() {
  const dispatch = useAppDispatch();
  const isInGameplay = useAppSelector((state) => state.managedSessionReducer.isInGameplay);
  const { destination, onArrive } = useDestination();
  useFreshLogin();
  useEffect(hideSplash, []);
  useScriptSync();
  useArrival();
  useAnimationCounts();
  useSessionEnd(!isInGameplay);
  useEffect(() => {
    if (!isInGameplay) void lockOrientation('portrait');
  }, [isInGameplay]);

  // The table listens as well, once its code is there. Until then the way back must not leave the app.
  useBackButton(() => {
    if (isInGameplay) void dispatch(setIsInGameplay(false));
    return isInGameplay;
  });

  if (isInGameplay) return <GamePlay />;
  return (
    <>
      <LobbyNavigator destination={destination} onArrive={onArrive} />
      <ErrorBoundary fallback={() => null}>
        <BonusHourBubble />
      </ErrorBoundary>
      <ErrorBoundary fallback={() => null}>
        <RunningGamesBubble />
      </ErrorBoundary>
      <LocationPermissionPopUp />
      <CardTokenizationPopup />
    </>
  );
}
