/*
 * Asks the SDK to give up the player's entry and, once `changeEntry` reports success, brings the
 * app's own records into line: the kept entries, the calendar and the user summary. Those
 * follow-ups are started without waiting, so the returned promise can settle before they have
 * finished.
 */
import { changeEntry, TOURNAMENT_CALENDAR_EVENTS_TYPES } from '@gameplay-sdk';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { getUserSummary } from '@/core/api/userApi';
import { store } from '@/store';
import { explainRefusal } from '../../joining/explainRefusal';
import { forgetInCalendar } from '../calendar/reminders';
import { changeEntries } from '../entries/keptEntries';
import { engageTournament } from '../reports';
import { askSdk } from './askSdk';

/** Gives up the player's place. */
export async function withdrawFromTournament(tournamentId: number): Promise<void> {
  const left = await changeEntry(tournamentId, 'withdraw', {
    ask: (answer) => {
      engageTournament(ANALYTIC_EVENTS.CleverTap.WithdrawTournament, tournamentId);
      void askSdk(answer, (sdk) => sdk.withdrawTournament(answer, tournamentId));
    },
    explain: explainRefusal,
  });
  // After a refusal everything stays as it was. After a success the kept entry has to go: if it
  // stayed `held`, `followEntries` would read a list from after registration closed, with the
  // player no longer in, as an entry that was returned.
  if (!left) return;
  // Whoever has given up the place needs no news of it.
  void changeEntries(({ [tournamentId]: _givenUp, ...others }) => others);
  void forgetInCalendar(tournamentId, TOURNAMENT_CALENDAR_EVENTS_TYPES.tournamentGameStarts);
  void store.dispatch(getUserSummary());
}
