import { createContext, use } from 'react';
import { useSelector } from 'react-redux';
import { VARIANT_TYPE } from '../engine/protocol/enums';
import { initialTableState, type TableStateData } from '../engine/records/tableState';
import { TABLE_TYPE } from '../foundation/constants/gameTypes';
import type { SdkState } from './gameReducers';
import type { PreTossTable } from './records/overlays';
import type { PlayerMeAndRestPlayers, UiTable } from './records/table';
import { initialTable } from './slices/uiTables';

/** Reads the SDK's part of the store that the host provides, and draws again when it changes. */
export const useSdkSelector = useSelector.withTypes<SdkState>();

const unknownTable = initialTableState('');

/**
 * The table that the screen around a component shows. When the player changes tables it follows the
 * store a moment later, with all its parts at once.
 */
export const ShownTableId = createContext<number | undefined>(undefined);

/** Reads from the store what belongs to the table on screen. */
export function useShownTable<Part>(select: (state: SdkState, tableId: number) => Part): Part {
  const shownId = use(ShownTableId);
  return useSdkSelector((state) => select(state, shownId ?? state.gamePlayReducer.currentTableId));
}

export const useCurrentTableId = (): number => useShownTable((_state, tableId) => tableId);

/** Reads one of the player's tables. One without a record looks as it does before any news. */
export const useTable = <Part>(tableId: number, select: (table: TableStateData) => Part): Part =>
  useSdkSelector(({ gamePlayReducer: { tables } }) => select(tables[tableId] ?? unknownTable));

/** The same for the table on screen. */
export const useCurrentTable = <Part>(select: (table: TableStateData) => Part): Part =>
  useShownTable(({ gamePlayReducer: { tables } }, tableId) =>
    select(tables[tableId] ?? unknownTable),
  );

/** Whether friends play here, at a table of their own. */
export const useIsPrivate = (): boolean =>
  useCurrentTable(({ common }) => common.tableType === TABLE_TYPE.PRIVATE);

export const useIsTournament = (): boolean =>
  useCurrentTable(({ common }) => common.variantType === VARIANT_TYPE.Tournament);

/** Reads what the screens keep of the table that the player looks at. */
export const useCurrentUiTable = <Part>(select: (table: UiTable) => Part): Part =>
  useShownTable(({ uiGamePlayReducer: { tables } }, tableId) =>
    select(tables[tableId] ?? initialTable),
  );

const nobody: PlayerMeAndRestPlayers = [{}, []];

/** The player's own seat at the table on screen, and the others in their order on it. */
export const useCurrentSeats = (): PlayerMeAndRestPlayers =>
  useShownTable(
    ({ uiPlayerReducer: { tables } }, tableId) => tables[tableId]?.playerMeAndRestPlayers ?? nobody,
  );

/** At how many tables the player sits. */
export const useJoinedCount = (): number =>
  useSdkSelector((state) => Object.keys(state.joinedGamesReducer.joinedGames ?? {}).length);

/** Whether the player goes on in another window: no news come here, and the clocks stand still. */
export const useIsElsewhere = (): boolean =>
  useSdkSelector((state) => state.gamePlayRoomReducer.doubleWindow.isValid);

const undecided: Partial<PreTossTable> = {};

/** What the table on screen hides and shows before the toss; empty until that is decided. */
export const usePreTossTable = (): Partial<PreTossTable> =>
  useShownTable(
    ({ hidingInfoBeforeTossReducer: { tablesUiState } }, tableId) =>
      tablesUiState[tableId] ?? undecided,
  );
