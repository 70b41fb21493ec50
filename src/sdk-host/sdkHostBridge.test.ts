/*
 * Calls the bridge as the SDK would and watches the app's store and events: the way to the lobby
 * depends on being at a table, and a sort order reaches both store and storage.
 */
import { NAVIGATION_ROUTES } from '@gameplay-sdk';
import { setIsInGameplay } from '@/core/actions/sessionActions';
import { appEventEmitter } from '@/core/appEventEmitter';
import { store } from '@/store';
import { sdkHostBridge } from './sdkHostBridge';

it.each([
  ['takes a player from the table to the lobby', true, 1],
  ['leaves a player where they are who has left the table already', false, 0],
])('%s', async (_what, isAtTable, times) => {
  await store.dispatch(setIsInGameplay(isAtTable));
  const go = jest.fn();
  const stop = appEventEmitter.on('appNavigation', go);
  // Not awaited: on the way to the lobby navigate waits for nothing before it emits.
  sdkHostBridge.navigate?.(NAVIGATION_ROUTES.LOBBY);
  expect(go).toHaveBeenCalledTimes(times);
  stop();
});

it('turns the stakes round in the lobby, too, and for the next start', async () => {
  await sdkHostBridge.setASCurrentGamesSortOrder?.('DESCENDING');
  expect(store.getState().lobbyReducer.currentGamesSortOrder).toBe('DESCENDING');
  expect(await sdkHostBridge.getASCurrentGamesSortOrder?.()).toBe('DESCENDING');
});
