import { GamePlayReduxStore, gameReducers } from '@gameplay-sdk';
import { combineReducers } from 'redux';
import { store } from '.';
import { appReducers } from './appReducers';

/**
 * Gives the app's store to the gameplay SDK, with the SDK's slices in it. Where both have a slice of
 * one name, the SDK's is the one in the store. The two behave alike, and the app's types say more
 * about what is in them.
 */
export function addGameSlices(): void {
  const reducer = combineReducers({ ...appReducers, ...gameReducers });
  store.replaceReducer(reducer as unknown as Parameters<typeof store.replaceReducer>[0]);
  GamePlayReduxStore.setInstance(store);
}
