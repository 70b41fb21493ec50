import { useSelector } from 'react-redux';
import { initialTableState, type TableStateData } from '../engine/records/tableState';
import type { SdkState } from './gameReducers';
import type { UiTable } from './records/table';
import { initialTable } from './slices/uiTables';

/** Reads the SDK's part of the store that the host provides, and draws again when it changes. */
export const useSdkSelector = useSelector.withTypes<SdkState>();

const unknownTable = initialTableState('');

export const useCurrentTableId = (): number =>
  useSdkSelector((state) => state.gamePlayReducer.currentTableId);

/** Reads the table on screen. One without a record looks as it does before any news. */
export const useCurrentTable = <Part>(select: (table: TableStateData) => Part): Part =>
  useSdkSelector(({ gamePlayReducer: { tables, currentTableId } }) =>
    select(tables[currentTableId] ?? unknownTable),
  );

/** Reads what the screens keep of the table that the player looks at. */
export const useCurrentUiTable = <Part>(select: (table: UiTable) => Part): Part =>
  useSdkSelector(({ uiGamePlayReducer: { tables }, gamePlayReducer: { currentTableId } }) =>
    select(tables[currentTableId] ?? initialTable),
  );
