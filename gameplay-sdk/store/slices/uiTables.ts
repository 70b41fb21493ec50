/*
 * Holds what the screens need beside the engine's records: the interface state of a table, the
 * hand as it is laid out, and the players as they are split for display. The three slices share
 * the actions that initialise a table and delete dead ones, so their entries come and go together.
 * Changes to tables and hands run through changerOf, which lays the changed fields over the
 * current or the initial record. Some handlers keep equal values as the same object to spare
 * needless redraws.
 */
import { keepEqual } from '@/foundation/keepEqual';
import { PICK_CARD_SOURCE } from '../../engine/protocol/enums';
import { UI_GAME_PLAY } from '../../foundation/constants/actionTypes';
import {
  DEFAULT_ON_LAYOUT_COORDINATES,
  LABEL_SKIN_TYPES,
} from '../../foundation/constants/display';
import { PLAYER_WIN_STATUS, REMATCH_VISIBILITY } from '../../foundation/constants/postGame';
import type { UiHand } from '../records/hand';
import type {
  BrandModalInfo,
  GameplaySystemSettings,
  PlayerMeAndRestPlayers,
  UiTable,
} from '../records/table';
import { slice } from '../slice';
import { type ByTable, keepAliveTables, setTable } from '../tables';

/**
 * The same object serves as the starting record of many tables, so it must never be changed in
 * place; the handlers write to copies.
 */
export const initialTable: UiTable = {
  alertMessage: {
    labelSkin: LABEL_SKIN_TYPES.default,
    image: '',
    baseTime: 0,
    message: '',
    alertCode: 0,
  },
  tossWinnerAnnounced: false,
  playerViewCoordinates: { 0: DEFAULT_ON_LAYOUT_COORDINATES },
  pickCardSource: PICK_CARD_SOURCE.close,
  pickedCardId: '',
  scoreWindowVisibility: false,
  splitScreenVisibility: false,
  isEliminatedFromPoolGame: false,
  isCardMeldsVisible: true,
  isShowModalVisible: false,
  isPlayerMeOnTable: true,
  isRejoinVisible: false,
  isRebuyVisible: false,
  rematchVisibility: REMATCH_VISIBILITY.unknown,
  hasAcceptedRematch: false,
  isRematchRequestExpired: false,
  mySplitData: {
    userId: 0,
    displayName: '',
    totalScore: 0,
    noOfDropsLeft: 0,
    amount: 0,
    splitStatus: 0,
  },
  isSplitRejected: false,
  leaveTableDialog: { showLeaveTableDialog: false, leaveTableMessage: '', leaveTableHeading: '' },
  privateTable: { showInviteModal: false, tableToken: '' },
  showLeaveTableMenu: false,
  showHamburger: false,
  showQuests: false,
  hasEveryoneDeclared: false,
  scoreWindowInfoContent: { showInfo: false, infoContent: '' },
  isPrizeStructureVisible: false,
  isTableHistoryVisible: false,
  playerWinStatus: PLAYER_WIN_STATUS.unknown,
  isUpsellVisible: false,
  isSplitControlVisible: false,
};

/**
 * The sound settings and the brand modal stand beside the tables because they hold for all of
 * them.
 */
interface UiGamePlayState extends ByTable<UiTable> {
  gameplaySystemSettings: GameplaySystemSettings;
  brandModalInfo: BrandModalInfo;
}

/** Changes some fields of a table's record, or of a fresh one when there is none. */
const changerOf =
  <Table>(initial: Table) =>
  <State extends ByTable<Table>>(
    state: State,
    tableId: number,
    change: (table: Table) => Partial<Table>,
  ): State => {
    // A change may come before initializeTable. It then builds on the initial record, so readers
    // still find all the fields.
    const table = state.tables[tableId] ?? initial;
    // The change comes last and wins. Its fields replace the old values whole, so a nested record
    // has to be copied by the caller.
    return setTable(state, tableId, { ...table, ...change(table) });
  };

/**
 * Giving the initial record first fixes the record type once; the same helper serves the hands
 * further down.
 */
const changeTable = changerOf(initialTable);

/**
 * The payload is flat: the fields to change lie next to the table id.
 */
type OfTable<Table> = { tableId: number } & Partial<Table>;

/**
 * Takes the id out, so it does not end up in the record: { tableId: 5, showHamburger: true } sets
 * just showHamburger on table 5. The payload must use the field names of UiTable, since they are
 * spread as they stand.
 */
const setTableFields = ({ tableId, ...fields }: OfTable<UiTable>, state: UiGamePlayState) =>
  changeTable(state, tableId, () => fields as Partial<UiTable>);

export const uiGamePlayReducer = slice<UiGamePlayState>(
  {
    tables: {},
    gameplaySystemSettings: { soundEnabled: true, vibrateEnabledByUser: true },
    brandModalInfo: { isVisible: false },
  },
  {
    // Does not look at an existing record, so initialising a table again puts all its fields back
    // to the start.
    [UI_GAME_PLAY.initializeTable]: ({ tableId }, state) => setTable(state, tableId, initialTable),
    [UI_GAME_PLAY.deleteDeadTables]: keepAliveTables,
    // This action can only raise the flag; initializeTable lowers it again.
    [UI_GAME_PLAY.setTossWinnerAnnounced]: ({ tableId }, state) =>
      changeTable(state, tableId, () => ({ tossWinnerAnnounced: true })),
    // Adds or replaces the place of one player and keeps the others. A layout can report the same
    // coordinates repeatedly, and keepEqual lets the old map stand when nothing has moved.
    [UI_GAME_PLAY.setPlayerCoordinates]: ({ tableId, userId, coordinates }, state) =>
      changeTable(state, tableId, ({ playerViewCoordinates }) => ({
        playerViewCoordinates: keepEqual(playerViewCoordinates, {
          ...playerViewCoordinates,
          [userId]: coordinates,
        }),
      })),
    // Sets the one field that the payload names. A nested value must be sent complete, because it
    // replaces the old one.
    [UI_GAME_PLAY.setUIGamePlayProperty]: ({ tableId, property, value }, state) =>
      changeTable(state, tableId, () => ({ [property]: value })),
    // Cannot use setTableFields, as the payload says showQuest and the record says showQuests.
    [UI_GAME_PLAY.setShowQuestModal]: ({ tableId, showQuest }, state) =>
      changeTable(state, tableId, () => ({ showQuests: showQuest })),
    // The token shares its record with showInviteModal. Without the copy of privateTable, a new
    // token would drop that flag and an open invitation would lose its state.
    [UI_GAME_PLAY.setTableToken]: ({ tableId, tableToken }, state) =>
      changeTable(state, tableId, ({ privateTable }) => ({
        privateTable: { ...privateTable, tableToken },
      })),
    [UI_GAME_PLAY.showPrivateTableInviteModal]: ({ tableId, showInviteModal }, state) =>
      changeTable(state, tableId, ({ privateTable }) => ({
        privateTable: { ...privateTable, showInviteModal },
      })),
    [UI_GAME_PLAY.setAlertMessage]: setTableFields,
    [UI_GAME_PLAY.setPickCardSource]: setTableFields,
    [UI_GAME_PLAY.setScoreWindowVisibility]: setTableFields,
    [UI_GAME_PLAY.setSplitScreenVisibility]: setTableFields,
    [UI_GAME_PLAY.setMySplitData]: setTableFields,
    [UI_GAME_PLAY.setLeaveTableDialog]: setTableFields,
    [UI_GAME_PLAY.setShowHamburger]: setTableFields,
    [UI_GAME_PLAY.setScoreWindowInfoContent]: setTableFields,
    // Picks out the two known settings, so other fields of the payload do not enter the state.
    // Both must be sent, since the old settings are not merged in.
    [UI_GAME_PLAY.setGameplaySystemSettings]: ({ soundEnabled, vibrateEnabledByUser }) => ({
      gameplaySystemSettings: { soundEnabled, vibrateEnabledByUser },
    }),
    [UI_GAME_PLAY.setBrandModalInfo]: (brandModalInfo) => ({ brandModalInfo }),
  },
);

/**
 * A hand starts with one empty group, not with no groups, so code that reads the first group finds
 * a list.
 */
const initialHand: UiHand = {
  myCards: [[]],
  selectedCards: [],
  myCardsObj: [[]],
  myCardsProperties: {},
  pickedCardId: '',
};
const changeHand = changerOf(initialHand);

/**
 * Works like setTableFields, but starts from initialHand when the table has no hand yet.
 */
const setHandFields = ({ tableId, ...fields }: OfTable<UiHand>, state: ByTable<UiHand>) =>
  changeHand(state, tableId, () => fields as Partial<UiHand>);

export const uiHandDeckReducer = slice<ByTable<UiHand>>(
  { tables: {} },
  {
    [UI_GAME_PLAY.initializeTable]: ({ tableId }, state) => setTable(state, tableId, initialHand),
    [UI_GAME_PLAY.deleteDeadTables]: keepAliveTables,
    [UI_GAME_PLAY.setMyCards]: setHandFields,
    [UI_GAME_PLAY.setSelectedCards]: setHandFields,
    [UI_GAME_PLAY.setMyCardsObj]: setHandFields,
    [UI_GAME_PLAY.setMyCardsProperties]: setHandFields,
    [UI_GAME_PLAY.setPickedCardId]: setHandFields,
    // Groups, cards and places change together, so that no new group is ever drawn in an old place.
    [UI_GAME_PLAY.setMyCardsEntities]: ({ tableId, allEntities }, state) =>
      changeHand(state, tableId, () => allEntities),
    [UI_GAME_PLAY.updateMyCardProperties]: ({ tableId, cardId, cardProperties }, state) =>
      changeHand(state, tableId, ({ myCardsProperties }) => {
        const card = myCardsProperties[cardId];
        // The card may have left the hand before its update arrives. Adding it would leave an
        // entry with just the updated properties, so nothing is changed.
        if (!card) return {};
        return {
          myCardsProperties: { ...myCardsProperties, [cardId]: { ...card, ...cardProperties } },
        };
      }),
  },
);

interface UiPlayers {
  playerMeAndRestPlayers: PlayerMeAndRestPlayers;
}

/**
 * A record here has a single field, so the handlers write it whole and need no changer.
 */
export const uiPlayerReducer = slice<ByTable<UiPlayers>>(
  { tables: {} },
  {
    // The pair holds the player first and the others second; until they are known it is an empty
    // record and an empty list.
    [UI_GAME_PLAY.initializeTable]: ({ tableId }, state) =>
      setTable(state, tableId, { playerMeAndRestPlayers: [{}, []] }),
    [UI_GAME_PLAY.deleteDeadTables]: keepAliveTables,
    // The new state is built first and then compared with the old one. When the players are the
    // same, the old state is returned and nobody who reads it has to redraw.
    [UI_GAME_PLAY.setPlayerMeAndRestPlayers]: ({ tableId, playerMeAndRestPlayers }, state) =>
      keepEqual(state, setTable(state, tableId, { playerMeAndRestPlayers })),
  },
);
