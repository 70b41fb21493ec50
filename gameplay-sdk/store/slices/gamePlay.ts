/*
 * Files the engine's records for tables, hands and splits under their table id, in three separate
 * slices of the store. An action carries a record with its table id, and the handler passes both
 * to setTable. The delete action is handled in all three slices by keepAliveTables, so one
 * dispatch reaches them together.
 */
import type { HandDeckStateData } from '../../engine/records/handDeckState';
import type { SplitStateData } from '../../engine/records/splitState';
import type { TableStateData } from '../../engine/records/tableState';
import { GAME_PLAY } from '../../foundation/constants/actionTypes';
import { slice } from '../slice';
import { type ByTable, keepAliveTables, setTable } from '../tables';

// The engine sends whole records; these slices only file them. Nested records are never combined.

interface GamePlayState extends ByTable<TableStateData> {
  /** The table on screen; 0 for none. */
  currentTableId: number;
}

export const gamePlayReducer = slice<GamePlayState>(
  { currentTableId: 0, tables: {} },
  {
    [GAME_PLAY.initializeTable]: (table, state) =>
      setTable(state, table.common.tableId, { ...table }),
    [GAME_PLAY.updateTable]: (change, state) => {
      const { tableId } = change.common;
      // The spread is shallow: a stored { common: a, x: 1 } changed by { common: b } gives {
      // common: b, x: 1 }, with nothing of a left. If the table has no record yet, the change
      // alone becomes the record.
      return setTable(state, tableId, { ...state.tables[tableId], ...change } as TableStateData);
    },
    [GAME_PLAY.currentTableId]: (currentTableId) => ({ currentTableId }),
    [GAME_PLAY.deleteTable]: keepAliveTables,
  },
);

export const gamePlayHandDeckReducer = slice<ByTable<HandDeckStateData>>(
  { tables: {} },
  {
    [GAME_PLAY.updateHandDeck]: ({ tableId, data }, state) => setTable(state, tableId, data),
    [GAME_PLAY.deleteTable]: keepAliveTables,
  },
);

export const gamePlaySplitReducer = slice<ByTable<SplitStateData>>(
  { tables: {} },
  {
    [GAME_PLAY.updateSplit]: ({ tableId, data }, state) => setTable(state, tableId, data),
    [GAME_PLAY.deleteTable]: keepAliveTables,
  },
);
