import { useCurrentTable } from '../../store/hooks';
import { useHasPassed } from '../time/useHasPassed';

/** The winner has to be read before the cards are dealt. */
const readingMs = 2000;

/** First the players look at the cards that were drawn, then they learn who begins. */
export function useIsTossDecided(): boolean {
  const isToss = useCurrentTable((table) => table.currentState === 'toss');
  const expiry = useCurrentTable((table) => table.toss.currentTimerExpiry);
  return useHasPassed(expiry - readingMs) && isToss;
}
