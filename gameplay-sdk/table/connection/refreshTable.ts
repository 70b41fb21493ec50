import { isGone } from '../../engine/connection/failures';
import { GamesController } from '../../engine/GamesController';
import { Logger } from '../../foundation/logger';
import { getJoinedWsUrl } from '../../store/selectors/lobby';
import { sayThatTableIsOver } from '../modals/leaving/sayThatTableIsOver';

/** Makes up for what was missed while the line was down. A table that is gone can only be left. */
export async function refreshTable(tableId: number) {
  const leave = () => sayThatTableIsOver(tableId);
  try {
    const { data } = await GamesController.getJoinedGames();
    if (!Object.hasOwn(data.games ?? {}, tableId)) return leave();
    // The record itself may lack the address, which the store remembers.
    const url = getJoinedWsUrl(tableId);
    if (!url) return;
    GamesController.getinitializedRoom(url).updateTable(tableId, (failure) => {
      if (isGone(failure)) leave();
    });
  } catch (error) {
    Logger.write('Inside InternetConnection, getJoinedGames() promise rejected with error', error);
  }
}
