/*
 * Runs a short timer after a login or registration and, when it is done, lowers both flags in the
 * store, which ends the fresh state.
 */
import { useEffect } from 'react';
import { setJustLoggedIn, setJustRegistered } from '@/core/actions/sessionActions';
import { getUserSummary } from '@/core/api/userApi';
import { quietly } from '@/foundation/http/followRequest';
import { useAppDispatch, useAppSelector } from '@/store';

const REFRESH_MS = 5000;
const REFRESHES = 5;

/** Gifts for a login arrive within seconds: the balance is asked for more often until then. */
export function useFreshLogin(): void {
  const dispatch = useAppDispatch();
  const { justLoggedIn, justRegistered } = useAppSelector((state) => state.managedSessionReducer);
  // One boolean for both flags: lowering the first while the second is still set does not restart
  // the timer.
  const isFresh = justLoggedIn || justRegistered;
  useEffect(() => {
    if (!isFresh) return;
    let refreshes = 0;
    const timer = setInterval(() => {
      refreshes += 1;
      // Requests go out after 5, 10, 15, 20 and 25 seconds; the sixth tick, at 30, stops the
      // timer.
      if (refreshes <= REFRESHES) {
        void quietly(() => dispatch(getUserSummary()));
      } else {
        clearInterval(timer);
        void dispatch(setJustLoggedIn(false));
        void dispatch(setJustRegistered(false));
      }
    }, REFRESH_MS);
    return () => clearInterval(timer);
  }, [isFresh, dispatch]);
}
