import {
  PICK_DISCARD_B_CARD_SCALE,
  PLAYER_COMPONENT_SIZE,
  TABLE_DECK_CARD_SIZE,
} from '../../foundation/constants/layout';
import type { ViewCoordinates } from '../../store/records/table';

/** Where a card lies on the screen: its left upper corner, and how much larger it is than on a deck. */
export interface Spot {
  x: number;
  y: number;
  scale: number;
}

const { width, height } = TABLE_DECK_CARD_SIZE;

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

/** Puts a card of deck size, drawn in the screen's corner, on its spot. Cards grow from their middle. */
export const placeAt = ({ x, y, scale }: Spot) => [
  { translateX: x + ((scale - 1) * width) / 2 },
  { translateY: y + ((scale - 1) * height) / 2 },
  { scale },
];
