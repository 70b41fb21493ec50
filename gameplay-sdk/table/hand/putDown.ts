import { NUMBER_OF_CARD_IN_DISCARD_STATE, TABLE_DECK_TYPE } from '../../engine/protocol/enums';
import type { CardProperties, MyCardsObj, UiHand } from '../../store/records/hand';
import { TableDeck } from '../decks/TableDeck';
import { discard } from '../moves/discard';
import { askToFinish } from '../moves/finish';
import type { CardShiftState } from './CardShiftState';
import { getMyCardsObjWithSingleCardsAtEnd } from './cards';
import { putBack, sendToDeck } from './cardsOnScreen';
import { HandDeckCards } from './HandDeckCards';
import {
  getIsGroupOfOneCardConditionSatisfiedAndNewCardsObj,
  getNewMyCardObjOnDragEnd,
  isPanCardInTableDeckRange,
} from './handDrag';
import { keepHand, readHand } from './localHand';
import { type Place, placeOf } from './place';

/** A card that was carried goes onto the deck under it, or else to a new place in the hand. */
export function putDown(tableId: number, id: string, place: Place, shifts: CardShiftState) {
  const hand = readHand(tableId);
  const card = hand.myCardsProperties[id];
  if (!card) return;
  const deck = deckUnder(place, hand);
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
      putBack(tableId, id, rearranged(card, place, hand, shifts));
  }
}

/** Nothing while the player has no card too many. */
function deckUnder(place: Place, { myCardsObj }: UiHand) {
  if (myCardsObj.flat().length !== NUMBER_OF_CARD_IN_DISCARD_STATE) return undefined;
  const decks = TableDeck.getInstance().getTableDeckCoordinates();
  return ([TABLE_DECK_TYPE.open, TABLE_DECK_TYPE.finish] as const).find(
    // A deck that hasn't been measured lies nowhere.
    (deck) => decks[deck].width > 0 && isPanCardInTableDeckRange(place, decks[deck]),
  );
}

/** The hand with the card where it was put down: beside others, or apart from them. */
function rearranged(
  card: CardProperties,
  place: Place,
  { myCardsObj, myCardsProperties }: UiHand,
  shifts: CardShiftState,
): MyCardsObj {
  const slot = placeOf(card);
  const gesture = { dx: place.x - slot.x, dy: place.y - slot.y };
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

/** The card waits on the finish slot while the player is asked. */
function offerToFinish(tableId: number, { id, value }: CardProperties) {
  HandDeckCards.getInstance().setDragToFinishProperties({
    isDragToFinish: true,
    shownCard: value,
    id,
  });
  sendToDeck(tableId, id, 'finish');
  askToFinish(tableId, true);
}
