import type { HandDeckStateData } from '../../engine/records/handDeckState';
import type { SplitStateData } from '../../engine/records/splitState';
import type { TableStateData } from '../../engine/records/tableState';
import { GAME_PLAY } from '../../foundation/constants/actionTypes';
import { createSlice, on } from '../createSlice';
import { type ByTable, keepAliveTables, setTable } from '../tables';

// The engine sends whole records; these slices only file them. Nested records are never combined.

interface GamePlayState extends ByTable<TableStateData> {
  /** The table on screen; 0 for none. */
  currentTableId: number;
}

export const gamePlayReducer = createSlice<GamePlayState>({ currentTableId: 0, tables: {} }, [
  on(GAME_PLAY.initializeTable, (state, table) =>
    setTable(state, table.common.tableId, { ...table }),
  ),
  on(GAME_PLAY.updateTable, (state, change) => {
    const { tableId } = change.common;
    return setTable(state, tableId, { ...state.tables[tableId], ...change } as TableStateData);
  }),
  on(GAME_PLAY.currentTableId, (state, currentTableId) => ({ ...state, currentTableId })),
  on(GAME_PLAY.deleteTable, keepAliveTables),
]);

export const gamePlayHandDeckReducer = createSlice<ByTable<HandDeckStateData>>({ tables: {} }, [
  on(GAME_PLAY.updateHandDeck, (state, { tableId, data }) => setTable(state, tableId, data)),
  on(GAME_PLAY.deleteTable, keepAliveTables),
]);

export const gamePlaySplitReducer = createSlice<ByTable<SplitStateData>>({ tables: {} }, [
  on(GAME_PLAY.updateSplit, (state, { tableId, data }) => setTable(state, tableId, data)),
  on(GAME_PLAY.deleteTable, keepAliveTables),
]);
