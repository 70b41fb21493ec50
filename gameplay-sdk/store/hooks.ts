import { useSelector } from 'react-redux';
import { initialTableState, type TableStateData } from '../engine/records/tableState';
import type { SdkState } from './gameReducers';
import type { PreTossTable } from './records/overlays';
import type { PlayerMeAndRestPlayers, UiTable } from './records/table';
import { initialTable } from './slices/uiTables';

/** Reads the SDK's part of the store that the host provides, and draws again when it changes. */
export const useSdkSelector = useSelector.withTypes<SdkState>();

const unknownTable = initialTableState('');

export const useCurrentTableId = (): number =>
  useSdkSelector((state) => state.gamePlayReducer.currentTableId);

/** Reads one of the player's tables. One without a record looks as it does before any news. */
export const useTable = <Part>(tableId: number, select: (table: TableStateData) => Part): Part =>
  useSdkSelector(({ gamePlayReducer: { tables } }) => select(tables[tableId] ?? unknownTable));

/** The same for the table on screen. */
export const useCurrentTable = <Part>(select: (table: TableStateData) => Part): Part =>
  useSdkSelector(({ gamePlayReducer: { tables, currentTableId } }) =>
    select(tables[currentTableId] ?? unknownTable),
  );

/** Reads what the screens keep of the table that the player looks at. */
export const useCurrentUiTable = <Part>(select: (table: UiTable) => Part): Part =>
  useSdkSelector(({ uiGamePlayReducer: { tables }, gamePlayReducer: { currentTableId } }) =>
    select(tables[currentTableId] ?? initialTable),
  );

const nobody: PlayerMeAndRestPlayers = [{}, []];

/** The player's own seat at the table on screen, and the others in their order on it. */
export const useCurrentSeats = (): PlayerMeAndRestPlayers =>
  useSdkSelector(
    ({ uiPlayerReducer: { tables }, gamePlayReducer: { currentTableId } }) =>
      tables[currentTableId]?.playerMeAndRestPlayers ?? nobody,
  );

const undecided: Partial<PreTossTable> = {};

/** What the table on screen hides and shows before the toss; empty until that is decided. */
export const usePreTossTable = (): Partial<PreTossTable> =>
  useSdkSelector(
    ({ hidingInfoBeforeTossReducer: { tablesUiState }, gamePlayReducer: { currentTableId } }) =>
      tablesUiState[currentTableId] ?? undecided,
  );
