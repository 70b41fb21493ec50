/*
 * Keeps the sort order of the stakes in step between the store and the host's storage. On mount
 * the stored order is looked up, with the config as fallback, and put in the store; a press turns
 * it, first in the store and then in storage.
 */
import { useEffect } from 'react';
import { ConfigController } from '../../../foundation/config/ConfigController';
import {
  GAMES_SORT_ORDER,
  GAMES_SORT_ORDER_REVERSE,
  type GamesSortOrder,
} from '../../../foundation/constants/display';
import { getSDKCallbacks } from '../../../foundation/hostCallbacks';
import { Logger } from '../../../foundation/logger';
import { setCurrentGamesSortOrder } from '../gameRoomLobbyActions';

const { ASCENDING, DESCENDING, NEUTRAL } = GAMES_SORT_ORDER;

export const isSortingOn = () => ConfigController.getLobbyGamesConfig('isGamesSortByValueEnabled');

async function findOrder(): Promise<GamesSortOrder> {
  // The host may supply no callbacks, or not this one; the chain then ends in undefined. A failed
  // read becomes NEUTRAL, so it is treated like an order never chosen.
  const stored = await getSDKCallbacks()
    ?.getASCurrentGamesSortOrder?.()
    .catch((error) => {
      Logger.write('GamesOrderAsync : ', 'Error getting async storage data : ', error);
      return NEUTRAL;
    });
  // Only a real direction counts as the player's choice. Undefined and NEUTRAL both go on to the
  // config.
  if (stored && stored !== NEUTRAL) return stored;
  const usual = ConfigController.getLobbyGamesConfig('initialGamesSortByValueOrder');
  // Any configured value but the descending one, a missing one included, gives ascending, so
  // findOrder never returns NEUTRAL.
  return usual === GAMES_SORT_ORDER_REVERSE.DESCENDING ? DESCENDING : ASCENDING;
}

/** Sorts the stakes as the player last did, here or in the lobby, or else as the servers say. */
export function useInitialSortOrder() {
  useEffect(() => {
    if (!isSortingOn()) return;
    // Cleared on unmount, so an answer from storage that arrives late no longer touches the store.
    let isWanted = true;
    void findOrder().then((order) => {
      if (isWanted) setCurrentGamesSortOrder(order);
    });
    return () => {
      isWanted = false;
    };
  }, []);
}

/** Turns the order of the stakes round, for the lobby as well. */
export function turnSortOrder(order: GamesSortOrder) {
  // NEUTRAL turns to descending, as ascending does.
  const turned = order === DESCENDING ? ASCENDING : DESCENDING;
  // The store goes first so that the list turns at once. A rejected write is only logged, and the
  // new order stays on screen.
  setCurrentGamesSortOrder(turned);
  Promise.resolve(getSDKCallbacks()?.setASCurrentGamesSortOrder?.(turned)).catch((error) =>
    Logger.write('The sort order was not kept', error),
  );
}
