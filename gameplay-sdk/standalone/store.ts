import { applyMiddleware, combineReducers, legacy_createStore as createStore } from 'redux';
import { type ThunkMiddleware, thunk } from 'redux-thunk';
import { gameReducers } from '../store/gameReducers';
import { GamePlayReduxStore } from '../store/storeHolder';

const reducer = combineReducers(gameReducers);

/** The SDK's own store, for a host that has none. */
export const standaloneStore = createStore(
  reducer,
  applyMiddleware(thunk as ThunkMiddleware<ReturnType<typeof reducer>>),
);

// A host may have given its store before this file loads.
if (!GamePlayReduxStore.hasInstance()) GamePlayReduxStore.setInstance(standaloneStore);
