/*
 * Drives the request creators against a mocked `httpRequest` and a held store that is only a
 * `dispatch` spy. What goes out is set per test through `request`, and what reaches the store is
 * read back from `dispatch.mock.calls`, so the real path between them runs unmocked.
 */
import { showToast } from '@/platform/toast';
import { GET_JOINED_GAMES, UPDATE_LOADER } from '../foundation/constants/actionTypes';
import { httpRequest } from '../foundation/http/httpRequest';
import { apiCreator, promiseCreator, sdkApiCreator } from './apiCreator';
import { GamePlayReduxStore } from './storeHolder';

jest.mock('@/platform/toast');
jest.mock('../foundation/http/httpRequest');
const request = jest.mocked(httpRequest);
const toast = jest.mocked(showToast);

const dispatch = jest.fn();
const types = () => dispatch.mock.calls.map(([action]) => action.type);
const joinedGames = { action: GET_JOINED_GAMES, url: '/game/joined' } as const;
const refusal = [{ code: '1', message: 'no' }];

beforeEach(() => {
  jest.resetAllMocks();
  // The reset also clears recorded calls, so every test counts its actions from zero.
  GamePlayReduxStore.setInstance({ dispatch, getState: () => ({}) as never });
});

it('tells the store how a request goes and resolves with the whole reply', async () => {
  request.mockResolvedValue({ data: { games: {} } });
  await expect(sdkApiCreator(joinedGames)).resolves.toEqual({ data: { games: {} } });
  // Order counts here: the progress action has to come before the success, and the success carries
  // the reply's `data`, not the whole reply.
  expect(dispatch.mock.calls).toEqual([
    [{ type: 'GET_JOINED_GAMES_IN_PROGRESS', extraParams: {} }],
    [{ type: 'GET_JOINED_GAMES_SUCCEEDED', payload: { games: {} }, extraParams: {} }],
  ]);
});

it('passes a refusal on without a toast, and rejects only where that is wanted', async () => {
  request.mockRejectedValue(refusal);
  await expect(sdkApiCreator(joinedGames)).rejects.toBe(refusal);
  await expect(apiCreator(joinedGames)(dispatch)).resolves.toBe(refusal);
  const strict = { ...joinedGames, extraParams: { withCatch: true } };
  await expect(apiCreator(strict)(dispatch)).rejects.toBe(refusal);
  // One failed action for each of the three calls above. The filter is needed because the spy has
  // recorded their progress actions as well.
  expect(types().filter((type) => type.endsWith('_FAILED'))).toHaveLength(3);
  expect(toast).not.toHaveBeenCalled();
});

it('says when the server cannot be reached', async () => {
  // An `Error` stands for no answer, unlike the list in `refusal`.
  request.mockRejectedValue(new Error('Network Error'));
  await apiCreator(joinedGames)(dispatch);
  expect(toast).toHaveBeenCalledWith(
    'Unable to reach server, Please check your network connectivity.',
    3000,
  );
});

it('sends a plain action to the held store, whichever store runs it', async () => {
  const other = jest.fn();
  const payload = { isLoading: true, message: 'Joining' };
  const work = promiseCreator({ type: UPDATE_LOADER, payload });
  // Creating the work dispatches nothing; running it does.
  expect(dispatch).not.toHaveBeenCalled();
  await expect(work(other)).resolves.toBe(payload);
  expect(dispatch).toHaveBeenCalledWith({ type: UPDATE_LOADER, payload });
  expect(other).not.toHaveBeenCalled();
});
