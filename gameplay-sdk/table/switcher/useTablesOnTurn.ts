import { useMemo } from 'react';
import type { SdkState } from '../../store/gameReducers';
import { useSdkSelector } from '../../store/hooks';
import { isMyTurn } from '../stages';

/** As one text, so that nothing else that happens at the tables wakes anybody. */
const turnsIn = ({ joinedGamesReducer, gamePlayReducer: { tables } }: SdkState): string =>
  Object.keys(joinedGamesReducer.joinedGames ?? {})
    .filter((tableId) => {
      const table = tables[tableId];
      return table?.currentState === 'running' && isMyTurn(table);
    })
    .join();

/** The player's tables at which it is their turn. */
export function useTablesOnTurn(): number[] {
  const turns = useSdkSelector(turnsIn);
  return useMemo(() => (turns === '' ? [] : turns.split(',').map(Number)), [turns]);
}
