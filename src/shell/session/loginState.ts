import { store } from '@/store';

/** Whether a player is in, for the app's frame, which stands before there is a store. */
export const loginState = {
  onChange: store.subscribe,
  isLoggedIn: () => store.getState().managedSessionReducer.isLoggedIn,
};
