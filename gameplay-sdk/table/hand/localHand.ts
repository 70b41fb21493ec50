import type { Card } from '@rummy';
import { EM_EVENTS, engineBus } from '../../engine/eventBus';
import { NUMBER_OF_CARD_IN_DISCARD_STATE } from '../../engine/protocol/enums';
import type { CardEntity, MyCards, MyCardsObj, UiHand } from '../../store/records/hand';
import { GamePlayReduxStore } from '../../store/storeHolder';
import { setMyCardsEntities, updateMyCardProperties } from '../../store/uiGamePlayActions';
import {
  getCardsFromCardsObj,
  getMyCardsObjWithSingleCardsAtEnd,
  hasCardGroupingDiverged,
  newCardEntity,
  removeCardIdFromCards,
} from './cards';
import { HandDeckCards } from './HandDeckCards';
import { getUpdatedMyCardsPropertiesCoordinates } from './handLayout';

const noHand: UiHand = {
  myCards: [],
  selectedCards: [],
  myCardsObj: [],
  myCardsProperties: {},
  pickedCardId: '',
};

/** The hand as the player sees it at this moment. */
export const readHand = (tableId: number): UiHand =>
  GamePlayReduxStore.getInstance().getState().uiHandDeckReducer.tables[tableId] ?? noHand;

/**
 * Lays the hand out anew. Cards that the player has selected stay so: they may have been tapped while
 * the news that change the hand were on their way.
 */
export function keepHand(tableId: number, myCardsObj: MyCardsObj): MyCards {
  const selection = HandDeckCards.getInstance();
  const myCards = getCardsFromCardsObj(myCardsObj);
  const myCardsProperties = getUpdatedMyCardsPropertiesCoordinates(myCardsObj);
  const selected = selection
    .getSelectedcards(tableId)
    .flatMap(({ id }) => myCardsProperties[id] ?? []);
  for (const card of selected) card.selected = true;
  setMyCardsEntities(tableId, { myCards, myCardsObj, myCardsProperties });
  selection.setSelectedCards(tableId, selected);
  return myCards;
}

/** Tells the server how the player has arranged the hand. */
export const sdkSendNewCardGrouping = (tableId: number, cards: MyCards) =>
  engineBus.emit(EM_EVENTS.processHandDeckRequest, {
    requestType: 'requestSendNewCardGrouping',
    tableId,
    cards,
  });

/** The player has arranged the hand: it changes at once, and the server is told. */
export const arrangeHand = (tableId: number, myCardsObj: MyCardsObj) =>
  sdkSendNewCardGrouping(tableId, keepHand(tableId, myCardsObj));

export const handWithout = (key: string, cardsObj: MyCardsObj): MyCardsObj =>
  getMyCardsObjWithSingleCardsAtEnd(removeCardIdFromCards(key, cardsObj));

/**
 * A card has gone. The player may have arranged the others since `told`, the hand that went to the
 * server with the move.
 */
export function partWith(tableId: number, key: string, told: MyCards) {
  const cards = keepHand(tableId, handWithout(key, readHand(tableId).myCardsObj));
  if (hasCardGroupingDiverged(cards, told)) sdkSendNewCardGrouping(tableId, cards);
}

/** Cards that were in the hand before stay the same cards, so that they glide to their new places. */
function recognise(cards: MyCards, known: readonly CardEntity[]): MyCardsObj {
  const left = [...known];
  return cards.map((group) =>
    group.map((value) => {
      const at = left.findIndex((card) => card.value === value);
      return (at >= 0 && left.splice(at, 1)[0]) || newCardEntity(value);
    }),
  );
}

export function takeServersHand(tableId: number, cards: MyCards) {
  HandDeckCards.getInstance().setSelectedCards(tableId, []);
  keepHand(tableId, recognise(cards, readHand(tableId).myCardsObj.flat()));
}

/** Where the server's hand and the player's differ, the server's counts. */
export function followServer(tableId: number, cards: MyCards) {
  if (hasCardGroupingDiverged(readHand(tableId).myCards, cards)) takeServersHand(tableId, cards);
}

/** A tap raises a card or lowers it again. */
export function toggleCard(tableId: number, id: string) {
  const card = readHand(tableId).myCardsProperties[id];
  if (!card) return;
  const selection = HandDeckCards.getInstance();
  const others = selection.getSelectedcards(tableId).filter((other) => other.id !== id);
  updateMyCardProperties(tableId, id, { selected: !card.selected });
  selection.setSelectedCards(tableId, card.selected ? others : [...others, card]);
}

/** No card is selected any more. */
export function lowerCards(tableId: number) {
  HandDeckCards.getInstance().setSelectedCards(tableId, []);
  keepHand(tableId, readHand(tableId).myCardsObj);
}

/** Repeats to the server how the hand is arranged. */
export function sendHand(tableId: number) {
  const { myCards } = readHand(tableId);
  if (myCards.flat().length > 0) sdkSendNewCardGrouping(tableId, myCards);
}

/** The server has discarded for the player: the picked card, unless the player parted with that. */
export function loseDiscarded(tableId: number, discardedCard: Card) {
  const { myCardsObj, pickedCardId } = readHand(tableId);
  const hand = myCardsObj.flat();
  if (hand.length !== NUMBER_OF_CARD_IN_DISCARD_STATE) return;
  const lost =
    hand.find(({ key, value }) => key === pickedCardId && value === discardedCard) ??
    hand.findLast(({ value }) => value === discardedCard);
  if (!lost) return;
  HandDeckCards.getInstance().setSelectedCards(tableId, []);
  arrangeHand(tableId, handWithout(lost.key, myCardsObj));
}
