import {
  CONTROLS_HEIGHT,
  GAME_SCREEN_DIMENSIONS,
  HAND_DECK_CARD_OFFSET,
  HAND_DECK_CARD_SHIFT_PERCENTAGE,
  HAND_DECK_CARD_SIZE,
  PICK_DISCARD_B_CARD_SCALE,
  PLAYER_COMPONENT_SIZE,
  TABLE_DECK_CARD_SIZE,
} from '../../foundation/constants/layout';
import type { ViewCoordinates } from '../../store/records/table';
import { getHandDeckWidth } from '../hand/handLayout';

/** Where a card lies on the screen: its left upper corner, and how much larger it is than on a deck. */
export interface Spot {
  x: number;
  y: number;
  scale: number;
}

const { width, height } = TABLE_DECK_CARD_SIZE;
const handScale = HAND_DECK_CARD_SIZE.width / width;
const topOfHand = GAME_SCREEN_DIMENSIONS.height - CONTROLS_HEIGHT - HAND_DECK_CARD_SIZE.height;

export const deckSpot = ({ pageX, pageY }: ViewCoordinates): Spot => ({
  x: pageX,
  y: pageY,
  scale: 1,
});

/** In the middle of a seat, small. */
export const seatSpot = ({ pageX, pageY }: ViewCoordinates): Spot => ({
  x: pageX + (PLAYER_COMPONENT_SIZE - PICK_DISCARD_B_CARD_SCALE * width) / 2,
  y: pageY + (PLAYER_COMPONENT_SIZE - PICK_DISCARD_B_CARD_SCALE * height) / 2,
  scale: PICK_DISCARD_B_CARD_SCALE,
});

/** A selected card stands out of the hand. */
export const handSpot = (x: number, isSelected = false): Spot => ({
  x,
  y: topOfHand - (isSelected ? HAND_DECK_CARD_OFFSET : 0),
  scale: handScale,
});

/** Where the next card of the hand will lie, once the hand is centred again. */
export function endOfHandSpot(groups: readonly (readonly unknown[])[]): Spot {
  const rightEdge = (GAME_SCREEN_DIMENSIONS.width + getHandDeckWidth(groups)) / 2;
  const growth = ((1 - HAND_DECK_CARD_SHIFT_PERCENTAGE) / 2) * HAND_DECK_CARD_SIZE.width;
  return handSpot(rightEdge + growth - HAND_DECK_CARD_SIZE.width);
}

/** Puts a card of deck size, drawn in the screen's corner, on its spot. Cards grow from their middle. */
export const placeAt = ({ x, y, scale }: Spot) => [
  { translateX: x + ((scale - 1) * width) / 2 },
  { translateY: y + ((scale - 1) * height) / 2 },
  { scale },
];
