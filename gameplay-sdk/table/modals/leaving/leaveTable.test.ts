/*
 * Follows the request to leave from the tap to the server's answer, with the server played by a
 * mock on the event bus. The tests cover a refusal, a second request while the first is open, and
 * a player who has changed tables before the answer arrives.
 */
import { showToast } from '@/platform/toast';
import { sdkUserApi } from '../../../api/sdkUserApi';
import { EM_EVENTS, engineBus } from '../../../engine/eventBus';
import { GamesController } from '../../../engine/GamesController';
import { GET_JOINED_GAMES } from '../../../foundation/constants/actionTypes';
import { getCurrentTableId } from '../../../store/selectors/tables';
import { openTable, startStore } from '../../../testing/store';
import { coverTable } from '../notices/notices';
import { leaveTable } from './leaveTable';

jest.mock('@/platform/toast');

it('says why the player cannot leave, and keeps nobody waiting who asks meanwhile', () => {
  startStore();
  jest.spyOn(GamesController, 'getTableController').mockReturnValue({} as never);
  const request = jest.fn();
  engineBus.on(EM_EVENTS.processUIRequest, request);
  const inMenu = jest.fn();
  const inResults = jest.fn();

  leaveTable(9, inMenu);
  // The first request is still open, so no second one goes out. Its caller hears false
  // immediately, while the first goes on waiting for the real answer.
  leaveTable(9, inResults);
  expect(request).toHaveBeenCalledTimes(1);
  expect(inResults).toHaveBeenCalledWith(false);
  expect(inMenu).not.toHaveBeenCalled();

  // One refusal does two things: the player reads its message in a toast, and the waiting caller
  // gets its false.
  request.mock.lastCall?.[0].callback({ message: 'Too late' });
  expect(showToast).toHaveBeenCalledWith('Too late', expect.any(Number));
  expect(inMenu).toHaveBeenCalledWith(false);
});

it('keeps the table covered until the answer comes, though the player asks twice', () => {
  const store = startStore();
  jest.spyOn(GamesController, 'getTableController').mockReturnValue({} as never);
  const request = jest.fn();
  engineBus.on(EM_EVENTS.processUIRequest, request);
  const isCovered = () => store.getState().loaderReducer.isLoading;
  // coverTable() runs once per press and returns the function that lifts that cover, which serves
  // here as the callback. The second press is answered at once and lifts its own cover, so the
  // table stays covered by the first alone.
  for (let press = 0; press < 2; press++) leaveTable(9, coverTable());
  expect(isCovered()).toBe(true);
  // Just one request was sent, so this answers the first press and lifts the last cover.
  request.mock.lastCall?.[0].callback({ message: 'Too late' });
  expect(isCovered()).toBe(false);
});

it('leaves a player where they have gone while the answer was on its way', () => {
  const payload = { games: { 9: {}, 12: {} } };
  startStore().dispatch({ type: `${GET_JOINED_GAMES}_SUCCEEDED`, payload, extraParams: {} });
  jest.spyOn(GamesController, 'getTableController').mockReturnValue({} as never);
  jest.spyOn(GamesController, 'getJoinedGames').mockResolvedValue({ data: {} });
  jest.spyOn(sdkUserApi, 'getStoreUserSummary').mockResolvedValue({} as never);
  const request = jest.fn();
  engineBus.on(EM_EVENTS.processUIRequest, request);
  openTable({ common: { tableId: 9 } });
  leaveTable(9, () => {});
  // The player goes to 12 while the request for 9 is open. The success below concerns a table that
  // is no longer current, so it must not move them.
  openTable({ common: { tableId: 12 } });
  request.mock.lastCall?.[0].callback(null);
  expect(getCurrentTableId()).toBe(12);
});
