import { useMemo } from 'react';
import type { TableStateData } from '../../engine/records/tableState';
import { useSdkSelector } from '../../store/hooks';
import { isMyTurn } from '../stages';
import { callEndsAt, isCalling } from './displayState';

function useTablesWhere(
  isSought: (table: TableStateData) => boolean,
  rankOf: (table: TableStateData) => number = () => 0,
): number[] {
  // As one text, so that nothing else that happens at the tables wakes anybody.
  const found = useSdkSelector(({ joinedGamesReducer, gamePlayReducer: { tables } }) =>
    Object.keys(joinedGamesReducer.joinedGames ?? {})
      .flatMap((tableId) => tables[tableId] ?? [])
      .filter(isSought)
      .sort((a, b) => rankOf(a) - rankOf(b))
      .map(({ common }) => common.tableId)
      .join(),
  );
  return useMemo(() => (found === '' ? [] : found.split(',').map(Number)), [found]);
}

const isOnTurn = (table: TableStateData) => table.currentState === 'running' && isMyTurn(table);

/** The player's tables at which it is their turn. */
export const useTablesOnTurn = () => useTablesWhere(isOnTurn);

/** Those that wait for the player, be it for a move or for a buy-in; first the one that waits least. */
export const useCallingTables = () => useTablesWhere(isCalling, callEndsAt);
