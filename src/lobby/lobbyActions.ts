/*
 * Makes action creators for the lobby's settings by handing each action type to setterOf. They
 * hold no logic: lobbyReducer ties the same types to fields of its state. It also handles
 * SET_CURRENT_LOBBY_TAB, for which there is no creator here.
 */
import * as types from '@/core/actionTypes/uiActionTypes';
import { setterOf } from '@/core/api/apiCreator';

export const setCurrentGameType = setterOf(types.SET_CURRENT_GAME);
/**
 * Matters to reports only for a Deals game: for other types lobbyProperties gives 'NA' whatever is
 * set here.
 */
export const setCurrentMaxDeals = setterOf(types.SET_CURRENT_MAX_DEALS);
export const setCurrentGameVariant = setterOf(types.SET_CURRENT_GAME_VARIANT);
export const setCurrentOffersTab = setterOf(types.SET_CURRENT_OFFERS_TAB);
export const setCurrentGamesTab = setterOf(types.SET_CURRENT_GAMES_TAB);
export const setCurrentReferralTab = setterOf(types.SET_CURRENT_REFERRAL_TAB);
export const setRegistrationGiftModalVisibility = setterOf(
  types.SET_REGISTRATION_GIFT_MODAL_VISIBILITY,
);
export const setCurrentPrivateTablesTab = setterOf(types.SET_CURRENT_PRIVATE_TABLES_TAB);
export const setMyReferralProgressVisibility = setterOf(types.SET_MY_REFERRAL_PROGRESS_VISIBILITY);
export const setLobbySurprisePopupVisibility = setterOf(types.SET_LOBBY_SURPRISE_POPUP_VISIBILITY);
export const setCurrentTournamentFilter = setterOf(types.SET_CURRENT_TOURNAMENT_FILTER);
export const setCurrentGamesSortOrder = setterOf(types.SET_CURRENT_GAMES_SORT_ORDER);
export const setQuestIdToScrollTo = setterOf(types.SET_QUEST_ID_TO_SCROLL_TO);
