import { beginErrand, GamesController, stepOf } from '@gameplay-sdk';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { appEventEmitter } from '@/core/appEventEmitter';
import { ToastMessage } from '@/core/toast';
import ResourceController from '@/locale';
import { setInfoModalVisibility } from '@/overlays/overlayActions';
import { store } from '@/store';
import { getTournamentObjectFromState } from '@/store/selectors';
import { coverLobby } from '../coverLobby';
import { engageTournament } from '../reports';

interface OwnTable {
  tableId: number;
  gameId: number;
}

function tableIn(tournamentId: number): OwnTable | undefined {
  const joined = Object.entries(store.getState().joinedGamesReducer.joinedGames ?? {});
  const [tableId, game] = joined.findLast(([, each]) => each.tournamentId === tournamentId) ?? [];
  return game && { tableId: Number(tableId), gameId: Number(game.gameId) };
}

/** The list of joined tables may be a moment old: without a table in it, the server is asked. */
async function findTable(tournamentId: number): Promise<OwnTable | undefined> {
  const known = tableIn(tournamentId);
  if (known) return known;
  await Promise.all([GamesController.getJoinedGames(), GamesController.getTournaments()]);
  return tableIn(tournamentId);
}

/** Without a table the player is out, unless the list still has them in: then it is being prepared. */
function tellNoTable(tournamentId: number): void {
  const tournament = getTournamentObjectFromState(tournamentId);
  if (tournament && stepOf(tournament, false) === 'enter') {
    ToastMessage({ message: ResourceController.get('Loader.Message.PreparingGame') });
    return;
  }
  appEventEmitter.emit('closeTournamentCardDetails');
  const message = ResourceController.get('Tournament.Text.NotPartOfTournament');
  void store.dispatch(setInfoModalVisibility(true, message));
}

/** Takes the player to their table in a tournament that is played. */
export async function enterTournament(
  tournamentId: number,
  resume: (tableId: number, gameId: number) => Promise<void>,
): Promise<void> {
  const end = beginErrand(tournamentId, 'enter');
  if (!end) return;
  const uncover = coverLobby();
  try {
    const table = await findTable(tournamentId);
    uncover();
    if (table) {
      const { ResumeTournament } = ANALYTIC_EVENTS.CleverTap;
      engageTournament(ResumeTournament, tournamentId, { gameVariant: table.gameId });
      await resume(table.tableId, table.gameId);
    } else {
      tellNoTable(tournamentId);
    }
  } catch {
    uncover();
    ToastMessage({ message: ResourceController.get('Alert.Text.TryingToConnectTryAgain') });
  }
  end();
}
