/*
 * Carries out what the player does with the whole hand. Grouping and sorting rearrange the local
 * hand through `arrangeHand` and make no move, while `declare` sends the hand as it is arranged at
 * that moment through `makeMove`.
 */
import { SHOULD_PLAY_SOUND } from '../../foundation/constants/gameplayEvents';
import { TOAST_DURATIONS } from '../../foundation/constants/uiTimes';
import { GamePlayMessages } from '../../foundation/locale/GamePlayMessages';
import { showFailure, showWarning } from '../centre/alerts';
import { groupCards, mostGroups, sortCards } from '../hand/cards';
import { HandDeckCards } from '../hand/HandDeckCards';
import { arrangeHand, readHand } from '../hand/localHand';
import { showMeldBars } from '../hand/meldBars';
import { GametableSoundsController } from '../sounds/GametableSoundsController';
import { makeMove } from './makeMove';

export function groupSelected(tableId: number) {
  const selection = HandDeckCards.getInstance();
  const chosen = selection.getSelectedcards(tableId).map(({ id }) => id);
  // One card makes no group; it stays selected.
  if (chosen.length < 2) return;
  // The ids were copied out above, so the selection can be cleared here. It is gone even if the
  // grouping is turned down below.
  selection.setSelectedCards(tableId, []);
  const { myCardsObj } = readHand(tableId);
  const grouped = groupCards(myCardsObj, chosen);
  // The limit applies to the hand that would result; exactly `mostGroups` is still allowed. Beyond
  // it the old arrangement is set again.
  if (grouped.length > mostGroups) {
    showWarning(tableId, GamePlayMessages.numberOfGroupsOverflow, TOAST_DURATIONS.MEDIUM);
    return arrangeHand(tableId, myCardsObj);
  }
  showMeldBars(tableId, false);
  arrangeHand(tableId, grouped);
}

export function sortHand(tableId: number) {
  showMeldBars(tableId, false);
  HandDeckCards.getInstance().setSelectedCards(tableId, []);
  arrangeHand(tableId, sortCards(readHand(tableId).myCardsObj));
}

/** `answered` runs whatever the server says. */
export const declare = (tableId: number, answered: () => void) =>
  makeMove(
    { requestType: 'requestSendDeclare', tableId, cards: readHand(tableId).myCards },
    (failure) => {
      answered();
      if (failure !== null) return showFailure(tableId, failure);
      GametableSoundsController.getInstance().setControls(tableId, SHOULD_PLAY_SOUND, true);
    },
  );
