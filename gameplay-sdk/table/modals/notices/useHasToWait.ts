import { useState } from 'react';
import { useCurrentTable, useSdkSelector } from '../../../store/hooks';
import { useGiveWay } from '../../components/useGiveWay';
import { isPlayerAwaited } from '../../stages';

/**
 * Whether a notice has to wait: the game has called the player after they asked for what it answers, and
 * they have not moved yet. Who asks during their own turn is answered at once.
 */
export function useHasToWait(isRaised: boolean): boolean {
  const [wasCalled, setWasCalled] = useState(false);
  const isAwaited = useCurrentTable(isPlayerAwaited);
  const isOnTheWay = useSdkSelector((state) => state.loaderReducer.isLoading);
  useGiveWay(() => setWasCalled(true));
  if (wasCalled && !(isAwaited && (isRaised || isOnTheWay))) setWasCalled(false);
  return wasCalled;
}
