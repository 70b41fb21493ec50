import { setUIGamePlayProperty } from '../../store/uiGamePlayActions';
import { showFailure } from '../centre/alerts';
import { EM_UI_EVENTS, uiBus } from '../events';
import { getCardsFromCardsObj, getShownCardAndIdForFinishRequest } from '../hand/cards';
import { giveAway, putBackFrom, sendToDeck } from '../hand/cardsOnScreen';
import { HandDeckCards } from '../hand/HandDeckCards';
import { handWithout, readHand } from '../hand/localHand';
import { showMeldBars } from '../hand/meldBars';
import { makeMove } from './makeMove';

export const askToFinish = (tableId: number, isAsked: boolean) =>
  setUIGamePlayProperty(tableId, 'isShowModalVisible', isAsked);

/** The card of this table that waits on the finish slot. There is one record for all tables. */
function readWaiting(tableId: number) {
  const waiting = HandDeckCards.getInstance().getDragToFinishProperties();
  const isHere = Object.hasOwn(readHand(tableId).myCardsProperties, waiting.id);
  return { ...waiting, isDragToFinish: waiting.isDragToFinish && isHere };
}

/** Ends the question. A card that waits on the finish slot goes back into the hand. */
export function closeFinish(tableId: number) {
  const { isDragToFinish, shownCard: card, id } = readWaiting(tableId);
  if (isDragToFinish) {
    uiBus.emit(EM_UI_EVENTS.finishAnimations.startFinishNoAnimation, { card, id });
    // Where another table's hand is on screen, nobody has taken it back.
    HandDeckCards.getInstance().resetDragToFinishProperties();
  }
  putBackFrom('finish', tableId);
  askToFinish(tableId, false);
}

export function finish(tableId: number) {
  const selection = HandDeckCards.getInstance();
  const [card, key] = getShownCardAndIdForFinishRequest(
    readWaiting(tableId),
    selection.getSelectedcards(tableId)[0],
  );
  if (card === null) return closeFinish(tableId);
  const cards = getCardsFromCardsObj(handWithout(key, readHand(tableId).myCardsObj));
  makeMove({ requestType: 'requestShowCards', tableId, cards, card }, (failure) => {
    if (failure === null) {
      if (readWaiting(tableId).isDragToFinish) selection.resetDragToFinishProperties();
      showMeldBars(tableId, false);
      giveAway(tableId, key, cards);
    } else {
      showFailure(tableId, failure);
    }
    closeFinish(tableId);
  });
  // It waits there as one that was dragged: the turn may end before the answer comes.
  selection.setDragToFinishProperties({ isDragToFinish: true, shownCard: card, id: key });
  sendToDeck(tableId, key, 'finish');
}
