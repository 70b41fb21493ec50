/*
 * Answers questions about game tables from several slices of the store, which are keyed by table
 * id. Engine state comes from `gamePlayReducer`, and what the screens keep comes from the `ui`
 * reducers. The private `table` helper is the way to a table's engine state, and the selectors
 * built on it turn an unknown table into a neutral value such as 0, false or an empty object.
 * Those for the current table look its id up first and then go the same way.
 */
import { GAME_TABLE_STATES, VARIANT_TYPE } from '../../engine/protocol/enums';
import type { TableCommon, TableStateData } from '../../engine/records/tableState';
import { TABLE_TYPE } from '../../foundation/constants/gameTypes';
import type { UiHand } from '../records/hand';
import type { PlayerMeAndRestPlayers } from '../records/table';
import { GamePlayReduxStore } from '../storeHolder';

// For code that is no screen: each call reads the store as it is at that moment.

type TableId = number | string;

const state = () => GamePlayReduxStore.getInstance().getState();
const table = (tableId: TableId): TableStateData | undefined =>
  state().gamePlayReducer.tables[tableId];

export const getCurrentTableId = (): number => state().gamePlayReducer.currentTableId;
const currentTable = () => table(getCurrentTableId());

export const getTableIDsOfGamePlayReducer = (): string[] =>
  Object.keys(state().gamePlayReducer.tables);

/**
 * An unknown table gives an empty object, so callers can destructure the result but must expect
 * each field to be undefined.
 */
export const getTableStateData = (tableId: TableId): Partial<TableStateData> =>
  table(tableId) ?? {};
export const getTableStateOfTable = getTableStateData;

export const getCurrentStateOfTable = (tableId: TableId) => table(tableId)?.currentState;
export const getHasLeftTableValue = (tableId: TableId) => table(tableId)?.hasLeftTable;

/** What the players have said to sharing the prize. */
export const getSplit = (tableId: TableId) => state().gamePlaySplitReducer.tables[tableId];

/**
 * 0 means that the table isn't in the store. A table that is there must have `common`, because the
 * optional chaining covers the table alone.
 */
export const getTableMaxPlayers = (tableId: TableId): number =>
  table(tableId)?.common.maxPlayers ?? 0;
export const getTableVariantId = (tableId: TableId): number =>
  table(tableId)?.common.variantId ?? 0;
export const getIsLastGame = (tableId: TableId): boolean =>
  table(tableId)?.common.isLastGame ?? false;
export const isPrivateTable = (tableId: TableId): boolean =>
  table(tableId)?.common.tableType === TABLE_TYPE.PRIVATE;

export const getCurrentTableCommonDetails = (): Partial<TableCommon> =>
  currentTable()?.common ?? {};
export const getCurrentTableVariantId = (): number => currentTable()?.common.variantId ?? 0;
export const getCurrentTableType = (): string => currentTable()?.common.tableType ?? '';

/** From the toss on. Pool and deals games also run between two deals. */
export function isGameRunning(tableId: TableId): boolean {
  // Both fields are undefined for an unknown table, which therefore counts as not running.
  const { currentState, common } = getTableStateData(tableId);
  if (!currentState || !common) return false;
  // States are compared by their rank in `GAME_TABLE_STATES`, not by name, so this relies on the
  // ranks rising in the order of play.
  if (GAME_TABLE_STATES[currentState] >= GAME_TABLE_STATES.toss) return true;
  // Before the toss a Points table is idle. In the other variants a `dealCount` of 1 or more means
  // that a deal has been counted and the game goes on, while 0 means that it hasn't begun.
  return common.variantType !== VARIANT_TYPE.Points && common.dealCount >= 1;
}

export function getUiMycardsEntities(
  tableId: TableId,
): Partial<Pick<UiHand, 'myCards' | 'myCardsObj' | 'myCardsProperties'>> {
  // The empty object stands in for a table without a hand, and the three fields then come back
  // undefined.
  const { myCards, myCardsObj, myCardsProperties } =
    state().uiHandDeckReducer.tables[tableId] ?? {};
  return { myCards, myCardsObj, myCardsProperties };
}

/** The seats' places on the screen, by user id. */
export const getPlayerViewCoordinates = (tableId: TableId) =>
  state().uiGamePlayReducer.tables[tableId]?.playerViewCoordinates ?? {};

/**
 * Tests for the key itself, so an entry counts as present whatever it holds, and names inherited
 * from the object prototype don't.
 */
export const isUiGameplayReducerPresent = (tableId: TableId): boolean =>
  Object.hasOwn(state().uiGamePlayReducer.tables, tableId);

/**
 * The empty array means that the current table has no players recorded for the screen.
 */
export const getPlayerMeAndRestPlayersOfCurrentTableFromState = (): PlayerMeAndRestPlayers | [] =>
  state().uiPlayerReducer.tables[getCurrentTableId()]?.playerMeAndRestPlayers ?? [];

export const getGamePlaySystemSettings = () => state().uiGamePlayReducer.gameplaySystemSettings;
export const getBrandModalInfo = () => state().uiGamePlayReducer.brandModalInfo;
export const getNetworkStrengthReducer = () => state().networkStrengthReducer;
export const getGamePlayRoomReducer = () => state().gamePlayRoomReducer;
export const getHidingInfoBeforeTossReducer = () => state().hidingInfoBeforeTossReducer;
