import { isGone } from '../../engine/connection/failures';
import { GamesController } from '../../engine/GamesController';
import { Logger } from '../../foundation/logger';
import { sayThatTableIsOver } from '../modals/leaving/sayThatTableIsOver';

/** Makes up for what was missed while the line was down. A table that is gone can only be left. */
export async function refreshTable(tableId: number) {
  const leave = () => sayThatTableIsOver(tableId);
  try {
    const { data } = await GamesController.getJoinedGames();
    const game = data.games?.[tableId];
    if (!game) return leave();
    GamesController.getinitializedRoom(game.sdkParams.url).updateTable(tableId, (failure) => {
      if (isGone(failure)) leave();
    });
  } catch (error) {
    Logger.write('Inside InternetConnection, getJoinedGames() promise rejected with error', error);
  }
}
