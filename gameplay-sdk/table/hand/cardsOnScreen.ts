import { PICK_DISCARD_FINISH_BASE_ANIMATION_TIME } from '../../foundation/constants/tableTimes';
import type { MyCards } from '../../store/records/hand';
import { TableDeck } from '../decks/TableDeck';
import { arrangeHand, partWith, readHand } from './localHand';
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

type Deck = 'open' | 'finish';

/** The card of each table that lies on a deck while the server has yet to take it. */
const sent = new Map<number, { key: string; deck: Deck }>();

const placeOn = (deck: Deck): Place =>
  placeOnDeck(TableDeck.getInstance().getTableDeckCoordinates()[deck]);

/** Where such a card lies, also for a player who has looked at another table meanwhile. */
export function placeSentTo(tableId: number, key: string): Place | undefined {
  const card = sent.get(tableId);
  return card?.key === key ? placeOn(card.deck) : undefined;
}

/** The card goes to a deck at once, whatever the server will say. */
export function sendToDeck(tableId: number, key: string, deck: Deck) {
  sent.set(tableId, { key, deck });
  const card = cards.get(key);
  if (!card) return;
  card.isCarried = true;
  card.glideTo(placeOn(deck), PICK_DISCARD_FINISH_BASE_ANIMATION_TIME);
}

/** The card lies in the hand again: where it was, unless the hand has been arranged anew. */
export function putBack(tableId: number, key: string, hand = readHand(tableId).myCardsObj) {
  if (sent.get(tableId)?.key === key) sent.delete(tableId);
  const card = cards.get(key);
  if (card) card.isCarried = false;
  arrangeHand(tableId, hand);
}

/** The same for a card that waits on this deck. */
export function putBackFrom(deck: Deck, tableId: number) {
  const card = sent.get(tableId);
  if (card?.deck === deck) putBack(tableId, card.key);
}

/** The server has taken the card. `told` is the hand that it knows. */
export function giveAway(tableId: number, key: string, told: MyCards) {
  sent.delete(tableId);
  partWith(tableId, key, told);
}
