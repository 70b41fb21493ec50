import type { CardProperties } from '../../store/records/hand';
import { updateMyCardProperties } from '../../store/uiGamePlayActions';
import { TableDeck } from '../decks/TableDeck';
import { discard } from '../moves/discard';
import { askToFinish } from '../moves/finish';
import type { CardShiftState } from './cardShiftState';
import { putBack, sendToDeck } from './cardsOnScreen';
import { deckUnder, handAfterDrop } from './dropRules';
import { HandDeckCards } from './HandDeckCards';
import { keepHand, readHand } from './localHand';
import { type Place, placeOf } from './place';

/** A tap raises a card or lowers it again. */
export function toggleCard(tableId: number, id: string) {
  const card = readHand(tableId).myCardsProperties[id];
  if (!card) return;
  const selection = HandDeckCards.getInstance();
  const others = selection.getSelectedcards(tableId).filter((other) => other.id !== id);
  updateMyCardProperties(tableId, id, { selected: !card.selected });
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

/** The card waits on the finish slot while the player is asked. */
function offerToFinish(tableId: number, { id, value }: CardProperties) {
  HandDeckCards.getInstance().setDragToFinishProperties({
    isDragToFinish: true,
    shownCard: value,
    id,
  });
  sendToDeck(id, TableDeck.getInstance().getTableDeckCoordinates().finish);
  askToFinish(tableId, true);
}
