/*
 * Takes a tap on a join button through to a registration. pressJoin holds the checks that belong
 * to the tap: a closed account, the report of the click and a missing display name. joinTournament
 * does the work through the SDK's changeEntry, which calls back to ask and to explain a refusal,
 * and gives the tournament when the player is in.
 */
import { changeEntry } from '@gameplay-sdk';
import { USER_TYPES } from '@/constants/serverCodes';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { getUserSummary, setDeactivatedUserType20ModalVisibility } from '@/core/api/userApi';
import { ToastMessage } from '@/core/toast';
import ResourceController from '@/locale';
import { store } from '@/store';
import {
  getCurrentTournamentFilter,
  getGameplayRoomReducerProperties,
  getUserSummaryFromState,
} from '@/store/selectors';
import { noop } from '@/utils/callbacks';
import { asksForName } from '../../joining/asksForName';
import { coverLobby } from '../coverLobby';
import { clickSourceOf, engageTournament, reportTournament } from '../reports';
import { askSdk } from './askSdk';
import { explainTournamentRefusal } from './explainTournamentRefusal';
import { followUpJoin } from './followUpJoin';

/** Registers the player, or puts them on the waiting list. What stands in the way is told. */
export async function joinTournament(tournamentId: number, isInDetails: boolean): Promise<void> {
  if (getGameplayRoomReducerProperties().isDoubleWindowVisible) {
    const key = 'LobbyScreen.Text.ConnectedFromAnotherDeviceAlert';
    ToastMessage({ message: ResourceController.get(key) });
    return;
  }
  // Stays a no-op when the details are open or when ask is never called, as with a second tap
  // during an errand, so the call below needs no check.
  let uncover = noop;
  const joined = await changeEntry(tournamentId, 'join', {
    ask: (answer) => {
      // Covering waits until here so that a tap which is turned down doesn't flash the loader.
      if (!isInDetails) uncover = coverLobby();
      engageTournament(ANALYTIC_EVENTS.CleverTap.StartTournament, tournamentId);
      void askSdk(answer, (sdk) => sdk.joinTournament(answer, tournamentId));
    },
    explain: explainTournamentRefusal,
  });
  uncover();
  if (!joined) return;
  // Joining may have cost money, so the balance is read again. Neither this nor the follow-up is
  // awaited; the join counts as finished before them.
  void store.dispatch(getUserSummary());
  void followUpJoin(tournamentId, joined, isInDetails);
}

/** What a tap on the join button does. */
export function pressJoin(tournamentId: number, isInDetails: boolean): void {
  if (getUserSummaryFromState().userSummary.userType === USER_TYPES.deactivated) {
    void store.dispatch(setDeactivatedUserType20ModalVisibility(true));
    return;
  }
  // Reported ahead of the question for a name, so the click counts even when the player is sent to
  // choose one first.
  reportTournament(ANALYTIC_EVENTS.MixPanel.TournamentJoinClicked, tournamentId, {
    clickSource: clickSourceOf(isInDetails),
    filterName: getCurrentTournamentFilter()?.filterType,
  });
  // The question carries the event name and tournament id, so that the join can be taken up again
  // once there is a name.
  if (asksForName({ eventName: 'joinTournament', data: { tournamentId } })) return;
  void joinTournament(tournamentId, isInDetails);
}
