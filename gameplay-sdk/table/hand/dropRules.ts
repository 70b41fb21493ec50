import {
  NUMBER_OF_CARD_IN_DISCARD_STATE,
  TABLE_DECK_TYPE,
  type TableDeckType,
} from '../../engine/protocol/enums';
import { RELATIVE_CARD_POSITION } from '../../foundation/constants/layout';
import type { CardProperties, MyCardsObj, MyCardsProperties } from '../../store/records/hand';
import type { PanGesture } from '../events';
import type { CardShiftState } from './cardShiftState';
import { getMyCardsObjWithSingleCardsAtEnd } from './cards';
import {
  type DeckArea,
  getIsGroupOfOneCardConditionSatisfiedAndNewCardsObj,
  getNewMyCardObjOnDragEnd,
  isPanCardInTableDeckRange,
  isPanInCardBoundaries,
} from './handDrag';

interface Hand {
  myCardsObj: MyCardsObj;
  myCardsProperties: MyCardsProperties;
}

/** The deck on which a card was dropped, if the player may part with a card now. */
export function deckUnder(
  card: CardProperties,
  { dx, dy }: PanGesture,
  { myCardsObj }: Hand,
  decks: Readonly<Record<TableDeckType, DeckArea>>,
): 'open' | 'finish' | undefined {
  if (myCardsObj.flat().length !== NUMBER_OF_CARD_IN_DISCARD_STATE) return undefined;
  const gesture = { x0: 0, y0: 0, moveX: dx, moveY: dy };
  return ([TABLE_DECK_TYPE.open, TABLE_DECK_TYPE.finish] as const).find(
    // A deck that hasn't been measured lies nowhere.
    (deck) => decks[deck].width > 0 && isPanCardInTableDeckRange(gesture, decks, card, deck),
  );
}

/** The hand after a card was dropped in it. */
export function handAfterDrop(
  card: CardProperties,
  gesture: PanGesture,
  { myCardsObj, myCardsProperties }: Hand,
  shifts: CardShiftState,
): MyCardsObj {
  const [standsAlone, regrouped] = getIsGroupOfOneCardConditionSatisfiedAndNewCardsObj(
    myCardsProperties,
    gesture,
    myCardsObj,
    card.id,
    shifts,
  );
  if (standsAlone) return regrouped;
  return getMyCardsObjWithSingleCardsAtEnd(
    getNewMyCardObjOnDragEnd(card, gesture, myCardsObj, myCardsProperties, shifts),
  );
}

/**
 * Where a dragged card whose left edge is at `left` belongs in the hand's stacking order: over the
 * card on its left, under the one on its right.
 */
export function orderWhileDragged(
  left: number,
  { myCardsObj, myCardsProperties }: Hand,
  shifts: CardShiftState,
): number | undefined {
  let order: number | undefined;
  for (const { key } of myCardsObj.flat()) {
    const card = myCardsProperties[key];
    if (!card) continue;
    const [side, isHit] = isPanInCardBoundaries(left, card, shifts.getShift(key));
    if (isHit) order = side === RELATIVE_CARD_POSITION.left ? card.zIndex - 1 : card.zIndex + 1;
  }
  return order;
}
