import type { Card } from '@rummy';

/** A card of the hand on screen. Two cards may share a code, but never a key. */
export interface CardEntity {
  key: string;
  value: Card;
}

/** The hand as the server knows it: groups of card codes, left to right. */
export type MyCards = Card[][];
/** The same groups on screen. */
export type MyCardsObj = CardEntity[][];

/** Where a card of the hand lies and how it looks there. */
export interface CardProperties {
  /** The card's key. */
  id: string;
  value: Card;
  selected: boolean;
  highlight: boolean;
  /** The left edge on the screen; y counts from the top of the hand. */
  coordinates: { x: number; y: number };
  /** Even numbers from left to right. A dragged card takes the odd ones in between. */
  zIndex: number;
  isVeryFirstCard: boolean;
  isFirstCard: boolean;
  isLastCard: boolean;
  isVeryLastCard: boolean;
}
export type MyCardsProperties = Record<string, CardProperties>;

/** The hand as the player has arranged it. */
export interface UiHand {
  myCards: MyCards;
  selectedCards: CardProperties[];
  myCardsObj: MyCardsObj;
  myCardsProperties: MyCardsProperties;
  pickedCardId: string;
}
