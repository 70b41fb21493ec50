import { beginErrand, TOURNAMENT_CALENDAR_EVENTS_TYPES } from '@gameplay-sdk';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { getUserSummary } from '@/core/api/userApi';
import { getRummyGameSDKInstance } from '@/sdk-host/SdkInitializer';
import { store } from '@/store';
import { explainRefusal } from '../../joining/explainRefusal';
import { forgetInCalendar } from '../calendar/reminders';
import { engageTournament } from '../reports';
import { askSdk } from './askSdk';

/** Gives up the player's place. It counts as given up once the list says so, too. */
export async function withdrawFromTournament(tournamentId: number): Promise<void> {
  const end = beginErrand(tournamentId, 'withdraw');
  if (!end) return;
  engageTournament(ANALYTIC_EVENTS.CleverTap.WithdrawTournament, tournamentId);
  const { isSuccess, refusal } = await askSdk((sdk, answer) =>
    sdk.withdrawTournament(answer, tournamentId),
  );
  if (isSuccess) {
    void forgetInCalendar(tournamentId, TOURNAMENT_CALENDAR_EVENTS_TYPES.tournamentGameStarts);
    const sdk = await getRummyGameSDKInstance();
    await sdk?.getTournaments();
    void store.dispatch(getUserSummary());
  } else {
    explainRefusal(refusal);
  }
  end();
}
