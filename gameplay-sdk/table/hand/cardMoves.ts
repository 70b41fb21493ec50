import { UI_GAME_PLAY } from '../../foundation/constants/actionTypes';
import { PICK_DISCARD_FINISH_BASE_ANIMATION_TIME } from '../../foundation/constants/tableTimes';
import { TOAST_DURATIONS } from '../../foundation/constants/uiTimes';
import { getCurrentTableId } from '../../store/selectors/tables';
import { dispatchToStore } from '../../store/storeHolder';
import { untilAnswered } from '../actions/movesUnderWay';
import { showFailure } from '../centre/showWarning';
import { sdkDiscardCard } from '../decks/deckRequests';
import { flyCard } from '../decks/flights';
import { deckSpot } from '../decks/spots';
import { TableDeck } from '../decks/TableDeck';
import type { CardShiftState } from '../logic/cardShiftState';
import { getCardsFromCardsObj } from '../logic/cards';
import type { CardProperties } from '../logic/handLayout';
import { deckUnder, handAfterDrop } from './dropRules';
import { HandDeckCards } from './HandDeckCards';
import { arrangeHand, handWithout, partWith, readHand } from './localHand';
import { type Place, placeOf, placeOnDeck, toSpot } from './place';

/** A tap raises a card or lowers it again. */
export function toggleCard(tableId: number, id: string) {
  const card = readHand(tableId).myCardsProperties[id];
  if (!card) return;
  const selection = HandDeckCards.getInstance();
  const others = selection.getSelectedcards(tableId).filter((other) => other.id !== id);
  dispatchToStore(UI_GAME_PLAY.updateMyCardProperties, {
    tableId,
    cardId: id,
    cardProperties: { selected: !card.selected },
  });
  selection.setSelectedCards(tableId, card.selected ? others : [...others, card]);
}

/** A card that stays where a finger let go of it until it is put down. */
export interface CarriedCard {
  id: string;
  place: Place;
  glideTo(place: Place, duration: number): void;
  whereNow(): Place;
  /** From now on the card lies where the hand has its slot. */
  putDown(): void;
}

/** The card goes onto the deck on which it was dropped, or else to a new place in the hand. */
export function dropCard(tableId: number, carried: CarriedCard, shifts: CardShiftState) {
  const hand = readHand(tableId);
  const card = hand.myCardsProperties[carried.id];
  if (!card) return;
  const { x, y } = placeOf(card);
  const gesture = { dx: carried.place.x - x, dy: carried.place.y - y };
  switch (deckUnder(card, gesture, hand, TableDeck.getInstance().getTableDeckCoordinates())) {
    case 'open':
      return discardCarried(tableId, card, carried);
    case 'finish':
      return offerToFinish(tableId, card);
    default:
      carried.putDown();
      arrangeHand(tableId, handAfterDrop(card, gesture, hand, shifts));
  }
}

/** Back into the hand, as if the card had never been touched. */
export function takeBack(tableId: number, putDown: () => void) {
  putDown();
  arrangeHand(tableId, readHand(tableId).myCardsObj);
}

function discardCarried(tableId: number, { id, value }: CardProperties, carried: CarriedCard) {
  const rest = getCardsFromCardsObj(handWithout(id, readHand(tableId).myCardsObj));
  const { open } = TableDeck.getInstance().getTableDeckCoordinates();
  const answered = untilAnswered<unknown>(tableId, 'discard', (failure) => {
    if (failure !== null) {
      takeBack(tableId, carried.putDown);
      showFailure(tableId, failure, TOAST_DURATIONS.MEDIUM);
      return;
    }
    if (tableId === getCurrentTableId()) {
      const from = toSpot(carried.whereNow());
      flyCard({ card: value, from, to: deckSpot(open), landsOn: 'open' });
    }
    partWith(tableId, id, rest);
  });
  if (!answered) return takeBack(tableId, carried.putDown);
  carried.glideTo(placeOnDeck(open), PICK_DISCARD_FINISH_BASE_ANIMATION_TIME);
  sdkDiscardCard(tableId, rest, value, answered);
}

/** The card waits on the finish slot while the action bar asks the player. */
function offerToFinish(tableId: number, { id, value }: CardProperties) {
  HandDeckCards.getInstance().setDragToFinishProperties({
    isDragToFinish: true,
    shownCard: value,
    id,
  });
  dispatchToStore(UI_GAME_PLAY.setUIGamePlayProperty, {
    tableId,
    property: 'isShowModalVisible',
    value: true,
  });
}
