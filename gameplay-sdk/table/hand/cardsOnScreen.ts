import { PICK_DISCARD_FINISH_BASE_ANIMATION_TIME } from '../../foundation/constants/tableTimes';
import type { DeckArea } from './handDrag';
import { arrangeHand, readHand } from './localHand';
import { type Place, placeOnDeck } from './place';

/** A card of the hand as it is drawn. */
export interface CardOnScreen {
  /** Carried by a finger, or gone to a deck: it doesn't lie in its slot. */
  isCarried: boolean;
  glideTo(place: Place, duration?: number): void;
  whereNow(): Place;
}

const cards = new Map<string, CardOnScreen>();

/** Keeps the card to be found by its key until it goes. */
export function keepOnScreen(key: string, card: CardOnScreen) {
  cards.set(key, card);
  return () => void cards.delete(key);
}

/** Nothing while another table's hand is on screen. */
export const findOnScreen = (key: string): CardOnScreen | undefined => cards.get(key);

/** The card goes to a deck at once, whatever the server will say. */
export function sendToDeck(key: string, deck: DeckArea) {
  const card = cards.get(key);
  if (!card) return;
  card.isCarried = true;
  card.glideTo(placeOnDeck(deck), PICK_DISCARD_FINISH_BASE_ANIMATION_TIME);
}

/** The card lies in the hand again: where it was, unless the hand has been arranged anew. */
export function putBack(tableId: number, key: string, hand = readHand(tableId).myCardsObj) {
  const card = cards.get(key);
  if (card) card.isCarried = false;
  arrangeHand(tableId, hand);
}
