import { showToast } from '@/platform/toast';
import { type Failure, isGone } from '../../../engine/connection/failures';
import { GamesController } from '../../../engine/GamesController';
import { TOAST_DURATIONS } from '../../../foundation/constants/uiTimes';
import { Logger } from '../../../foundation/logger';
import { getCurrentTableId } from '../../../store/selectors/tables';
import { wordsFor } from '../../centre/alerts';
import { makeMove } from '../../moves/makeMove';
import { refreshBalance, refreshJoinedGames } from '../../refresh';
import { goToNextTable } from './nextTable';

/** The player has left a table: their balance has changed, and they look at another one. */
export function moveOn() {
  void refreshBalance();
  goToNextTable();
}

/** Leaves a table and shows the next one. `answered` runs whatever becomes of it. */
export function leaveTable(tableId: number, answered: (hasLeft: boolean) => void) {
  // A table that the engine has dropped is left already, and nobody would answer.
  const isDropped = () => !GamesController.getTableController(tableId);
  const leaveTableCallback = (failure: Failure | null) => {
    const hasLeft = failure === null || isGone(failure) || isDropped();
    if (hasLeft && getCurrentTableId() === tableId) {
      moveOn();
    } else if (hasLeft) {
      // The player plays at another table by now, and stays there.
      void refreshBalance();
      void refreshJoinedGames();
    } else {
      Logger.write('Error in leaveTableCallback', failure);
      // The menu or the results lie over the place where the table tells its news.
      showToast(wordsFor(failure), TOAST_DURATIONS.LONG);
    }
    answered(hasLeft);
  };
  if (isDropped()) return leaveTableCallback(null);
  const isAsked = makeMove({ requestType: 'requestLeaveTable', tableId }, leaveTableCallback);
  // Whoever asked before gets the answer.
  if (!isAsked) answered(false);
}
