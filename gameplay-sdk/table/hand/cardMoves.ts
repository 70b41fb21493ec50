import { UI_GAME_PLAY } from '../../foundation/constants/actionTypes';
import { PICK_DISCARD_FINISH_BASE_ANIMATION_TIME } from '../../foundation/constants/tableTimes';
import { TOAST_DURATIONS } from '../../foundation/constants/uiTimes';
import { getCurrentTableId } from '../../store/selectors/tables';
import { dispatchToStore } from '../../store/storeHolder';
import { askToFinish } from '../actions/finish';
import { untilAnswered } from '../actions/movesUnderWay';
import { showFailure } from '../centre/showWarning';
import { sdkDiscardCard } from '../decks/deckRequests';
import { flyCard } from '../decks/flights';
import { deckSpot } from '../decks/spots';
import { TableDeck } from '../decks/TableDeck';
import { EM_UI_EVENTS, uiBus } from '../events';
import type { CardShiftState } from '../logic/cardShiftState';
import { getCardsFromCardsObj } from '../logic/cards';
import type { CardProperties } from '../logic/handLayout';
import { deckUnder, handAfterDrop } from './dropRules';
import { HandDeckCards } from './HandDeckCards';
import { arrangeHand, handWithout, partWith, readHand } from './localHand';
import { showMeldBars } from './meldBars';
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

/**
 * Asks to part with a card. `fly` runs as the card leaves the hand on screen, `stay` when it must not
 * leave.
 */
function discard(
  tableId: number,
  { id, value }: Pick<CardProperties, 'id' | 'value'>,
  fly: () => void,
  stay?: () => void,
) {
  const rest = getCardsFromCardsObj(handWithout(id, readHand(tableId).myCardsObj));
  const callback = untilAnswered<unknown>(tableId, 'discard', (failure) => {
    if (failure !== null) {
      stay?.();
      return showFailure(tableId, failure, TOAST_DURATIONS.MEDIUM);
    }
    if (tableId === getCurrentTableId()) fly();
    showMeldBars(tableId, false);
    partWith(tableId, id, rest);
  });
  if (callback) sdkDiscardCard(tableId, rest, value, callback);
  else stay?.();
}

/** The card glides on to the open deck while the server is asked. */
function discardCarried(tableId: number, card: CardProperties, carried: CarriedCard) {
  const { open } = TableDeck.getInstance().getTableDeckCoordinates();
  carried.glideTo(placeOnDeck(open), PICK_DISCARD_FINISH_BASE_ANIMATION_TIME);
  const fly = () =>
    flyCard({
      ...{ card: card.value, from: toSpot(carried.whereNow()), to: deckSpot(open) },
      landsOn: 'open',
    });
  discard(tableId, card, fly, () => takeBack(tableId, carried.putDown));
}

export function discardSelected(tableId: number) {
  const [card] = HandDeckCards.getInstance().getSelectedcards(tableId);
  if (!card) return;
  discard(tableId, card, () => uiBus.emit(EM_UI_EVENTS.discardCard, { discardedCard: card.value }));
}

/** The card waits on the finish slot while the player is asked. */
function offerToFinish(tableId: number, { id, value }: CardProperties) {
  HandDeckCards.getInstance().setDragToFinishProperties({
    isDragToFinish: true,
    shownCard: value,
    id,
  });
  askToFinish(tableId, true);
}
