import { quietly } from '@/foundation/http/followRequest';
import { GamesController } from '../../engine/GamesController';
import { Logger } from '../../foundation/logger';
import { getCurrentTableId } from '../../store/selectors/tables';
import { setScoreWindowVisibility } from '../../store/uiGamePlayActions';
import { goToNextTable } from '../modals/leaving/nextTable';
import { sayThatTableIsOver } from '../modals/leaving/sayThatTableIsOver';
import { refreshBalance } from '../refresh';

/**
 * The game that the player marked as the last one is over: the server has taken them off the table. On a
 * slow line they may have found something else to do there meanwhile.
 */
export async function leaveAfterLastGame(tableId: number, isStillDue = () => true) {
  try {
    const { data } = await quietly(() => GamesController.getJoinedGames());
    const tableIds = Object.keys(data.games ?? {});
    void refreshBalance();
    // The player may have gone to another table themselves.
    if (getCurrentTableId() !== tableId || !isStillDue()) return;
    if (tableIds.length > 0) return goToNextTable(tableIds);
    setScoreWindowVisibility(tableId, false);
    sayThatTableIsOver(tableId, true);
  } catch (error) {
    Logger.write('Error in leaveTable in ResultDetails', error);
  }
}
