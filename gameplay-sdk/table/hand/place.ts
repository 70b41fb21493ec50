import {
  GAME_SCREEN_DIMENSIONS,
  HAND_DECK_CARD_OFFSET,
  HAND_DECK_CARD_SHIFT_PERCENTAGE,
  HAND_DECK_CARD_SIZE,
  TABLE_DECK_CARD_SIZE,
  TABLE_DECK_HAND_DECK_CARD_RATIO,
} from '../../foundation/constants/layout';
import type { CardProperties } from '../../store/records/hand';
import type { Spot } from '../decks/spots';
import type { DeckArea } from './handDrag';
import { getHandDeckWidth, topOfHand } from './handLayout';

/** Where a card of the hand is, from the screen's left edge and the top of the hand. */
export interface Place {
  x: number;
  y: number;
  /** Cards shrink towards their middle. */
  scale: number;
}

const { width, height } = HAND_DECK_CARD_SIZE;

/** A selected card stands out of the hand. */
export const placeOf = ({ coordinates, selected }: CardProperties): Place => ({
  x: coordinates.x,
  y: selected ? -HAND_DECK_CARD_OFFSET : 0,
  scale: 1,
});

/** Where the next card of the hand will lie, once the hand is centred again. */
export function placeOfNextCard(groups: readonly (readonly unknown[])[]): Place {
  const rightEdge = (GAME_SCREEN_DIMENSIONS.width + getHandDeckWidth(groups)) / 2;
  const growth = ((1 - HAND_DECK_CARD_SHIFT_PERCENTAGE) / 2) * width;
  return { x: rightEdge + growth - width, y: 0, scale: 1 };
}

/** On a deck, as large as the cards there. */
export const placeOnDeck = ({ pageX, pageY }: DeckArea): Place => ({
  x: pageX - (width - TABLE_DECK_CARD_SIZE.width) / 2,
  y: pageY - topOfHand - (height - TABLE_DECK_CARD_SIZE.height) / 2,
  scale: 1 / TABLE_DECK_HAND_DECK_CARD_RATIO,
});

/** The same place, as the cards that fly over the table measure it. */
export const toSpot = ({ x, y, scale }: Place): Spot => ({
  x: x + ((1 - scale) * width) / 2,
  y: topOfHand + y + ((1 - scale) * height) / 2,
  scale: scale * TABLE_DECK_HAND_DECK_CARD_RATIO,
});
