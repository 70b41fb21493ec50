import { UI_GAME_PLAY } from '../../foundation/constants/actionTypes';
import { TOAST_DURATIONS } from '../../foundation/constants/uiTimes';
import type { CardProperties } from '../../store/records/hand';
import { getCurrentTableId } from '../../store/selectors/tables';
import { dispatchToStore } from '../../store/storeHolder';
import { showFailure } from '../centre/showWarning';
import { TableDeck } from '../decks/TableDeck';
import { EM_UI_EVENTS, uiBus } from '../events';
import { sdkDiscardCard } from '../moves/deckRequests';
import { askToFinish } from '../moves/finish';
import { untilAnswered } from '../moves/makeMove';
import { playTableSound } from '../sounds/AudioHelper';
import type { CardShiftState } from './cardShiftState';
import { getCardsFromCardsObj } from './cards';
import { findOnScreen, putBack, sendToDeck } from './cardsOnScreen';
import { deckUnder, handAfterDrop } from './dropRules';
import { HandDeckCards } from './HandDeckCards';
import { handWithout, keepHand, partWith, readHand } from './localHand';
import { showMeldBars } from './meldBars';
import { type Place, placeOf, toSpot } from './place';

/** A tap raises a card or lowers it again. */
export function toggleCard(tableId: number, id: string) {
  const card = readHand(tableId).myCardsProperties[id];
  if (!card) return;
  const selection = HandDeckCards.getInstance();
  const others = selection.getSelectedcards(tableId).filter((other) => other.id !== id);
  dispatchToStore(UI_GAME_PLAY.updateMyCardProperties, {
    tableId,
    cardId: id,
    cardProperties: { selected: !card.selected },
  });
  selection.setSelectedCards(tableId, card.selected ? others : [...others, card]);
}

/** The card goes onto the deck on which it was dropped, or else to a new place in the hand. */
export function dropCard(tableId: number, id: string, place: Place, shifts: CardShiftState) {
  const hand = readHand(tableId);
  const card = hand.myCardsProperties[id];
  if (!card) return;
  const slot = placeOf(card);
  const gesture = { dx: place.x - slot.x, dy: place.y - slot.y };
  const deck = deckUnder(card, gesture, hand, TableDeck.getInstance().getTableDeckCoordinates());
  // The others close the gap that they have left for it on its way.
  if (deck) keepHand(tableId, hand.myCardsObj);
  switch (deck) {
    case 'open':
      // Another card may be on its way there.
      if (!discard(tableId, card)) putBack(tableId, id);
      return;
    case 'finish':
      return offerToFinish(tableId, card);
    default:
      putBack(tableId, id, handAfterDrop(card, gesture, hand, shifts));
  }
}

/**
 * The card goes to the open deck at once, and comes back if the server doesn't take it. Tells whether
 * it went.
 */
function discard(tableId: number, { id, value }: CardProperties): boolean {
  const card = findOnScreen(id);
  const rest = getCardsFromCardsObj(handWithout(id, readHand(tableId).myCardsObj));
  const callback = untilAnswered<unknown>(tableId, 'discard', (failure) => {
    if (failure !== null) {
      putBack(tableId, id);
      return showFailure(tableId, failure, TOAST_DURATIONS.MEDIUM);
    }
    if (card && tableId === getCurrentTableId()) {
      uiBus.emit(EM_UI_EVENTS.discardCard, { discardedCard: value, from: toSpot(card.whereNow()) });
    }
    showMeldBars(tableId, false);
    partWith(tableId, id, rest);
  });
  if (!callback) return false;
  sendToDeck(id, TableDeck.getInstance().getTableDeckCoordinates().open);
  sdkDiscardCard(tableId, rest, value, callback);
  return true;
}

export function discardSelected(tableId: number) {
  const [card] = HandDeckCards.getInstance().getSelectedcards(tableId);
  if (card && discard(tableId, card)) playTableSound(tableId, 'CardPick');
}

/** The card waits on the finish slot while the player is asked. */
function offerToFinish(tableId: number, { id, value }: CardProperties) {
  HandDeckCards.getInstance().setDragToFinishProperties({
    isDragToFinish: true,
    shownCard: value,
    id,
  });
  askToFinish(tableId, true);
}
