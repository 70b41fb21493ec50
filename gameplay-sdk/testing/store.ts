import { configureStore } from '@reduxjs/toolkit';
import { initialTableState, type TableStateData } from '../engine/records/tableState';
import { gameReducers } from '../store/gameReducers';
import { GamePlayReduxStore } from '../store/storeHolder';
import { updateGamePlay } from '../store/updateGamePlay';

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

type TableFields = { [Part in keyof TableStateData]?: Partial<TableStateData[Part]> } & {
  currentState?: TableStateData['currentState'];
};

/** A table's record with these fields, everything else being as it is at first. */
export function tableWith(fields: TableFields): TableStateData {
  const table: Record<string, unknown> = { ...initialTableState('ws://table') };
  for (const [part, value] of Object.entries(fields)) {
    const before = table[part];
    table[part] = typeof before === 'object' ? { ...before, ...(value as object) } : value;
  }
  return table as unknown as TableStateData;
}

export function openTable(fields: TableFields): TableStateData {
  const table = tableWith(fields);
  updateGamePlay('initializeTable', table);
  return table;
}
