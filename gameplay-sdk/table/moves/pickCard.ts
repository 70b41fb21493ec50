import type { Card } from '@rummy';
import { announce } from '@/platform/announcer';
import {
  NUMBER_OF_CARD_IN_PICK_STATE,
  PICK_CARD_SOURCE,
  type PickCardSource,
} from '../../engine/protocol/enums';
import { PICK_CARD_THROTTLE_INTERVAL } from '../../foundation/constants/limits';
import { getCurrentTimeStamp } from '../../foundation/utils/time';
import { getCurrentTableId, getTableStateData } from '../../store/selectors/tables';
import { setPickedCardId } from '../../store/uiGamePlayActions';
import { cardName } from '../cards/cardName';
import { showFailure } from '../centre/alerts';
import { flyCard } from '../decks/flights';
import { deckSpot } from '../decks/spots';
import { TableDeck } from '../decks/TableDeck';
import { getMyCardsObjWithPickedCardObj } from '../hand/cards';
import { arrangeHand, lowerCards, readHand } from '../hand/localHand';
import { placeOfNextCard, toSpot } from '../hand/place';
import { playTableSound } from '../sounds/AudioHelper';
import { isMyTurn } from '../stages';
import { makeMove } from './makeMove';

/** When the player last got a card, by table. */
const pickedAt = new Map<number, number>();

/**
 * Asks the server for a card; whether the player may have one is for the server to say. A second tap
 * that follows at once, on either deck, still means the same card: false says that it asks for none.
 */
export function pickCard(tableId: number, source: PickCardSource): boolean {
  // The phone may have put its clock back since.
  const sincePick = Math.abs(getCurrentTimeStamp() - (pickedAt.get(tableId) ?? 0));
  if (sincePick < PICK_CARD_THROTTLE_INTERVAL) return false;
  const { myCards } = readHand(tableId);
  const isAsked = makeMove(
    { requestType: 'requestPickCard', tableId, myCards, source },
    (failure, reply) => {
      if (!reply) return showFailure(tableId, failure);
      pickedAt.set(tableId, getCurrentTimeStamp());
      bringToHand(tableId, source, reply.card);
    },
  );
  if (!isAsked) return false;
  // Cards that are tapped from now on stay selected when the new one comes. If none can come, all do.
  if (isCardDue(tableId)) lowerCards(tableId);
  playTableSound(tableId, 'CardPick');
  return true;
}

function isCardDue(tableId: number): boolean {
  const { currentState, running } = getTableStateData(tableId);
  const isOnTurn = currentState === 'running' && running && isMyTurn({ running });
  return !!isOnTurn && readHand(tableId).myCards.flat().length === NUMBER_OF_CARD_IN_PICK_STATE;
}

/** At the table that the player looks at, the card flies. From the closed deck it comes face down. */
function bringToHand(tableId: number, source: PickCardSource, card: Card) {
  if (tableId !== getCurrentTableId()) return takeIntoHand(tableId, card);
  announce(cardName(card));
  const { open, close } = TableDeck.getInstance().getTableDeckCoordinates();
  const isOpen = source === PICK_CARD_SOURCE.open;
  const flight = {
    card: isOpen ? card : 'backface',
    from: deckSpot(isOpen ? open : close),
    to: toSpot(placeOfNextCard(readHand(tableId).myCards)),
  };
  flyCard(flight, () => takeIntoHand(tableId, card));
}

function takeIntoHand(tableId: number, card: Card) {
  const { myCardsObj } = readHand(tableId);
  // A hand that was read from the server meanwhile has the card already.
  if (myCardsObj.flat().length !== NUMBER_OF_CARD_IN_PICK_STATE) return;
  const [hand, { key }] = getMyCardsObjWithPickedCardObj(myCardsObj, card);
  setPickedCardId(tableId, key);
  arrangeHand(tableId, hand);
}
