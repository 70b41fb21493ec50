/*
 * Gives a function that opens a private table of one list, after asking for the player's name
 * where that is needed. If asksForName takes over, the press ends there, and a later createTable
 * event with the same variant and list resumes it. Both routes meet in create, which leaves the
 * loader, the checks and the answer to goToPrivateTable.
 */
import type { Refusal } from '@gameplay-sdk';
import { useEffect, useEffectEvent } from 'react';
import { CREATE_PRIVATE_TABLE_OPTIONS_OBJECT } from '@/constants/lobby';
import { CUSTOM_JOIN_GAME_ERROR_CODES } from '@/constants/serverCodes';
import { tellCleverTap } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { appEventEmitter } from '@/core/appEventEmitter';
import { LOCATION_OCCASIONS } from '@/location/occasions';
import { getGameplayRoomReducerProperties } from '@/store/selectors';
import { asksForName } from '../../joining/asksForName';
import { explainRefusal } from '../../joining/explainRefusal';
import { refusalByLocation } from '../../joining/refusalByLocation';
import { goToPrivateTable } from '../goToPrivateTable';

const event = ANALYTIC_EVENTS.CleverTap.CreatePrivateTable;

/**
 * The double window speaks against chips and money alike; only tables for money go on to ask about
 * the location.
 */
async function findRefusal(isPractice: boolean): Promise<Refusal | undefined> {
  if (getGameplayRoomReducerProperties().isDoubleWindowVisible) {
    return { code: CUSTOM_JOIN_GAME_ERROR_CODES.connectedFromAnotherDevice };
  }
  return isPractice ? undefined : refusalByLocation(LOCATION_OCCASIONS.createPrivateTable);
}

/** Opens a private table of one list and takes the player there. */
export function useCreateTable(listId: number, isPractice: boolean): (variantId: number) => void {
  const create = (variantId: number) =>
    void goToPrivateTable({
      loaderText: 'Loader.Message.CreatingTable',
      event,
      place: 'PrivateTableItems (Velquaron), inside createTable',
      // This runs only once the tables are ready, so attempts that stop earlier are not reported
      // here.
      findRefusal: () => {
        tellCleverTap(event, { variantId, cashGame: !isPractice });
        return findRefusal(isPractice);
      },
      askForSeat: (sdk, answer) =>
        sdk.createTable(answer, variantId, CREATE_PRIVATE_TABLE_OPTIONS_OBJECT, true),
      tellRefusal: explainRefusal,
    });

  // The player has chosen the name that the table had to wait for.
  const goOn = useEffectEvent((wish: { variantId: number; gameType: number }) => {
    // Each mounted list hears the event, and gameType carries a list id, so without this
    // comparison several lists would open a table for one wish.
    if (wish.gameType === listId) create(wish.variantId);
  });
  // The returned function ends the subscription on unmount.
  useEffect(() => appEventEmitter.on('createTable', (wish) => goOn(wish)), []);

  return (variantId) => {
    if (!asksForName({ eventName: 'createTable', data: { variantId, gameType: listId } })) {
      create(variantId);
    }
  };
}
