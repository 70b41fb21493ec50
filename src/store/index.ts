import type { gameReducers } from '@gameplay-sdk';
import { useDispatch, useSelector } from 'react-redux';
import {
  applyMiddleware,
  combineReducers,
  legacy_createStore as createStore,
  type Reducer,
} from 'redux';
import { type ThunkMiddleware, thunk } from 'redux-thunk';
import { type AppAction, holdStore } from '@/core/storeHolder';
import type { appReducers } from './appReducers';
import { firstReducers } from './firstReducers';

/**
 * From the moment when a player is let in, the store also holds the slices of the lobby and those of
 * the gameplay SDK: their code arrives after the login screens (`addGameSlices`).
 */
type Reducers = typeof appReducers & Omit<typeof gameReducers, keyof typeof appReducers>;

const reducer = combineReducers({ ...firstReducers } as Partial<Reducers> as Reducers);

export type RootState = ReturnType<typeof reducer>;

// Nothing walks through the state or shows it: it holds functions, large drawings and bank data.
export function configureStore() {
  const created = createStore(
    reducer as Reducer<RootState, AppAction>,
    applyMiddleware(thunk as ThunkMiddleware<RootState, AppAction>),
  );
  /**
   * Tells only of actions that have changed something. A screen that has just been drawn takes any
   * other for a reason to draw itself again.
   */
  function subscribe(listener: () => void) {
    let known = created.getState();
    return created.subscribe(() => {
      if (created.getState() === known) return;
      known = created.getState();
      listener();
    });
  }
  return { ...created, subscribe };
}

export const store = configureStore();
holdStore(store);

export type AppDispatch = typeof store.dispatch;

export const useAppSelector = useSelector.withTypes<RootState>();
export const useAppDispatch = useDispatch.withTypes<AppDispatch>();
