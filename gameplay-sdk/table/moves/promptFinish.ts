/*
 * Runs three checks in order, turn, then pick state, then selection, and stops at the first that
 * fails; askToFinish is reached only with exactly one selected card.
 */
import { GAME_TABLE_RUNNING_STATES } from '../../engine/protocol/enums';
import { UserInfo } from '../../foundation/UserInfo';
import { getTableStateData } from '../../store/selectors/tables';
import { showWarning } from '../centre/alerts';
import { HandDeckCards } from '../hand/HandDeckCards';
import { askToFinish } from './finish';

/** Asks the player whether to finish with the selected card, or tells what is missing. */
export function promptFinish(tableId: number) {
  const { running, common } = getTableStateData(tableId);
  if (running?.currentPlayer !== UserInfo.getInstance().userId) {
    return showWarning(tableId, 'Please wait for your turn.');
  }
  // Outside practice games a tap before picking ends here without a word.
  if (running.runningSubState === GAME_TABLE_RUNNING_STATES.pick) {
    if (common?.isPracticeGame) showWarning(tableId, 'Please pick a card first');
    return;
  }
  // No card and several cards get the same warning.
  if (HandDeckCards.getInstance().getSelectedcards(tableId).length !== 1) {
    return showWarning(tableId, 'Please choose a card to finish');
  }
  askToFinish(tableId, true);
}
