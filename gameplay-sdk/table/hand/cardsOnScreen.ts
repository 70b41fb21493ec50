import type { Place } from './place';

/** A card of the hand as it is drawn. */
export interface CardOnScreen {
  /** Carried by a finger, or on its way to a deck: it doesn't lie in its slot. */
  isCarried: boolean;
  glideTo(place: Place, duration?: number): void;
  whereNow(): Place;
}

const cards = new Map<string, CardOnScreen>();

/** By the card's key; nothing while another table's hand is on screen. */
export const findOnScreen = (key: string): CardOnScreen | undefined => cards.get(key);

/** Keeps the card to be found until it goes. */
export function keepOnScreen(key: string, card: CardOnScreen) {
  cards.set(key, card);
  return () => void cards.delete(key);
}
