import { showToast } from '@/platform/toast';
import { GamesController } from '../../../engine/GamesController';
import { sdkAnalyticsEvents } from '../../../foundation/analytics/names';
import { TOURNAMENT_CALENDAR_EVENTS_TYPES } from '../../../foundation/constants/tournaments';
import { TOAST_DURATIONS } from '../../../foundation/constants/uiTimes';
import { sdkLocale } from '../../../foundation/locale/sdkLocale';
import type { Answer } from '../../../host/answers';
import { joinTournament } from '../../../host/tournaments';
import { beginErrand } from '../../../lobby/tournamentErrands';
import { isWaitingForFree, stepOf } from '../../../lobby/tournamentRules';
import type { TournamentRecord } from '../../../store/records/tournaments';
import { GamePlayReduxStore } from '../../../store/storeHolder';
import { explainRefusal } from '../../modals/notices/explainRefusal';
import { setInformationModal } from '../../modals/notices/notices';
import { refreshBalance, refreshJoinedGames } from '../../refresh';
import { showTable } from '../../switcher/showTable';
import { hideAddTableModal } from '../addTable';
import { engage } from './engage';
import { explainTournamentRefusal } from './explainTournamentRefusal';
import { forgetInCalendar, remindByCalendar } from './reminders';

const { tournamentGameStarts } = TOURNAMENT_CALENDAR_EVENTS_TYPES;

const state = () => GamePlayReduxStore.getInstance().getState();
const find = (id: number): TournamentRecord | undefined =>
  state().tournamentReducer.tournamentsData[id];

/** Registers the player, once, or puts them on the waiting list. What stands in the way is told. */
export function join(id: number) {
  const tournament = find(id);
  const end = tournament && beginErrand(id, 'join');
  if (!end) return;
  if (state().gamePlayRoomReducer.doubleWindow.isValid) {
    end();
    const text = sdkLocale.get('GameRoomLobbyScreen.Text.ConnectedFromAnotherDeviceAlert');
    return showToast(text, TOAST_DURATIONS.MEDIUM);
  }
  engage(sdkAnalyticsEvents.StartTournament, { tournamentId: id });
  const goOn: Answer = async (isSuccess, refusal) => {
    if (!isSuccess) await explainTournamentRefusal(refusal, tournament);
    end();
    if (!isSuccess) return;
    void refreshBalance();
    if (!isWaitingForFree(tournament)) await remindByCalendar(id, tournament, tournamentGameStarts);
  };
  void joinTournament(goOn, id, true);
}

/** Gives up the player's place. It counts as given up once the list says so, too. */
export function withdraw(id: number) {
  const tournament = find(id);
  const end = tournament && beginErrand(id, 'withdraw');
  if (!end) return;
  engage(sdkAnalyticsEvents.WithdrawTournament, { tournamentId: id });
  const goOn: Answer = async (isSuccess, refusal) => {
    if (isSuccess) {
      forgetInCalendar(id, tournament, tournamentGameStarts);
      void refreshBalance();
      await GamesController.getTournaments();
    } else {
      explainRefusal(refusal, true);
    }
    end();
  };
  void GamesController.withdrawTournament(id, goOn);
}

function tableIn(tournamentId: number) {
  const joined = Object.entries(state().joinedGamesReducer.joinedGames ?? {});
  const [tableId, game] = joined.findLast(([, each]) => each.tournamentId === tournamentId) ?? [];
  const url = game?.sdkParams?.url;
  return url ? { tableId: Number(tableId), gameId: game.gameId, url } : undefined;
}

/** The list of joined tables may be a moment old: without a table in it, the server is asked. */
async function findTable(tournamentId: number) {
  const known = tableIn(tournamentId);
  if (known) return known;
  await Promise.all([refreshJoinedGames(), GamesController.getTournaments()]);
  return tableIn(tournamentId);
}

/** Without a table the player is out, unless the list still has them in: then it is being prepared. */
function tellNoTable(id: number) {
  const tournament = find(id);
  if (tournament && stepOf(tournament, false) === 'enter') {
    return showToast(sdkLocale.get('Loader.Message.PreparingGame'), TOAST_DURATIONS.MEDIUM);
  }
  hideAddTableModal();
  setInformationModal(
    true,
    sdkLocale.get('Tournament.Text.NotPartOfTournament'),
    sdkLocale.get('Tournament.Text.NotPartOfTournamentTitle'),
  );
}

/** Takes the player to their table in a tournament that is played. */
export async function enter(id: number) {
  const end = beginErrand(id, 'enter');
  if (!end) return;
  const table = await findTable(id);
  end();
  if (!table) return tellNoTable(id);
  engage(sdkAnalyticsEvents.ResumeTournament, { gameVariant: table.gameId });
  hideAddTableModal();
  showTable(table.tableId, table.url);
}
