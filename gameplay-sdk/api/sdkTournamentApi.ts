/*
 * Builds the requests for listing, entering, leaving and reading about tournaments, and the action
 * that carries the reminders. Entering, leaving and details share one description of the entry,
 * while the FAQs come from the static host. GamesController wraps these calls and, when the answer
 * to a join or withdrawal is lost, reads the list again to find out what happened.
 */
import { ConfigController } from '../foundation/config/ConfigController';
import { ENDPOINT } from '../foundation/config/endpoints';
import {
  GET_TOURNAMENT_DETAILS,
  GET_TOURNAMENT_FAQS,
  GET_TOURNAMENTS,
  JOIN_TOURNAMENT,
  SET_TOURNAMENTS_REMIND_ME_DETAILS,
  WITHDRAW_TOURNAMENT,
} from '../foundation/constants/actionTypes';
import { UserInfo } from '../foundation/UserInfo';
import { promiseCreator, sdkApiCreator } from '../store/apiCreator';
import type { TournamentReminders } from '../store/records/tournaments';

/**
 * The brand is read at each call, not when the module loads, so UserInfo must hold it by then.
 */
const entry = (tournamentId: number) => ({
  tournamentId,
  brandId: UserInfo.getInstance().getBrandId(),
});

/** Each call rejects on failure. */
export const sdkTournamentApi = {
  // Outside the cash app the list is narrowed to PRACTICE. The empty default lets callers pass
  // nothing.
  getTournaments: ({ isQuiet = false } = {}) =>
    sdkApiCreator({
      action: GET_TOURNAMENTS,
      url: '/tournament',
      params: ConfigController.isCashApp() ? {} : { trnType: 'PRACTICE' },
      isQuiet,
      extraParams: { withCatch: true },
    }),

  // The id also goes into extraParams, beside the request's body.
  joinTournament: (tournamentId: number) =>
    sdkApiCreator({
      action: JOIN_TOURNAMENT,
      url: '/tournament/join',
      method: 'post',
      body: entry(tournamentId),
      isQuiet: true,
      extraParams: { withCatch: true, tournamentId },
    }),

  withdrawTournament: (tournamentId: number) =>
    sdkApiCreator({
      action: WITHDRAW_TOURNAMENT,
      url: '/tournament/withdraw',
      method: 'post',
      body: entry(tournamentId),
      isQuiet: true,
      extraParams: { withCatch: true, tournamentId },
    }),

  getTournamentDetails: (tournamentId: number) =>
    sdkApiCreator({
      action: GET_TOURNAMENT_DETAILS,
      url: '/tournament/details',
      params: entry(tournamentId),
      extraParams: { withCatch: true, tournamentId },
    }),

  getTournamentFAQs: () =>
    sdkApiCreator({
      action: GET_TOURNAMENT_FAQS,
      baseURL: ENDPOINT.STATIC_API,
      url: '/app/tournament-faqs.json',
      retry: true,
      extraParams: { withCatch: true },
    }),
};

export const setTournamentsRemindMeDetails = (payload: TournamentReminders) =>
  promiseCreator({ type: SET_TOURNAMENTS_REMIND_ME_DETAILS, payload });
