/*
 * Finds the table where the player sits and resumes the game there, or tells them why it can't.
 * The errand is held from the tap until the outcome has been dealt with, while the loader covers
 * only the search.
 */
import { beginErrand, findOwnTable } from '@gameplay-sdk';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { appEventEmitter } from '@/core/appEventEmitter';
import { ToastMessage } from '@/core/toast';
import ResourceController from '@/locale';
import { setInfoModalVisibility } from '@/overlays/overlayActions';
import { store } from '@/store';
import { coverLobby } from '../coverLobby';
import { engageTournament } from '../reports';

/** Takes the player to their table in a tournament that is played. */
export async function enterTournament(
  tournamentId: number,
  resume: (tableId: number, gameId: number) => Promise<void>,
): Promise<void> {
  // No end function means that another errand holds this tournament, and the tap is dropped
  // silently.
  const end = beginErrand(tournamentId, 'enter');
  if (!end) return;
  const uncover = coverLobby();
  // A failed search becomes undefined, so it shares the "try again" toast and the lobby is still
  // uncovered.
  const found = await findOwnTable(tournamentId).catch(() => undefined);
  uncover();
  switch (found) {
    case undefined:
      ToastMessage({ message: ResourceController.get('Alert.Text.TryingToConnectTryAgain') });
      break;
    case 'prepared':
      ToastMessage({ message: ResourceController.get('Loader.Message.PreparingGame') });
      break;
    case 'out': {
      appEventEmitter.emit('closeTournamentCardDetails');
      const message = ResourceController.get('Tournament.Text.NotPartOfTournament');
      void store.dispatch(setInfoModalVisibility(true, message));
      break;
    }
    default: {
      // The game id is made a number for both analytics and resume: "1004" becomes 1004.
      const gameId = Number(found.game.gameId);
      const { ResumeTournament } = ANALYTIC_EVENTS.CleverTap;
      engageTournament(ResumeTournament, tournamentId, { gameVariant: gameId });
      await resume(found.tableId, gameId);
    }
  }
  // The branches break instead of returning so that they arrive here and free the tournament's
  // buttons.
  end();
}
