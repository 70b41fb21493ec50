import type { Callback } from '../../engine/connection/failures';
import type { CardGroups, RequestReply } from '../../engine/connection/messages';
import { EM_EVENTS, engineBus } from '../../engine/eventBus';
import { makeMove } from './makeMove';

/** Tells the server how the player has arranged the hand. */
export const sdkSendNewCardGrouping = (
  tableId: number,
  cards: CardGroups,
  callback?: Callback<{ myCards: CardGroups }>,
) =>
  engineBus.emit(EM_EVENTS.processHandDeckRequest, {
    requestType: 'requestSendNewCardGrouping',
    tableId,
    cards,
    callback,
  });

/** Asks for every card that was discarded in this deal. The answer arrives in the store. */
export const sdkGetDiscardedCards = (tableId: number) =>
  engineBus.emit(EM_EVENTS.processUIRequest, { requestType: 'requestGetDiscardedCards', tableId });

/** `myCards` is the hand without the card that goes. */
export const sdkDiscardCard = (
  tableId: number,
  myCards: CardGroups,
  discardedCard: string,
  callback: Callback<RequestReply<'discardCard'>>,
): boolean =>
  makeMove({ requestType: 'requestDiscardCard', tableId, myCards, discardedCard }, callback);
