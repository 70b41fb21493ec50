import * as types from '@/core/actionTypes/uiActionTypes';
import { promiseCreator } from '@/core/api/apiCreator';
import type { RootState } from '@/store';

type LobbyState = RootState['lobbyReducer'];

/** Puts a value into one field of the lobby's state. */
const setterOf =
  <Field extends keyof LobbyState>(_field: Field, type: string) =>
  (value: LobbyState[Field]) =>
    promiseCreator({ type, payload: value });

export const setCurrentGameType = setterOf('currentGameType', types.SET_CURRENT_GAME);
export const setCurrentMaxDeals = setterOf('currentMaxDeals', types.SET_CURRENT_MAX_DEALS);
export const setCurrentGameVariant = setterOf('currentGameVariant', types.SET_CURRENT_GAME_VARIANT);
export const setCurrentOffersTab = setterOf('currentOffersTab', types.SET_CURRENT_OFFERS_TAB);
export const setCurrentGamesTab = setterOf('currentGamesTab', types.SET_CURRENT_GAMES_TAB);
export const setCurrentReferralTab = setterOf('currentReferralTab', types.SET_CURRENT_REFERRAL_TAB);
export const setRegistrationGiftModalVisibility = setterOf(
  'isRegistrationGiftModalVisible',
  types.SET_REGISTRATION_GIFT_MODAL_VISIBILITY,
);
export const setCurrentPrivateTablesTab = setterOf(
  'currentPrivateTablesTab',
  types.SET_CURRENT_PRIVATE_TABLES_TAB,
);
export const setMyReferralProgressVisibility = setterOf(
  'referralProgressVisibility',
  types.SET_MY_REFERRAL_PROGRESS_VISIBILITY,
);
export const setLobbySurprisePopupVisibility = setterOf(
  'surprisePopupVisibility',
  types.SET_LOBBY_SURPRISE_POPUP_VISIBILITY,
);
export const setCurrentTournamentFilter = setterOf(
  'currentTournamentFilter',
  types.SET_CURRENT_TOURNAMENT_FILTER,
);
export const setCurrentGamesSortOrder = setterOf(
  'currentGamesSortOrder',
  types.SET_CURRENT_GAMES_SORT_ORDER,
);
export const setQuestIdToScrollTo = setterOf('questIdToScrollTo', types.SET_QUEST_ID_TO_SCROLL_TO);
