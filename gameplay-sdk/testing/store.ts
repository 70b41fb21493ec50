import { configureStore } from '@reduxjs/toolkit';
import { change } from '../engine/folds/change';
import { initialTableState, type TableStateData } from '../engine/records/tableState';
import { gameReducers } from '../store/gameReducers';
import { GamePlayReduxStore } from '../store/storeHolder';
import { updateCurrentTableId, updateGamePlay } from '../store/updateGamePlay';

/** A fresh store for the SDK. It complains when a record in it is edited in place. */
export function startStore() {
  const store = configureStore({
    reducer: gameReducers,
    middleware: (getDefault) =>
      getDefault({
        // The failure of a request travels to the slices as an error.
        serializableCheck: false,
        // Nothing to warn of on a busy machine.
        immutableCheck: { warnAfter: Number.POSITIVE_INFINITY },
      }),
  });
  GamePlayReduxStore.setInstance(store);
  return store;
}

/** A record of which only what matters is written, at every depth. */
export type Sketch<Value> = Value extends object
  ? { [Key in keyof Value]?: Sketch<Value[Key]> }
  : Value;
export type TableFields = Sketch<TableStateData>;

/** A table's record with these fields, everything else being as it is at first. */
export const tableWith = (fields: TableFields): TableStateData =>
  change(initialTableState('ws://table'), fields as Parameters<typeof change>[1]);

export function openTable(fields: TableFields): TableStateData {
  const table = tableWith(fields);
  updateGamePlay('initializeTable', table);
  updateCurrentTableId(table.common.tableId);
  return table;
}
