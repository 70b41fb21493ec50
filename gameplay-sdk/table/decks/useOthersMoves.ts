import { useEffect } from 'react';
import { EM_EVENTS, engineBus, type TableEvent } from '../../engine/eventBus';
import type { TableReply } from '../../engine/records/tableReplies';
import { UserInfo } from '../../foundation/UserInfo';
import { getPlayerViewCoordinates, getUiMycardsEntities } from '../../store/selectors/tables';
import { EM_UI_EVENTS, uiBus } from '../events';
import { placeOf, toSpot } from '../hand/place';
import { dropFlight, flyCard } from './flights';
import { deckSpot, type Spot, seatSpot } from './spots';
import { TableDeck } from './TableDeck';

/** Nothing for a seat that has not been measured yet: a card from nowhere would only confuse. */
function findSeat(tableId: number, userId: number): Spot | undefined {
  const seat = getPlayerViewCoordinates(tableId)[userId];
  return seat?.width ? seatSpot(seat) : undefined;
}

/** Where the card lies that the server takes from the player whose time is up. */
function findInHand(tableId: number, card: string): Spot | undefined {
  const { myCardsProperties = {} } = getUiMycardsEntities(tableId);
  const held = Object.values(myCardsProperties).findLast(({ value }) => value === card);
  return held && toSpot(placeOf(held));
}

function flyMove(tableId: number, reply: TableReply) {
  const { open, close, finish } = TableDeck.getInstance().getTableDeckCoordinates();
  const myUserId = UserInfo.getInstance().userId;
  switch (reply.type) {
    case 'pickb_response': {
      const to = findSeat(tableId, reply.userId);
      if (!to || reply.userId === myUserId) return;
      if (reply.card) flyCard({ card: reply.card, from: deckSpot(open), to });
      else flyCard({ card: 'backface', from: deckSpot(close), to });
      return;
    }
    case 'discardb_response': {
      const { card, userId } = reply;
      const from = userId === myUserId ? findInHand(tableId, card) : findSeat(tableId, userId);
      if (from) flyCard({ card, from, to: deckSpot(open), landsOn: 'open' });
      return;
    }
    case 'finishb_response': {
      const from = findSeat(tableId, reply.userId);
      if (from) flyCard({ card: 'backface', from, to: deckSpot(finish), landsOn: 'finish' });
    }
  }
}

/**
 * Shows what the others do while they do it. Only news of the game server make a card fly: a table
 * that was read again, after a broken line or on a switch, shows how things stand.
 */
export function useOthersMoves(tableId: number) {
  useEffect(() => {
    const follow = ({ tableId: from, data }: TableEvent) => {
      if (from === tableId) flyMove(tableId, data);
    };
    const stopFollowing = engineBus.on(EM_EVENTS.processUIResponse, follow);
    return () => {
      stopFollowing();
      dropFlight();
    };
  }, [tableId]);
  useEffect(() => uiBus.on(EM_UI_EVENTS.networkReconnection, dropFlight), []);
}
