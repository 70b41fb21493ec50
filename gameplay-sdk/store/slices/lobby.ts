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
import { createSlice, on } from '../createSlice';

/** What the player has chosen in the lobby that opens from the table. */
interface GameRoomLobbyState {
  currentGameType: number | null;
  /** Players at a table, as text. */
  currentGameVariant: string;
  currentPrivateTablesTab: number;
  /** An index into the filters that the tournament list offers. */
  currentTournamentFilter: number;
  currentGamesSortOrder: GamesSortOrder;
  currentMaxDeals: number;
}

const initialLobby: GameRoomLobbyState = {
  currentGameType: null,
  currentGameVariant: '',
  currentPrivateTablesTab: PRIVATE_TABLES_TAB_INDEXES.create,
  currentTournamentFilter: 0,
  currentGamesSortOrder: GAMES_SORT_ORDER.NEUTRAL,
  currentMaxDeals: EXPRESS_TABS.deal2,
};

export const gameRoomLobbyReducer = createSlice(initialLobby, [
  on(GAME_ROOM_LOBBY_ACTIONS.SET_CURRENT_GAME, (state, currentGameType) => ({
    ...state,
    currentGameType,
  })),
  on(GAME_ROOM_LOBBY_ACTIONS.SET_CURRENT_GAME_VARIANT, (state, currentGameVariant) => ({
    ...state,
    currentGameVariant,
  })),
  on(GAME_ROOM_LOBBY_ACTIONS.SET_CURRENT_PRIVATE_TABLES_TAB, (state, currentPrivateTablesTab) => ({
    ...state,
    currentPrivateTablesTab,
  })),
  on(GAME_ROOM_LOBBY_ACTIONS.SET_CURRENT_TOURNAMENT_FILTER, (state, currentTournamentFilter) => ({
    ...state,
    currentTournamentFilter,
  })),
  on(GAME_ROOM_LOBBY_ACTIONS.SET_CURRENT_GAMES_SORT_ORDER, (state, currentGamesSortOrder) => ({
    ...state,
    currentGamesSortOrder,
  })),
  on(GAME_ROOM_LOBBY_ACTIONS.SET_CURRENT_MAX_DEALS, (state, currentMaxDeals) => ({
    ...state,
    currentMaxDeals,
  })),
]);

export const informationModalReducer = createSlice(
  { isInformationModalVisible: false, informationModalMessage: '', informationModalTitle: '' },
  [on(GAME_ROOM_LOBBY_ACTIONS.SET_INFORMATION_MODAL, (state, modal) => ({ ...state, ...modal }))],
);

export const insufficientBalanceReducer = createSlice(
  { isInsufficientBalanceVisible: false, insufficientBalanceMessage: '', balanceType: '' },
  [
    on(GAME_ROOM_LOBBY_ACTIONS.SET_INSUFFICIENT_BALANCE, (state, modal) => ({
      ...state,
      ...modal,
    })),
  ],
);

export const sdkVerifyKYCModalReducer = createSlice({ isVisible: false, message: '' }, [
  on(GAME_ROOM_LOBBY_ACTIONS.SET_VERIFY_KYC_MODAL_VISIBILITY, (_state, { isVisible, message }) => ({
    isVisible,
    message,
  })),
]);

export const practiceAppRestrictionModalReducer = createSlice(
  { isVisible: false, modalTitle: '', detailsText: '' },
  [on(SET_PRACTICE_APP_RESTRICTION_MODAL_PROPERTIES, (state, modal) => ({ ...state, ...modal }))],
);

export const loaderReducer = createSlice({ isLoading: false, message: '' }, [
  on(UPDATE_LOADER, (_state, { isLoading, message }) => ({ isLoading, message })),
]);

export const addTableModalReducer = createSlice({ isAddTableModalVisible: false }, [
  on(ADD_TABLE_MODAL_ACTIONS.showAddTableModal, (state) => ({
    ...state,
    isAddTableModalVisible: true,
  })),
  on(ADD_TABLE_MODAL_ACTIONS.hideAddTableModal, (state) => ({
    ...state,
    isAddTableModalVisible: false,
  })),
]);

/** Where the add-game button lies in the window. */
export const addTableButtonReducer = createSlice({ height: 0, width: 0, x: 0, y: 0 }, [
  on(ADD_TABLE_BUTTON_ACTIONS.SET_ADD_TABLE_BUTTON_LAYOUT, (state, layout) => ({
    ...state,
    ...layout,
  })),
]);

export const addTableButtonAnimReducer = createSlice({ showAddTableBtnAnim: false }, [
  on(ADD_TABLE_BUTTON_ACTIONS.SET_SHOW_ADD_TABLE_BUTTON_ANIM, (_state, showAddTableBtnAnim) => ({
    showAddTableBtnAnim,
  })),
]);
