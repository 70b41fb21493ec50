import { useCurrentTable } from '../../store/hooks';
import { useSecondsLeft } from '../logic/useSecondsLeft';

/** The winner has to be read before the cards are dealt. */
const secondsToRead = 2;

/** First the players look at the cards that were drawn, then they learn who begins. */
export function useIsTossDecided(): boolean {
  const isToss = useCurrentTable((table) => table.currentState === 'toss');
  const expiry = useCurrentTable((table) => table.toss.currentTimerExpiry);
  return useSecondsLeft(isToss ? expiry : 0) < secondsToRead && isToss;
}
