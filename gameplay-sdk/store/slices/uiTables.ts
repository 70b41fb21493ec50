import { keepEqual } from '@/foundation/keepEqual';
import { PICK_CARD_SOURCE } from '../../engine/protocol/enums';
import { UI_GAME_PLAY } from '../../foundation/constants/actionTypes';
import {
  DEFAULT_ON_LAYOUT_COORDINATES,
  LABEL_SKIN_TYPES,
} from '../../foundation/constants/display';
import { PLAYER_WIN_STATUS, REMATCH_VISIBILITY } from '../../foundation/constants/postGame';
import { createSlice, on } from '../createSlice';
import type { UiHand } from '../records/hand';
import type {
  BrandModalInfo,
  GameplaySystemSettings,
  PlayerMeAndRestPlayers,
  UiTable,
} from '../records/table';
import { type ByTable, keepAliveTables, setTable } from '../tables';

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
    const table = state.tables[tableId] ?? initial;
    return setTable(state, tableId, { ...table, ...change(table) });
  };

const changeTable = changerOf(initialTable);

export const uiGamePlayReducer = createSlice<UiGamePlayState>(
  {
    tables: {},
    gameplaySystemSettings: { soundEnabled: true, vibrateEnabledByUser: true },
    brandModalInfo: { isVisible: false },
  },
  [
    on(UI_GAME_PLAY.initializeTable, (state, { tableId }) =>
      setTable(state, tableId, initialTable),
    ),
    on(UI_GAME_PLAY.deleteDeadTables, keepAliveTables),
    on(UI_GAME_PLAY.setTossWinnerAnnounced, (state, { tableId }) =>
      changeTable(state, tableId, () => ({ tossWinnerAnnounced: true })),
    ),
    on(UI_GAME_PLAY.setPlayerCoordinates, (state, { tableId, userId, coordinates }) =>
      changeTable(state, tableId, ({ playerViewCoordinates }) => ({
        playerViewCoordinates: keepEqual(playerViewCoordinates, {
          ...playerViewCoordinates,
          [userId]: coordinates,
        }),
      })),
    ),
    on(UI_GAME_PLAY.setUIGamePlayProperty, (state, { tableId, property, value }) =>
      changeTable(state, tableId, () => ({ [property]: value })),
    ),
    on(UI_GAME_PLAY.setShowQuestModal, (state, { tableId, showQuest }) =>
      changeTable(state, tableId, () => ({ showQuests: showQuest })),
    ),
    on(UI_GAME_PLAY.setTableToken, (state, { tableId, tableToken }) =>
      changeTable(state, tableId, ({ privateTable }) => ({
        privateTable: { ...privateTable, tableToken },
      })),
    ),
    on(UI_GAME_PLAY.showPrivateTableInviteModal, (state, { tableId, showInviteModal }) =>
      changeTable(state, tableId, ({ privateTable }) => ({
        privateTable: { ...privateTable, showInviteModal },
      })),
    ),
    ...(
      [
        UI_GAME_PLAY.setAlertMessage,
        UI_GAME_PLAY.setPickCardSource,
        UI_GAME_PLAY.setScoreWindowVisibility,
        UI_GAME_PLAY.setSplitScreenVisibility,
        UI_GAME_PLAY.setMySplitData,
        UI_GAME_PLAY.setLeaveTableDialog,
        UI_GAME_PLAY.setShowHamburger,
        UI_GAME_PLAY.setScoreWindowInfoContent,
      ] as const
    ).map((type) =>
      on(type, (state: UiGamePlayState, { tableId, ...fields }) =>
        changeTable(state, tableId, () => fields),
      ),
    ),
    on(UI_GAME_PLAY.setGameplaySystemSettings, (state, { soundEnabled, vibrateEnabledByUser }) => ({
      ...state,
      gameplaySystemSettings: { soundEnabled, vibrateEnabledByUser },
    })),
    on(UI_GAME_PLAY.setBrandModalInfo, (state, brandModalInfo) => ({ ...state, brandModalInfo })),
  ],
);

const initialHand: UiHand = {
  myCards: [[]],
  selectedCards: [],
  myCardsObj: [[]],
  myCardsProperties: {},
  pickedCardId: '',
};
const changeHand = changerOf(initialHand);

export const uiHandDeckReducer = createSlice<ByTable<UiHand>>({ tables: {} }, [
  on(UI_GAME_PLAY.initializeTable, (state, { tableId }) => setTable(state, tableId, initialHand)),
  on(UI_GAME_PLAY.deleteDeadTables, keepAliveTables),
  ...(
    [
      UI_GAME_PLAY.setMyCards,
      UI_GAME_PLAY.setSelectedCards,
      UI_GAME_PLAY.setMyCardsObj,
      UI_GAME_PLAY.setMyCardsProperties,
      UI_GAME_PLAY.setPickedCardId,
    ] as const
  ).map((type) =>
    on(type, (state: ByTable<UiHand>, { tableId, ...fields }) =>
      changeHand(state, tableId, () => fields),
    ),
  ),
  // Groups, cards and places change together, so that no new group is ever drawn in an old place.
  on(UI_GAME_PLAY.setMyCardsEntities, (state, { tableId, allEntities }) =>
    changeHand(state, tableId, () => allEntities),
  ),
  on(UI_GAME_PLAY.updateMyCardProperties, (state, { tableId, cardId, cardProperties }) =>
    changeHand(state, tableId, ({ myCardsProperties }) => {
      const card = myCardsProperties[cardId];
      if (!card) return {};
      return {
        myCardsProperties: { ...myCardsProperties, [cardId]: { ...card, ...cardProperties } },
      };
    }),
  ),
]);

interface UiPlayers {
  playerMeAndRestPlayers: PlayerMeAndRestPlayers;
}

export const uiPlayerReducer = createSlice<ByTable<UiPlayers>>({ tables: {} }, [
  on(UI_GAME_PLAY.initializeTable, (state, { tableId }) =>
    setTable(state, tableId, { playerMeAndRestPlayers: [{}, []] }),
  ),
  on(UI_GAME_PLAY.deleteDeadTables, keepAliveTables),
  on(UI_GAME_PLAY.setPlayerMeAndRestPlayers, (state, { tableId, playerMeAndRestPlayers }) =>
    keepEqual(state, setTable(state, tableId, { playerMeAndRestPlayers })),
  ),
]);
