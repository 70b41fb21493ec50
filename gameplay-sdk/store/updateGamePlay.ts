/*
 * Translates what the engine reports into store actions and asks the server for tips and table
 * details. updateGamePlay is the main entry: it chooses an action by the kind of update, and a new
 * table gets its game record and its screen record in turn. Making a table does not bring it on
 * screen; that takes a separate call with its id. The dispatches take effect before the functions
 * return, while the two requests go through apiCreator.
 */
import type { HandDeckStateData } from '../engine/records/handDeckState';
import type { RoomStateData } from '../engine/records/roomState';
import type { SplitStateData } from '../engine/records/splitState';
import type { TableStateData } from '../engine/records/tableState';
import { ConfigController } from '../foundation/config/ConfigController';
import { ENDPOINT } from '../foundation/config/endpoints';
import {
  GAME_PLAY,
  GAME_PLAY_ROOM,
  GAME_PLAY_UPDATE_TYPE,
  NETWORK_STRENGTH_UPDATE_ACTIONS,
} from '../foundation/constants/actionTypes';
import type { NetworkStrength } from '../foundation/constants/network';
import { apiCreator } from './apiCreator';
import { dispatchToStore } from './storeHolder';
import { initializeUiGameplay } from './uiGamePlayActions';

/**
 * Ties each special kind to the shape of its data. A new kind needs an entry here and a case in
 * the switch; without the case its data would be filed as a table.
 */
interface Updates {
  updateRoom: RoomStateData;
  updateSplit: { tableId: number; data: SplitStateData };
  updateHandDeck: { tableId: number; data: HandDeckStateData };
}

/** A new table. Who brings it on screen says so. */
function initializeTable(table: TableStateData) {
  // Each dispatch tells the listeners, so between these two lines they can see the game record
  // before the screen record is made.
  dispatchToStore(GAME_PLAY.initializeTable, table);
  initializeUiGameplay(table.common.tableId);
}

/**
 * The engine's way into the store. Any kind without an update of its own, such as the name of a
 * push, brings the record of a table.
 */
export function updateGamePlay<Kind extends keyof Updates>(kind: Kind, data: Updates[Kind]): void;
/**
 * Accepts any name, as the engine passes the names of pushes through, but then the data must be a
 * whole table record.
 */
export function updateGamePlay(kind: string, data: TableStateData): void;
export function updateGamePlay(kind: string, data: TableStateData | Updates[keyof Updates]) {
  switch (kind) {
    case GAME_PLAY_UPDATE_TYPE.initializeTable:
      // The casts in this switch check nothing at run time; they rely on callers pairing kind and
      // data as the overloads say.
      return initializeTable(data as TableStateData);
    case GAME_PLAY_UPDATE_TYPE.updateRoom:
      return dispatchToStore(GAME_PLAY_ROOM.updateRoom, data as Updates['updateRoom']);
    case GAME_PLAY_UPDATE_TYPE.updateSplit:
      return dispatchToStore(GAME_PLAY.updateSplit, data as Updates['updateSplit']);
    case GAME_PLAY_UPDATE_TYPE.updateHandDeck:
      return dispatchToStore(GAME_PLAY.updateHandDeck, data as Updates['updateHandDeck']);
    // The kind is dropped here: 'discardCard' and 'updateTable' lead to the same action with the
    // same payload.
    default:
      return dispatchToStore(GAME_PLAY.updateTable, data as TableStateData);
  }
}

/**
 * Only moves the pointer and makes no records, so the table should have been initialized before.
 */
export const updateCurrentTableId = (tableId: number) =>
  dispatchToStore(GAME_PLAY.currentTableId, tableId);

export const updateNetworkStrength = (strength: NetworkStrength) =>
  dispatchToStore(NETWORK_STRENGTH_UPDATE_ACTIONS.networkStrength, strength);

export const setDoubleWindowVisibility = (isVisible: boolean) =>
  dispatchToStore(GAME_PLAY_ROOM.setDoubleWindowVisibility, isVisible);

/** Drops every table that isn't named. */
export const deleteDeadTables = (aliveTables: readonly (number | string)[]) =>
  dispatchToStore(GAME_PLAY.deleteTable, { aliveTables });

/**
 * For the language 'en' the path is /app/gametips-en.json in the cash app and
 * /practice/app/gametips-en.json elsewhere.
 */
export const getGameTips = (lang: string) =>
  apiCreator({
    action: GAME_PLAY.tipsConfig,
    baseURL: ENDPOINT.STATIC_API,
    url: `${ConfigController.isCashApp() ? '' : '/practice'}/app/gametips-${lang}.json`,
    retry: true,
    isQuiet: true,
    extraParams: { lang },
  });

/**
 * Names no baseURL, unlike the tips, and sends the socket address as a header. For table 7 the
 * path is /table/info/7.
 */
export const getGameTableInfo = (tableId: number, wssUrl: string) =>
  apiCreator({
    action: GAME_PLAY.gameTableInfo,
    url: `/table/info/${tableId}`,
    headers: { wssUrl },
    retry: true,
    extraParams: { tableId },
  });
