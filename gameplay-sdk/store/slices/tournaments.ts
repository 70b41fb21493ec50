/*
 * Stores the tournament list, the details of single tournaments and the FAQs, each with its own
 * loading flag and error. List replies add to a map by id, and later replies to joining or
 * withdrawing change one entry of that map. As those replies do not name the tournament, the id
 * comes from the extra parameters of the request.
 */
import {
  GET_TOURNAMENT_DETAILS,
  GET_TOURNAMENT_FAQS,
  GET_TOURNAMENTS,
  JOIN_TOURNAMENT,
  SET_TOURNAMENTS_REMIND_ME_DETAILS,
  WITHDRAW_TOURNAMENT,
} from '../../foundation/constants/actionTypes';
import type { ApiFailure } from '../../foundation/http/types';
import type {
  TournamentDetailsRecord,
  TournamentFAQs,
  TournamentFilter,
  TournamentRecord,
  TournamentReminders,
} from '../records/tournaments';
import { onRequest, onTrackedRequest, slice } from '../slice';

interface TournamentsState {
  tournamentsLoading: boolean;
  /** Also holds tournaments that have left the list. */
  tournamentsData: Record<string, TournamentRecord>;
  /**
   * Lists the ids of the latest reply alone, so it can be shorter than tournamentsData.
   */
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
  { tournamentsData }: TournamentsState,
  tournamentId: number | undefined,
  change: (tournament: TournamentRecord) => Partial<TournamentRecord>,
): Partial<TournamentsState> {
  // The lookup needs some key even when no id was given. The check that follows rules out
  // undefined, so the id can serve as a key below.
  const tournament = tournamentsData[tournamentId ?? ''];
  // An empty change leaves the state as it is. Building a record here would give one with filters
  // but without the rest of a tournament.
  if (tournamentId === undefined || !tournament) return {};
  return {
    tournamentsData: {
      ...tournamentsData,
      [tournamentId]: { ...tournament, ...change(tournament) },
    },
  };
}

/**
 * The handlers of three requests are spread into one object because they write to the same
 * tournamentsData. The list reply lays new records over old ones: with 1 and 3 held, a reply of 1
 * and 2 leaves 1, 2 and 3.
 */
export const tournamentReducer = slice(initialTournaments, {
  ...onTrackedRequest(
    GET_TOURNAMENTS,
    { loading: 'tournamentsLoading', errors: 'tournamentsError' },
    ({ tournaments, order = [], availableFilters = [] }, { tournamentsData }) => ({
      tournamentsError: null,
      tournamentsData: { ...tournamentsData, ...tournaments },
      // Some servers send texts.
      tournamentsOrder: order.map(Number),
      tournamentsAvailableFilters: availableFilters,
    }),
  ),
  ...onRequest(JOIN_TOURNAMENT, {
    // The position is put into a copy of userStatus, so isEliminated and its other fields survive.
    // Filters are replaced: a reply without them leaves an empty list, not the former one.
    succeeded: (reply, state, { tournamentId }) =>
      changeTournament(state, tournamentId, ({ userStatus }) => ({
        userStatus: { ...userStatus, waitlistPosition: reply.waitListPosition },
        filters: reply.filters ?? [],
        userJoiningDetails: reply.userJoiningDetails,
      })),
  }),
  ...onRequest(WITHDRAW_TOURNAMENT, {
    // Does not touch userStatus, so a waitlist position of 4 set by joining is still 4 afterwards.
    succeeded: ({ filters = [], userJoiningDetails }, state, { tournamentId }) =>
      changeTournament(state, tournamentId, () => ({ filters, userJoiningDetails })),
  }),
});

interface TournamentDetailsState {
  /**
   * Null until the first details arrive; afterwards a map by tournament id.
   */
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

/**
 * Spreading the initial null adds nothing, so the first reply needs no special case. A reply
 * without a tournament files an empty record, and details of other tournaments stay.
 */
export const tournamentDetailsReducer = slice(initialDetails, {
  ...onTrackedRequest(
    GET_TOURNAMENT_DETAILS,
    { loading: 'tournamentDetailsLoading', errors: 'tournamentsDetailsError' },
    ({ tournament }, { tournamentDetails }, { tournamentId = 0 }) => ({
      tournamentsDetailsError: null,
      tournamentDetails: { ...tournamentDetails, [tournamentId]: { ...tournament } },
    }),
  ),
  // Not tied to a request: the payload takes the place of the earlier reminders as a whole.
  [SET_TOURNAMENTS_REMIND_ME_DETAILS]: (tournamentsRemindMeDetails) => ({
    tournamentsRemindMeDetails,
  }),
});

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

/**
 * There is one set of FAQs for all tournaments, so the reply is stored without an id and replaces
 * the former set.
 */
export const tournamentFAQsReducer = slice(
  initialFAQs,
  onTrackedRequest(
    GET_TOURNAMENT_FAQS,
    { loading: 'tournamentFAQsLoading', errors: 'tournamentFAQsError' },
    (tournamentFAQsData) => ({ tournamentFAQsData }),
  ),
);
