import { GAME_ROOM_LOBBY_ACTIONS as ACTIONS } from '../../foundation/constants/actionTypes';
import type { GamesSortOrder } from '../../foundation/constants/display';
import { dispatchToStore } from '../../store/storeHolder';

// What the player has chosen in the sheet outlives it: the next time it opens there again.

export const setCurrentGameType = (gameType: number) =>
  dispatchToStore(ACTIONS.SET_CURRENT_GAME, gameType);
export const setCurrentGameVariant = (players: string) =>
  dispatchToStore(ACTIONS.SET_CURRENT_GAME_VARIANT, players);
export const setCurrentGamesSortOrder = (order: GamesSortOrder) =>
  dispatchToStore(ACTIONS.SET_CURRENT_GAMES_SORT_ORDER, order);
export const setCurrentMaxDeals = (deals: number) =>
  dispatchToStore(ACTIONS.SET_CURRENT_MAX_DEALS, deals);
export const setCurrentPrivateTablesTab = (tab: number) =>
  dispatchToStore(ACTIONS.SET_CURRENT_PRIVATE_TABLES_TAB, tab);
export const setCurrentTournamentFilter = (filter: number) =>
  dispatchToStore(ACTIONS.SET_CURRENT_TOURNAMENT_FILTER, filter);
