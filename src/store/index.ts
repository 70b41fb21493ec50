import type { gameReducers } from '@gameplay-sdk';
import { configureStore as createStore } from '@reduxjs/toolkit';
import { useDispatch, useSelector } from 'react-redux';
import { holdStore } from '@/core/storeHolder';
import { appReducers } from './appReducers';

export { appReducers };

/**
 * The gameplay SDK's slices are in the same store, from the moment when a player is let in: its code
 * arrives after the login screens (`addGameSlices`).
 */
type Reducers = typeof appReducers & Omit<typeof gameReducers, keyof typeof appReducers>;

export const configureStore = () =>
  createStore({
    reducer: appReducers as Reducers,
    // State and actions hold functions and large drawings, and some hold bank data: nothing may walk
    // through them, and nothing may show them.
    middleware: (getDefault) => getDefault({ serializableCheck: false, immutableCheck: false }),
    devTools: false,
  });

export const store = configureStore();
holdStore(store);

export type RootState = ReturnType<typeof store.getState>;
export type AppDispatch = typeof store.dispatch;

export const useAppSelector = useSelector.withTypes<RootState>();
export const useAppDispatch = useDispatch.withTypes<AppDispatch>();
