/*
 * Wraps each change to the screens' side of a table in a typed action and dispatches it to the
 * store that the holder has. Nothing is kept or checked here: the functions only shape the
 * payload, whose form is fixed by the Payloads type of the action. Nearly all name the table by
 * its id, so a change can also be made to a table that is not the current one. A store must have
 * been given to the holder first, or the call throws.
 */
import type { PickCardSource } from '../engine/protocol/enums';
import { UI_GAME_PLAY } from '../foundation/constants/actionTypes';
import { LABEL_SKIN_TYPES, type LabelSkin } from '../foundation/constants/display';
import { ALERT_MESSAGE_DEFAULT_TIME } from '../foundation/constants/tableTimes';
import type { Payloads } from './payloads';
import type { CardProperties, MyCards, MyCardsObj, MyCardsProperties } from './records/hand';
import type {
  BrandModalInfo,
  GameplaySystemSettings,
  PlayerMeAndRestPlayers,
  UiTable,
  ViewCoordinates,
} from './records/table';
import { dispatchToStore } from './storeHolder';

// What the screens keep of a table changes through these, at once.

export const initializeUiGameplay = (tableId: number) =>
  dispatchToStore(UI_GAME_PLAY.initializeTable, { tableId });

/**
 * The list names the tables to keep, not the dead ones: with 7 and 8 given, table 9 goes. Ids may
 * be numbers or the strings that serve as keys of the table records.
 */
export const uiDeleteDeadTables = (aliveTables: readonly (number | string)[]) =>
  dispatchToStore(UI_GAME_PLAY.deleteDeadTables, { aliveTables });

/**
 * Sends the groups alone. When the card properties change too, setMyCardsEntities does it in one
 * dispatch, whereas two calls would let listeners see new groups with old properties.
 */
export const setMyCards = (tableId: number, myCards: MyCards) =>
  dispatchToStore(UI_GAME_PLAY.setMyCards, { tableId, myCards });

export const setMyCardsObj = (tableId: number, myCardsObj: MyCardsObj) =>
  dispatchToStore(UI_GAME_PLAY.setMyCardsObj, { tableId, myCardsObj });

export const setMyCardsProperties = (tableId: number, myCardsProperties: MyCardsProperties) =>
  dispatchToStore(UI_GAME_PLAY.setMyCardsProperties, { tableId, myCardsProperties });

/**
 * Takes several parts of the hand together, so that listeners are told once and see them fit each
 * other. Parts may be left out: with only myCards and myCardsProperties given, a fresh myCardsObj
 * stays [[]].
 */
export const setMyCardsEntities = (
  tableId: number,
  allEntities: Payloads[typeof UI_GAME_PLAY.setMyCardsEntities]['allEntities'],
) => dispatchToStore(UI_GAME_PLAY.setMyCardsEntities, { tableId, allEntities });

/**
 * This list is apart from the selected mark on a card: updateMyCardProperties with selected set to
 * true does not add the card here.
 */
export const setSelectedCards = (tableId: number, selectedCards: CardProperties[]) =>
  dispatchToStore(UI_GAME_PLAY.setSelectedCards, { tableId, selectedCards });

/**
 * The properties are merged into those of the one card. Sending { selected: true } for a card at x
 * 10 leaves it at x 10, and the other cards keep their objects.
 */
export const updateMyCardProperties = (
  tableId: number,
  cardId: string,
  cardProperties: Partial<CardProperties>,
) => dispatchToStore(UI_GAME_PLAY.updateMyCardProperties, { tableId, cardId, cardProperties });

export const setPickedCardId = (tableId: number, pickedCardId: string) =>
  dispatchToStore(UI_GAME_PLAY.setPickedCardId, { tableId, pickedCardId });

/**
 * A pair whose order matters: readers take the first entry as the player's own seat and the second
 * as the list of the others.
 */
export const setPlayerMeAndRestPlayers = (
  tableId: number,
  playerMeAndRestPlayers: PlayerMeAndRestPlayers,
) => dispatchToStore(UI_GAME_PLAY.setPlayerMeAndRestPlayers, { tableId, playerMeAndRestPlayers });

/** An empty message with a duration of 0 clears the alert. */
export const setAlertMessage = (
  tableId: number,
  message: string,
  baseTime = ALERT_MESSAGE_DEFAULT_TIME,
  labelSkin: LabelSkin = LABEL_SKIN_TYPES.default,
  image: unknown = '',
  alertCode = 0,
) =>
  dispatchToStore(UI_GAME_PLAY.setAlertMessage, {
    tableId,
    alertMessage: { labelSkin, image, baseTime, message, alertCode },
  });

/**
 * The payload has no flag, so this call can report the announcement but not take it back.
 */
export const setTossWinnerAnnounced = (tableId: number) =>
  dispatchToStore(UI_GAME_PLAY.setTossWinnerAnnounced, { tableId });

/**
 * Filed under the user's id among the coordinates of the table, so placing one player leaves the
 * places of the others alone.
 */
export const setPlayerCoordinates = (
  tableId: number,
  userId: number,
  coordinates: ViewCoordinates,
) => dispatchToStore(UI_GAME_PLAY.setPlayerCoordinates, { tableId, userId, coordinates });

export const setPickCardSource = (tableId: number, pickCardSource: PickCardSource) =>
  dispatchToStore(UI_GAME_PLAY.setPickCardSource, { tableId, pickCardSource });

export const setScoreWindowVisibility = (tableId: number, scoreWindowVisibility: boolean) =>
  dispatchToStore(UI_GAME_PLAY.setScoreWindowVisibility, { tableId, scoreWindowVisibility });

export const setSplitScreenVisibility = (tableId: number, splitScreenVisibility: boolean) =>
  dispatchToStore(UI_GAME_PLAY.setSplitScreenVisibility, { tableId, splitScreenVisibility });

/**
 * Writes one field of the table's record by its name. The type parameter ties the value to the
 * field, so for 'mySplitData' only a value of that field's type compiles.
 */
export const setUIGamePlayProperty = <Property extends keyof UiTable>(
  tableId: number,
  property: Property,
  value: UiTable[Property],
) => dispatchToStore(UI_GAME_PLAY.setUIGamePlayProperty, { tableId, property, value });

/**
 * The data and the rejection travel in one action, so no listener sees the one without the other.
 */
export const setMySplitData = (
  tableId: number,
  mySplitData: UiTable['mySplitData'],
  isSplitRejected: boolean,
) => dispatchToStore(UI_GAME_PLAY.setMySplitData, { tableId, mySplitData, isSplitRejected });

/**
 * All three fields are sent each time. Closing the dialog with only false therefore sends empty
 * texts too, and a caller who wants the texts kept has to pass them again.
 */
export const setLeaveTableDialog = (
  tableId: number,
  showLeaveTableDialog: boolean,
  leaveTableMessage = '',
  leaveTableHeading = '',
) =>
  dispatchToStore(UI_GAME_PLAY.setLeaveTableDialog, {
    tableId,
    leaveTableDialog: { showLeaveTableDialog, leaveTableMessage, leaveTableHeading },
  });

/**
 * The content is typed as unknown, so whoever reads it must narrow it before use. It has to be
 * passed even when showInfo is false.
 */
export const setScoreWindowInfoContent = (
  tableId: number,
  showInfo: boolean,
  infoContent: unknown,
) =>
  dispatchToStore(UI_GAME_PLAY.setScoreWindowInfoContent, {
    tableId,
    scoreWindowInfoContent: { showInfo, infoContent },
  });

/**
 * The token sits beside showInviteModal in the table's privateTable, and setting either leaves the
 * other as it was, whichever comes first.
 */
export const setTableToken = (tableId: number, tableToken: string) =>
  dispatchToStore(UI_GAME_PLAY.setTableToken, { tableId, tableToken });

/**
 * Despite the name of the action, false is valid as well and hides the modal.
 */
export const setPrivateTableInviteModal = (tableId: number, showInviteModal: boolean) =>
  dispatchToStore(UI_GAME_PLAY.showPrivateTableInviteModal, { tableId, showInviteModal });

export const setShowHamburger = (tableId: number, showHamburger: boolean) =>
  dispatchToStore(UI_GAME_PLAY.setShowHamburger, { tableId, showHamburger });

export const setShowQuestModal = (tableId: number, showQuest: boolean) =>
  dispatchToStore(UI_GAME_PLAY.setShowQuestModal, { tableId, showQuest });

/**
 * Takes no table id, and the object itself is the payload, so nothing in the action ties these
 * settings to one table.
 */
export const setGameplaySystemSettings = (settings: GameplaySystemSettings) =>
  dispatchToStore(UI_GAME_PLAY.setGameplaySystemSettings, settings);

export const setBrandModalInfo = (info: BrandModalInfo) =>
  dispatchToStore(UI_GAME_PLAY.setBrandModalInfo, info);
