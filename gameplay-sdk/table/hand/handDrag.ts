import {
  CONTROLS_HEIGHT,
  GAME_SCREEN_DIMENSIONS,
  HAND_DECK_CARD_SIZE,
  HAND_DECK_CARD_VISIBLE_WIDTH,
  HAND_DECK_GAP_WIDTH,
  RELATIVE_CARD_POSITION,
} from '../../foundation/constants/layout';
import type {
  CardEntity,
  CardProperties,
  MyCardsObj,
  MyCardsProperties,
  UiHand,
} from '../../store/records/hand';
import type { CardShiftState } from './CardShiftState';
import { getNewMyCardObjAfterUserTryToFormSingleCardGroup, mostGroups } from './cards';
import { topOfHand } from './handLayout';

type Entities = readonly (readonly CardEntity[])[];
type Point = CardProperties['coordinates'];
type RelativePosition = (typeof RELATIVE_CARD_POSITION)[keyof typeof RELATIVE_CARD_POSITION];

const { left: LEFT, right: RIGHT } = RELATIVE_CARD_POSITION;
const { width: cardWidth, height: cardHeight } = HAND_DECK_CARD_SIZE;
const visibleWidth = HAND_DECK_CARD_VISIBLE_WIDTH;
const widthToStandAlone = 0.3 * cardWidth;
/** The share of a deck at each edge that a card may cover and still lie beside it. */
const deckMargin = 0.3;

function clamp(value: number, min: number, max: number) {
  'worklet';
  return Math.max(min, Math.min(max, value));
}

/** Keeps a dragged card on the screen, though a part of it may leave at the sides. */
export function checkAndResetCardPanBounds({ x, y }: Point): Point {
  // Runs where the finger is followed, on the phone's drawing thread.
  'worklet';
  return {
    x: clamp(x, -cardWidth / 2.5, GAME_SCREEN_DIMENSIONS.width - cardWidth / 1.5),
    y: clamp(y, -topOfHand, CONTROLS_HEIGHT),
  };
}

/**
 * Whether a dragged card whose left edge is at `position` touches this card, and on which side. A
 * drop reaches further than a move.
 */
export function isPanInCardBoundaries(
  position: number,
  card: CardProperties,
  shift: number,
  isDrop = false,
): [side: RelativePosition, isHit: boolean] {
  const edge = card.coordinates.x + shift;
  const reach = isDrop ? 2 * visibleWidth : visibleWidth;
  const isWithin = (width: number) => edge <= position && position < edge + width;

  if (card.isVeryFirstCard && position < edge) return [LEFT, true];
  if (!card.isLastCard && isWithin(reach)) return [RIGHT, true];
  if (card.isLastCard && !card.isVeryLastCard && isWithin(cardWidth)) return [RIGHT, true];
  const isInGapBefore = edge - (HAND_DECK_GAP_WIDTH + visibleWidth) <= position && position < edge;
  if (card.isFirstCard && isInGapBefore) return [LEFT, true];
  if (card.isVeryLastCard && position >= edge) return [RIGHT, true];
  return [LEFT, false];
}

/**
 * Where a dragged card whose left edge is at `left` belongs in the hand's stacking order: over the
 * card on its left, under the one on its right.
 */
export function orderWhileDragged(
  left: number,
  { myCardsObj, myCardsProperties }: UiHand,
  shifts: CardShiftState,
): number | undefined {
  let order: number | undefined;
  for (const { key } of myCardsObj.flat()) {
    const card = myCardsProperties[key];
    if (!card) continue;
    const [side, isHit] = isPanInCardBoundaries(left, card, shifts.getShift(key));
    if (isHit) order = side === LEFT ? card.zIndex - 1 : card.zIndex + 1;
  }
  return order;
}

/** Whether a resting card has to slide because of a card that is dragged past it, and how far. */
export function getCardsShiftValue({
  coordinates: { x },
  shiftValue: shift,
  panData,
}: {
  coordinates: { x: number };
  shiftValue: number;
  panData: { gestureState: { dx: number }; coordinates: { x: number } };
}): [isChanged: boolean, shift: number] {
  const start = panData.coordinates.x;
  const position = start + panData.gestureState.dx;
  const edge = x + shift;
  const isPassedAgain = (x < start && edge <= position) || (x > start && edge >= position);

  if (shift !== 0 && isPassedAgain) return [true, 0];
  if (x > start && edge <= position && shift !== -visibleWidth) return [true, -visibleWidth];
  if (x < start && edge >= position && shift !== visibleWidth) return [true, visibleWidth];
  return [false, 0];
}

/** The hand after a drop. Of all cards that the dropped one touches, the last decides its place. */
export function getNewMyCardObjOnDragEnd(
  dragged: CardProperties,
  { dx }: { dx: number },
  cardsObj: MyCardsObj,
  properties: MyCardsProperties,
  shifts: CardShiftState,
): MyCardsObj {
  // The cards beside its old slot may still lie aside for it.
  if (Math.abs(dx) < visibleWidth / 2) return cardsObj;
  const position = dragged.coordinates.x + dx;
  let neighbour = '';
  let side: RelativePosition = LEFT;
  for (const { key } of cardsObj.flat()) {
    const card = properties[key];
    if (!card || key === dragged.id) continue;
    const [hitSide, isHit] = isPanInCardBoundaries(position, card, shifts.getShift(key), true);
    if (isHit) [neighbour, side] = [key, hitSide];
  }
  if (!neighbour) return cardsObj;

  const dropped = { key: dragged.id, value: dragged.value };
  return cardsObj
    .map((group) =>
      group.flatMap((card) => {
        if (card.key === dragged.id) return [];
        if (card.key !== neighbour) return [card];
        return side === LEFT ? [dropped, card] : [card, dropped];
      }),
    )
    .filter((group) => group.length > 0);
}

export function getLastCardPropertiesExcludingDraggedCard(
  properties: MyCardsProperties,
  cardsObj: Entities,
  draggedKey: string,
): CardProperties | undefined {
  const last = cardsObj.flat().findLast(({ key }) => key !== draggedKey);
  return last && properties[last.key];
}

/** A card dropped well past the right end of the hand stands alone, if there is room for a group. */
export function getIsGroupOfOneCardConditionSatisfiedAndNewCardsObj(
  properties: MyCardsProperties,
  { dx, dy }: { dx: number; dy: number },
  cardsObj: Entities,
  draggedKey: string,
  shifts: CardShiftState,
): [isSatisfied: true, cardsObj: MyCardsObj] | [isSatisfied: false, cardsObj?: undefined] {
  const dragged = properties[draggedKey];
  const last = getLastCardPropertiesExcludingDraggedCard(properties, cardsObj, draggedKey);
  if (!dragged || !last || Math.abs(dy) > CONTROLS_HEIGHT) return [false];

  const endOfHand = last.coordinates.x + shifts.getShift(last.id) + cardWidth;
  if (dragged.coordinates.x + dx - endOfHand < widthToStandAlone) return [false];

  const regrouped = getNewMyCardObjAfterUserTryToFormSingleCardGroup(cardsObj, draggedKey);
  return regrouped.length <= mostGroups ? [true, regrouped] : [false];
}

export interface DeckArea {
  pageX: number;
  pageY: number;
  width: number;
  height: number;
}

/** Whether a card that was carried there reaches into the middle of a deck. */
export function isPanCardInTableDeckRange({ x, y }: Point, deck: DeckArea): boolean {
  const top = topOfHand + y;
  return (
    x <= deck.pageX + deck.width * (1 - deckMargin) &&
    x + cardWidth >= deck.pageX + deck.width * deckMargin &&
    top <= deck.pageY + deck.height * (1 - deckMargin) &&
    top + cardHeight >= deck.pageY + deck.height * deckMargin
  );
}
