import { useEffect, useEffectEvent } from 'react';
import { useCurrentTable } from '../../store/hooks';
import { isPlayerAwaited } from '../stages';

/** Closes a sheet when the game begins to wait for the player, who may open it again. */
export function useGiveWay(close: () => void) {
  const isAwaited = useCurrentTable(isPlayerAwaited);
  const giveWay = useEffectEvent(close);
  useEffect(() => {
    if (isAwaited) giveWay();
  }, [isAwaited]);
}
