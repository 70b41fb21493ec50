/*
 * Loads the joined games again and asks the table's room for an update, putting up the leave
 * dialog when the table turns out to be gone. That is found in two ways: the game isn't among the
 * joined ones, or the update fails with a table id of zero or less. A rejected request is logged
 * and leaves the table as it was.
 */
import type { Failure } from '../../engine/connection/failures';
import { GamesController } from '../../engine/GamesController';
import { UI_GAME_PLAY } from '../../foundation/constants/actionTypes';
import { sdkLocale } from '../../foundation/locale/sdkLocale';
import { Logger } from '../../foundation/logger';
import { dispatchToStore } from '../../store/storeHolder';

/**
 * The message alone decides whether the dialog shows, so a call with just the table id hides it.
 */
export const showLeaveTableDialog = (tableId: number, leaveTableMessage = '') =>
  dispatchToStore(UI_GAME_PLAY.setLeaveTableDialog, {
    tableId,
    leaveTableDialog: {
      showLeaveTableDialog: leaveTableMessage !== '',
      leaveTableMessage,
      leaveTableHeading: '',
    },
  });

/**
 * `typeof null` is also 'object', hence the `?.`; a failure without a table id doesn't count as
 * gone.
 */
const isTableGone = (failure: Failure | null): boolean =>
  typeof failure === 'object' && failure?.tableId !== undefined && failure.tableId <= 0;

/** Makes up for what was missed while the line was down. A table that is gone can only be left. */
export async function refreshTable(tableId: number) {
  const leave = () =>
    showLeaveTableDialog(tableId, sdkLocale.get('Gameplay.ScoreWindow.LeaveTableMessage'));
  try {
    const { data } = await GamesController.getJoinedGames();
    const game = data.games?.[tableId];
    if (!game) return leave();
    GamesController.getinitializedRoom(game.sdkParams.url).updateTable(tableId, (failure) => {
      if (isTableGone(failure)) leave();
    });
  } catch (error) {
    Logger.write('Inside InternetConnection, getJoinedGames() promise rejected with error', error);
  }
}
