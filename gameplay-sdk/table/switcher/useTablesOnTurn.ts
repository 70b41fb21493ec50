import { useMemo } from 'react';
import type { TableStateData } from '../../engine/records/tableState';
import { useSdkSelector } from '../../store/hooks';
import { isMyTurn } from '../stages';
import { isCalling } from './displayState';

function useTablesWhere(isSought: (table: TableStateData) => boolean): number[] {
  // As one text, so that nothing else that happens at the tables wakes anybody.
  const found = useSdkSelector(({ joinedGamesReducer, gamePlayReducer: { tables } }) =>
    Object.keys(joinedGamesReducer.joinedGames ?? {})
      .filter((tableId) => tables[tableId] && isSought(tables[tableId]))
      .join(),
  );
  return useMemo(() => (found === '' ? [] : found.split(',').map(Number)), [found]);
}

const isOnTurn = (table: TableStateData) => table.currentState === 'running' && isMyTurn(table);

/** The player's tables at which it is their turn. */
export const useTablesOnTurn = () => useTablesWhere(isOnTurn);

/** Those that wait for the player, be it for a move or for a buy-in. */
export const useCallingTables = () => useTablesWhere(isCalling);
