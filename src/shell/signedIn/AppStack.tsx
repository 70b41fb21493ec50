import { GamePlay } from '@gameplay-sdk';
import { useEffect, useState } from 'react';
import { laterLayer } from '@/components/laterLayer';
import { setIsInGameplay } from '@/core/actions/sessionActions';
import { HastyTapShield } from '@/foundation/ui/HastyTapShield';
import { hideSplash } from '@/platform/app';
import { useBackButton } from '@/platform/backButton';
import { lockOrientation } from '@/platform/screen';
import { useAppDispatch, useAppSelector } from '@/store';
import { LobbyNavigator } from './LobbyNavigator';
import { useDestination } from './useDestination';
import { useSessionEnd } from './useSessionEnd';
import { useSummaryPoll } from './useSummaryPoll';

const AppExtras = laterLayer(async () => (await import('./AppExtras')).AppExtras);

/** What a player has in front of them once they are in: the lobby, or the game table alone. */
export function AppStack() {
  const dispatch = useAppDispatch();
  const isInGameplay = useAppSelector((state) => state.managedSessionReducer.isInGameplay);
  const [hasPlayed, setHasPlayed] = useState(isInGameplay);
  if (isInGameplay && !hasPlayed) setHasPlayed(true);
  const { destination, onArrive } = useDestination();
  useEffect(hideSplash, []);
  useSessionEnd(!isInGameplay);
  useSummaryPoll(isInGameplay);
  useEffect(() => {
    if (!isInGameplay) void lockOrientation('portrait');
  }, [isInGameplay]);

  // The table listens as well, once its code is there. Until then the way back must not leave the app.
  useBackButton(() => {
    if (isInGameplay) void dispatch(setIsInGameplay(false));
    return isInGameplay;
  });

  return (
    <>
      {isInGameplay ? (
        <GamePlay />
      ) : (
        <>
          <LobbyNavigator destination={destination} onArrive={onArrive} />
          {/* The phone is turned: whoever leaves the table with a double tap hits another place here. */}
          {hasPlayed && <HastyTapShield />}
        </>
      )}
      <AppExtras isInGameplay={isInGameplay} />
    </>
  );
}
