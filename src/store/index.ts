// Loading the SDK sets up a store of its own, which the app's store below takes the place of.
import { GamePlayReduxStore, gameReducers } from '@gameplay-sdk';
import { configureStore as createStore } from '@reduxjs/toolkit';
import { useDispatch, useSelector } from 'react-redux';
import { holdStore } from '@/core/storeHolder';
import { appReducers } from './appReducers';

export { appReducers };

/**
 * Where both have a slice of one name, the SDK's is the one in the store. The two behave alike, and
 * the app's types say more about what is in them.
 */
const reducer = { ...appReducers, ...gameReducers } as typeof appReducers &
  Omit<typeof gameReducers, keyof typeof appReducers>;

export const configureStore = () =>
  createStore({
    reducer,
    // State and actions hold functions and large drawings, and some hold bank data: nothing may walk
    // through them, and nothing may show them.
    middleware: (getDefault) => getDefault({ serializableCheck: false, immutableCheck: false }),
    devTools: false,
  });

export const store = configureStore();
holdStore(store);
GamePlayReduxStore.setInstance(store);

export type RootState = ReturnType<typeof store.getState>;
export type AppDispatch = typeof store.dispatch;

export const useAppSelector = useSelector.withTypes<RootState>();
export const useAppDispatch = useDispatch.withTypes<AppDispatch>();
