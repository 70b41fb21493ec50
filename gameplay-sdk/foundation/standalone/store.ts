import { configureStore } from '@reduxjs/toolkit';
import { gameReducers } from '../../store/gameReducers';
import { GamePlayReduxStore } from '../../store/storeHolder';

/** The SDK's own store, for a host that has none. */
export const standaloneStore = configureStore({
  reducer: gameReducers,
  // The state holds large drawings, which nothing may walk through.
  middleware: (getDefault) => getDefault({ serializableCheck: false, immutableCheck: false }),
  devTools: false,
});

// A host may have given its store before this file loads.
if (!GamePlayReduxStore.hasInstance()) GamePlayReduxStore.setInstance(standaloneStore);
