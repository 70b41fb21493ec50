/*
 * Gives plain functions for reading the lobby, tournament and joined-game slices of the store
 * outside a component, looking the state up anew at each call.
 */
import type { TournamentFilter } from '../records/tournaments';
import { GamePlayReduxStore } from '../storeHolder';

const state = () => GamePlayReduxStore.getInstance().getState();

export const getLobbyDataFromState = () => state().gameRoomLobbyReducer;
export const getUserSummaryReducer = () => state().userSummaryReducer;
export const getTournamentsRemindMeDetailsFromState = () =>
  state().tournamentDetailsReducer.tournamentsRemindMeDetails;

/**
 * Undefined as long as the lobby's current filter names no entry among the available ones.
 */
export const getCurrentTournamentFilter = (): TournamentFilter | undefined =>
  state().tournamentReducer.tournamentsAvailableFilters[
    state().gameRoomLobbyReducer.currentTournamentFilter
  ];

export const getJoinedGamesList = (): string[] =>
  Object.keys(state().joinedGamesReducer.joinedGames ?? {});

/**
 * The joined-games reducer writes this address into `sdkParams`, also for a table whose newest
 * record came without one.
 */
export const getJoinedWsUrl = (tableId: number | string): string | undefined =>
  state().joinedGamesReducer.joinedGames?.[tableId]?.sdkParams?.url;
