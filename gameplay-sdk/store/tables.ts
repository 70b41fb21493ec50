import { shallowEqual } from 'react-redux';

/** A slice that keeps a record for each table, by the table's id. */
export interface ByTable<Table> {
  tables: Record<string, Table>;
}

export const setTable = <State extends ByTable<Table>, Table>(
  state: State,
  tableId: number,
  table: Table,
): State =>
  shallowEqual(state.tables[tableId], table)
    ? state
    : { ...state, tables: { ...state.tables, [tableId]: table } };

/** Drops every table that isn't named. Without a list nothing is dropped. */
export function keepAliveTables<State extends ByTable<unknown>>(
  { aliveTables }: { aliveTables?: readonly (number | string)[] | null },
  state: State,
): State {
  if (!aliveTables) return state;
  const alive = new Set(aliveTables.map(Number));
  const kept = Object.entries(state.tables).filter(([tableId]) => alive.has(Number(tableId)));
  if (kept.length === Object.keys(state.tables).length) return state;
  return { ...state, tables: Object.fromEntries(kept) };
}
