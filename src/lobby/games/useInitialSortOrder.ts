/*
 * Sets the sort order of the stakes while sorting by value is enabled and the store still holds
 * the neutral order. A stored choice is read first, and the configured order stands in when that
 * choice is neutral. The result goes to the store and to the analytics profile.
 */
import { useEffect } from 'react';
import { GAMES_SORT_ORDER, GAMES_SORT_ORDER_REVERSE } from '@/constants/lobby';
import { CleverTapEvents } from '@/core/analytics/cleverTap';
import { getASCurrentGamesSortOrder } from '@/sdk-host/gamesSortOrder';
import { useAppDispatch, useAppSelector } from '@/store';
import { setCurrentGamesSortOrder } from '../lobbyActions';

const { ASCENDING, DESCENDING, NEUTRAL } = GAMES_SORT_ORDER;

/** Sorts the stakes as the player last did, or else as the servers say. */
export function useInitialSortOrder(): void {
  const dispatch = useAppDispatch();
  // Turns false once another order is in the store, so a choice the player makes meanwhile is not
  // overwritten.
  const isDue = useAppSelector(
    ({ appConfigReducer, lobbyReducer }) =>
      appConfigReducer.appConfig.isGamesSortByValueEnabled &&
      lobbyReducer.currentGamesSortOrder === NEUTRAL,
  );
  // Any configured value other than descending, a missing one included, means ascending.
  const usual = useAppSelector(({ appConfigReducer }) =>
    appConfigReducer.appConfig.initialGamesSortByValueOrder === GAMES_SORT_ORDER_REVERSE.DESCENDING
      ? DESCENDING
      : ASCENDING,
  );
  useEffect(() => {
    if (!isDue) return;
    // Reading the stored order takes time; the cleanup clears this flag so that a late answer for
    // outdated inputs or an unmounted screen is dropped.
    let isWanted = true;
    void getASCurrentGamesSortOrder().then((stored) => {
      if (!isWanted) return;
      const sortingOrder = stored === NEUTRAL ? usual : stored;
      void dispatch(setCurrentGamesSortOrder(sortingOrder));
      CleverTapEvents.profileSet({ sortingOrder });
    });
    return () => {
      isWanted = false;
    };
  }, [isDue, usual, dispatch]);
}
