/*
 * Moves a card from the hand to the open deck before the server has answered, then makes that
 * final or takes it back. `discardSelected` picks the card and plays the sound if `discard` says
 * that it went. `discard` works out the rest of the hand, sends the move through `makeMove`, and
 * its callback settles the hand later.
 */
import type { Card } from '@rummy';
import type { Callback } from '../../engine/connection/failures';
import type { RequestReply } from '../../engine/connection/messages';
import { TOAST_DURATIONS } from '../../foundation/constants/uiTimes';
import type { CardProperties, MyCards } from '../../store/records/hand';
import { getCurrentTableId } from '../../store/selectors/tables';
import { showFailure } from '../centre/alerts';
import { EM_UI_EVENTS, uiBus } from '../events';
import { getCardsFromCardsObj } from '../hand/cards';
import { findOnScreen, giveAway, putBack, sendToDeck } from '../hand/cardsOnScreen';
import { HandDeckCards } from '../hand/HandDeckCards';
import { handWithout, readHand, toggleCard } from '../hand/localHand';
import { showMeldBars } from '../hand/meldBars';
import { toSpot } from '../hand/place';
import { playTableSound } from '../sounds/AudioHelper';
import { makeMove } from './makeMove';

/** `myCards` is the hand without the card that goes. */
const sdkDiscardCard = (
  tableId: number,
  myCards: MyCards,
  discardedCard: Card,
  callback: Callback<RequestReply<'discardCard'>>,
): boolean =>
  makeMove({ requestType: 'requestDiscardCard', tableId, myCards, discardedCard }, callback);

/**
 * The card goes to the open deck at once, and comes back if the server doesn't take it. Tells whether
 * it went.
 */
export function discard(tableId: number, { id, value }: CardProperties): boolean {
  const card = findOnScreen(id);
  const { myCardsObj, myCardsProperties } = readHand(tableId);
  const rest = getCardsFromCardsObj(handWithout(id, myCardsObj));
  // Remembered before the move, because the selection is lifted once the card has left, and a
  // refusal has to bring it back.
  const isSelected = myCardsProperties[id]?.selected;
  const hasLeft = sdkDiscardCard(tableId, rest, value, (failure) => {
    if (failure !== null) {
      putBack(tableId, id);
      if (isSelected) toggleCard(tableId, id);
      return showFailure(tableId, failure, TOAST_DURATIONS.MEDIUM);
    }
    // The event goes out only for the table on screen, with the card's place at the time of the
    // answer. The hand is settled below in either case.
    if (card && tableId === getCurrentTableId()) {
      uiBus.emit(EM_UI_EVENTS.discardCard, { discardedCard: value, from: toSpot(card.whereNow()) });
    }
    showMeldBars(tableId, false);
    giveAway(tableId, id, rest);
  });
  // Another move of the same turn still waits for its answer: nothing was sent, the callback won't
  // run, and the card hasn't been touched.
  if (!hasLeft) return false;
  sendToDeck(tableId, id, 'open');
  // Meanwhile the player may select and group the others.
  if (isSelected) toggleCard(tableId, id);
  return true;
}

export function discardSelected(tableId: number) {
  // Only the first selected card goes; with none selected nothing happens.
  const [card] = HandDeckCards.getInstance().getSelectedcards(tableId);
  if (card && discard(tableId, card)) playTableSound(tableId, 'CardPick');
}
