/*
 * Holds the lobby choices, the modals, the loader and the add-table button in small independent
 * slices. Where single values change, an action is paired with the name of the field it sets;
 * where a modal or the loader is shown, one action carries the fields of its record. The initial
 * values double as the hidden or idle state.
 */
import {
  ADD_TABLE_BUTTON_ACTIONS,
  ADD_TABLE_MODAL_ACTIONS,
  GAME_ROOM_LOBBY_ACTIONS,
  SET_PRACTICE_APP_RESTRICTION_MODAL_PROPERTIES,
  UPDATE_LOADER,
} from '../../foundation/constants/actionTypes';
import {
  GAMES_SORT_ORDER,
  type GamesSortOrder,
  PRIVATE_TABLES_TAB_INDEXES,
} from '../../foundation/constants/display';
import { EXPRESS_TABS } from '../../foundation/constants/gameTypes';
import { fieldSlice, recordSlice, slice } from '../slice';

/** What the player has chosen in the lobby that opens from the table. */
interface GameRoomLobbyState {
  /**
   * Starts as null, so readers must cope with the time before a game type is set.
   */
  currentGameType: number | null;
  /** Players at a table, as text. */
  currentGameVariant: string;
  currentPrivateTablesTab: number;
  /** An index into the filters that the tournament list offers. */
  currentTournamentFilter: number;
  currentGamesSortOrder: GamesSortOrder;
  currentMaxDeals: number;
}

/**
 * Shown before the player chooses anything. The tab, the sort order and the deals start on real
 * options, while the game type and the variant start without one.
 */
const initialLobby: GameRoomLobbyState = {
  currentGameType: null,
  currentGameVariant: '',
  currentPrivateTablesTab: PRIVATE_TABLES_TAB_INDEXES.create,
  currentTournamentFilter: 0,
  currentGamesSortOrder: GAMES_SORT_ORDER.NEUTRAL,
  currentMaxDeals: EXPRESS_TABS.deal2,
};

/**
 * The payload of an action becomes the value of the field named beside it. A new choice therefore
 * needs a field in the state, a starting value and a line here.
 */
export const gameRoomLobbyReducer = fieldSlice(initialLobby, {
  [GAME_ROOM_LOBBY_ACTIONS.SET_CURRENT_GAME]: 'currentGameType',
  [GAME_ROOM_LOBBY_ACTIONS.SET_CURRENT_GAME_VARIANT]: 'currentGameVariant',
  [GAME_ROOM_LOBBY_ACTIONS.SET_CURRENT_PRIVATE_TABLES_TAB]: 'currentPrivateTablesTab',
  [GAME_ROOM_LOBBY_ACTIONS.SET_CURRENT_TOURNAMENT_FILTER]: 'currentTournamentFilter',
  [GAME_ROOM_LOBBY_ACTIONS.SET_CURRENT_GAMES_SORT_ORDER]: 'currentGamesSortOrder',
  [GAME_ROOM_LOBBY_ACTIONS.SET_CURRENT_MAX_DEALS]: 'currentMaxDeals',
});

/**
 * Visibility and texts belong to one action, so a sender can open the modal and set its words in a
 * single dispatch.
 */
export const informationModalReducer = recordSlice(GAME_ROOM_LOBBY_ACTIONS.SET_INFORMATION_MODAL, {
  isInformationModalVisible: false,
  informationModalMessage: '',
  informationModalTitle: '',
});

export const insufficientBalanceReducer = recordSlice(
  GAME_ROOM_LOBBY_ACTIONS.SET_INSUFFICIENT_BALANCE,
  {
    isInsufficientBalanceVisible: false,
    insufficientBalanceMessage: '',
    balanceType: '',
    minAmount: 0,
  },
);

export const sdkVerifyKYCModalReducer = recordSlice(
  GAME_ROOM_LOBBY_ACTIONS.SET_VERIFY_KYC_MODAL_VISIBILITY,
  { isVisible: false, message: '' },
);

export const practiceAppRestrictionModalReducer = recordSlice(
  SET_PRACTICE_APP_RESTRICTION_MODAL_PROPERTIES,
  { isVisible: false, modalTitle: '', detailsText: '' },
);

export const loaderReducer = recordSlice(UPDATE_LOADER, { isLoading: false, message: '' });

export const addTableModalReducer = slice(
  { isAddTableModalVisible: false },
  {
    // The action type alone decides the value, so the payload is ignored and a repeated show still
    // ends in true.
    [ADD_TABLE_MODAL_ACTIONS.showAddTableModal]: () => ({ isAddTableModalVisible: true }),
    [ADD_TABLE_MODAL_ACTIONS.hideAddTableModal]: () => ({ isAddTableModalVisible: false }),
  },
);

/** Where the add-game button lies in the window. */
export const addTableButtonReducer = slice(
  { height: 0, width: 0, x: 0, y: 0 },
  { [ADD_TABLE_BUTTON_ACTIONS.SET_ADD_TABLE_BUTTON_LAYOUT]: (layout) => layout },
);

/**
 * Lives apart from the layout above, so a new position of the button does not touch the animation
 * flag.
 */
export const addTableButtonAnimReducer = fieldSlice(
  { showAddTableBtnAnim: false },
  { [ADD_TABLE_BUTTON_ACTIONS.SET_SHOW_ADD_TABLE_BUTTON_ANIM]: 'showAddTableBtnAnim' },
);
