import { GamesController } from '../../engine/GamesController';
import { sdkUserApi } from '../../foundation/api/sdkUserApi';
import { UI_GAME_PLAY } from '../../foundation/constants/actionTypes';
import { sdkLocale } from '../../foundation/locale/sdkLocale';
import { Logger } from '../../foundation/logger';
import { noop } from '../../foundation/utils/time';
import { dispatchToStore } from '../../store/storeHolder';
import { goToNextTable } from '../modals/leaving/nextTable';

/** The game that the player marked as the last one is over: the server has taken them off the table. */
export async function leaveAfterLastGame(tableId: number) {
  try {
    const { data } = await GamesController.getJoinedGames();
    const tableIds = Object.keys(data.games ?? {});
    sdkUserApi.getStoreUserSummary().catch(noop);
    if (tableIds.length > 0) return goToNextTable(tableIds);
    dispatchToStore(UI_GAME_PLAY.setLeaveTableDialog, {
      tableId,
      leaveTableDialog: {
        showLeaveTableDialog: true,
        leaveTableMessage: sdkLocale.get('Gameplay.ScoreWindow.MarkAsLastGame'),
        leaveTableHeading: sdkLocale.get('Gameplay.ScoreWindow.MarkAsLastGameHeader'),
      },
    });
  } catch (error) {
    Logger.write('Error in leaveTable in ResultDetails', error);
  }
}
