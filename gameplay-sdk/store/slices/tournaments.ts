import {
  GET_TOURNAMENT_DETAILS,
  GET_TOURNAMENT_FAQS,
  GET_TOURNAMENTS,
  JOIN_TOURNAMENT,
  SET_TOURNAMENTS_REMIND_ME_DETAILS,
  WITHDRAW_TOURNAMENT,
} from '../../foundation/constants/actionTypes';
import type { ApiFailure } from '../../foundation/http/types';
import { createSlice, on, onRequest, onTrackedRequest } from '../createSlice';
import type {
  TournamentDetailsRecord,
  TournamentFAQs,
  TournamentFilter,
  TournamentRecord,
  TournamentReminders,
} from '../records/tournaments';

interface TournamentsState {
  tournamentsLoading: boolean;
  /** Also holds tournaments that have left the list. */
  tournamentsData: Record<string, TournamentRecord>;
  tournamentsOrder: number[];
  tournamentsAvailableFilters: TournamentFilter[];
  tournamentsError: ApiFailure | null;
}

const initialTournaments: TournamentsState = {
  tournamentsLoading: false,
  tournamentsData: {},
  tournamentsOrder: [],
  tournamentsAvailableFilters: [],
  tournamentsError: null,
};

/** Changes a listed tournament. For any other there is nothing to change. */
function changeTournament(
  state: TournamentsState,
  tournamentId: number | undefined,
  change: (tournament: TournamentRecord) => Partial<TournamentRecord>,
): TournamentsState {
  const tournament = state.tournamentsData[tournamentId ?? ''];
  if (tournamentId === undefined || !tournament) return state;
  return {
    ...state,
    tournamentsData: {
      ...state.tournamentsData,
      [tournamentId]: { ...tournament, ...change(tournament) },
    },
  };
}

export const tournamentReducer = createSlice(initialTournaments, [
  onTrackedRequest(
    GET_TOURNAMENTS,
    { loading: 'tournamentsLoading', errors: 'tournamentsError' },
    (state, { tournaments, order = [], availableFilters = [] }) => ({
      tournamentsError: null,
      tournamentsData: { ...state.tournamentsData, ...tournaments },
      tournamentsOrder: order,
      tournamentsAvailableFilters: availableFilters,
    }),
  ),
  onRequest(JOIN_TOURNAMENT, {
    succeeded: (state, reply, { tournamentId }) =>
      changeTournament(state, tournamentId, ({ userStatus }) => ({
        userStatus: { ...userStatus, waitlistPosition: reply.waitListPosition },
        filters: reply.filters ?? [],
        userJoiningDetails: reply.userJoiningDetails,
      })),
  }),
  onRequest(WITHDRAW_TOURNAMENT, {
    succeeded: (state, { filters = [], userJoiningDetails }, { tournamentId }) =>
      changeTournament(state, tournamentId, () => ({ filters, userJoiningDetails })),
  }),
]);

interface TournamentDetailsState {
  tournamentDetails: Record<string, TournamentDetailsRecord> | null;
  tournamentsRemindMeDetails: TournamentReminders | null;
  tournamentDetailsLoading: boolean;
  tournamentsDetailsError: ApiFailure | null;
}

const initialDetails: TournamentDetailsState = {
  tournamentDetails: null,
  tournamentsRemindMeDetails: null,
  tournamentDetailsLoading: false,
  tournamentsDetailsError: null,
};

export const tournamentDetailsReducer = createSlice(initialDetails, [
  onTrackedRequest(
    GET_TOURNAMENT_DETAILS,
    { loading: 'tournamentDetailsLoading', errors: 'tournamentsDetailsError' },
    ({ tournamentDetails }, { tournament }, { tournamentId = 0 }) => ({
      tournamentsDetailsError: null,
      tournamentDetails: { ...tournamentDetails, [tournamentId]: { ...tournament } },
    }),
  ),
  on(SET_TOURNAMENTS_REMIND_ME_DETAILS, (state, tournamentsRemindMeDetails) => ({
    ...state,
    tournamentsRemindMeDetails,
  })),
]);

interface TournamentFAQsState {
  tournamentFAQsLoading: boolean;
  tournamentFAQsData: TournamentFAQs | null;
  tournamentFAQsError: ApiFailure | null;
}

const initialFAQs: TournamentFAQsState = {
  tournamentFAQsLoading: false,
  tournamentFAQsData: null,
  tournamentFAQsError: null,
};

export const tournamentFAQsReducer = createSlice(initialFAQs, [
  onTrackedRequest(
    GET_TOURNAMENT_FAQS,
    { loading: 'tournamentFAQsLoading', errors: 'tournamentFAQsError' },
    (_state, tournamentFAQsData) => ({ tournamentFAQsData }),
  ),
]);
