import { showToast } from '@/platform/toast';
import { GamesController } from '../../../engine/GamesController';
import { sdkAnalyticsEvents } from '../../../foundation/analytics/names';
import { TOURNAMENT_CALENDAR_EVENTS_TYPES } from '../../../foundation/constants/tournaments';
import { TOAST_DURATIONS } from '../../../foundation/constants/uiTimes';
import { sdkLocale } from '../../../foundation/locale/sdkLocale';
import { joinTournament } from '../../../host/tournaments';
import { changeEntry, findOwnTable } from '../../../lobby/tournamentEntry';
import { beginErrand } from '../../../lobby/tournamentErrands';
import { isWaitingForFree } from '../../../lobby/tournamentRules';
import { GamePlayReduxStore } from '../../../store/storeHolder';
import { explainRefusal } from '../../modals/notices/explainRefusal';
import { setInformationModal } from '../../modals/notices/notices';
import { refreshBalance } from '../../refresh';
import { showTable } from '../../switcher/showTable';
import { hideAddTableModal } from '../addTable';
import { engage } from './engage';
import { explainTournamentRefusal } from './explainTournamentRefusal';
import { forgetInCalendar, remindByCalendar } from './reminders';

const { tournamentGameStarts } = TOURNAMENT_CALENDAR_EVENTS_TYPES;

const say = (key: string) => showToast(sdkLocale.get(key), TOAST_DURATIONS.MEDIUM);

/** Registers the player, or puts them on the waiting list. What stands in the way is told. */
export async function join(id: number) {
  const { gamePlayRoomReducer } = GamePlayReduxStore.getInstance().getState();
  if (gamePlayRoomReducer.doubleWindow.isValid) {
    return say('GameRoomLobbyScreen.Text.ConnectedFromAnotherDeviceAlert');
  }
  const joined = await changeEntry(id, 'join', {
    ask: (answer) => {
      engage(sdkAnalyticsEvents.StartTournament, { tournamentId: id });
      void joinTournament(answer, id, true);
    },
    explain: explainTournamentRefusal,
  });
  if (!joined) return;
  void refreshBalance();
  if (!isWaitingForFree(joined)) await remindByCalendar(id, joined, tournamentGameStarts);
}

/** Gives up the player's place. */
export async function withdraw(id: number) {
  const left = await changeEntry(id, 'withdraw', {
    ask: (answer) => {
      engage(sdkAnalyticsEvents.WithdrawTournament, { tournamentId: id });
      void GamesController.withdrawTournament(id, answer);
    },
    explain: (refusal) => explainRefusal(refusal, true),
  });
  if (!left) return;
  forgetInCalendar(id, left, tournamentGameStarts);
  void refreshBalance();
}

const isSheetOpen = () =>
  GamePlayReduxStore.getInstance().getState().addTableModalReducer.isAddTableModalVisible;

/** Takes the player to their table in a tournament that is played. */
export async function enter(id: number) {
  const end = beginErrand(id, 'enter');
  if (!end) return;
  const found = await findOwnTable(id).catch(() => undefined);
  end();
  switch (found) {
    case undefined:
      return say('Alert.Text.TryingToConnectTryAgain');
    case 'prepared':
      return say('Loader.Message.PreparingGame');
    case 'out':
      hideAddTableModal();
      return setInformationModal(
        true,
        sdkLocale.get('Tournament.Text.NotPartOfTournament'),
        sdkLocale.get('Tournament.Text.NotPartOfTournamentTitle'),
      );
    default:
      // A game that calls the player meanwhile has closed the sheet, and must not be left.
      if (!isSheetOpen()) return;
      engage(sdkAnalyticsEvents.ResumeTournament, { gameVariant: found.game.gameId });
      hideAddTableModal();
      showTable(found.tableId, found.game.sdkParams.url);
  }
}
