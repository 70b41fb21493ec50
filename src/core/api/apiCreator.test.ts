/*
 * Runs `apiCreator`, `promiseCreator` and `firstError` against a mocked `httpRequest` and counts
 * the toasts. The request tests first set how the request ends, then call `run` and look at what
 * was dispatched and what the promise gave. The player id set on the `UserInfo` singleton outlives
 * its test, so a test that depends on the id must set it itself.
 */
import { quietly } from '@/foundation/http/followRequest';
import { showToast } from '@/platform/toast';
import { showLoading } from '../actions/loadingActions';
import { GET_HOF_DATA } from '../actionTypes';
import { appEventEmitter } from '../appEventEmitter';
import { httpRequest } from '../http/httpRequest';
import { UserInfo } from '../identity/UserInfo';
import { apiCreator, promiseCreator } from './apiCreator';
import { firstError, isSuccess } from './firstError';

jest.mock('@/platform/toast');
jest.mock('../http/httpRequest');

const request = jest.mocked(httpRequest);
const refusal = [{ code: '2040', message: 'Not allowed' }];
const networkError = new Error('Network Error');

/**
 * The returned `actions` array is live: it goes on filling until `result` settles.
 */
function run(extraParams?: { withCatch?: boolean; giftType?: string }) {
  const actions: unknown[] = [];
  const result = apiCreator({ action: GET_HOF_DATA, url: '/wow/hofData', extraParams })((action) =>
    actions.push(action),
  );
  return { actions, result };
}

beforeEach(() => jest.mocked(showToast).mockClear());

it('announces a request, folds its data and resolves with the whole reply', async () => {
  const reply = { status: { success: true, errors: [] }, data: { amount: 5 } };
  request.mockResolvedValue(reply);
  const { actions, result } = run({ giftType: 'welcome' });
  // The first action is dispatched before the reply is awaited, so it is there as soon as the
  // thunk returns.
  expect(actions).toHaveLength(1);
  expect(await result).toEqual(reply);
  const extraParams = { giftType: 'welcome' };
  expect(actions).toEqual([
    { type: 'GET_HOF_DATA_IN_PROGRESS', extraParams },
    { type: 'GET_HOF_DATA_SUCCEEDED', payload: { amount: 5 }, extraParams },
  ]);
});

it.each([
  ['refusal', refusal, 0],
  ['network error', networkError, 1],
])('a %s reaches the store and the caller', async (_kind, failure, toasts) => {
  request.mockRejectedValue(failure);
  const { actions, result } = run();
  expect(await result).toBe(failure);
  expect(actions[1]).toEqual({ type: 'GET_HOF_DATA_FAILED', errors: failure, extraParams: {} });
  await expect(run({ withCatch: true }).result).rejects.toBe(failure);
  // There are two runs per row: a network error shows one toast for each, 2 in all, and a refusal
  // shows none.
  expect(showToast).toHaveBeenCalledTimes(2 * toasts);
});

it('says nothing of a lost line to a player who has asked for nothing', async () => {
  request.mockRejectedValue(networkError);
  // The promise that never settles keeps this quiet work open while the others run: three requests
  // fail, and the two outside it show the 2 toasts expected below.
  const unasked = quietly(() => run().result.then(() => new Promise(() => {})));
  await Promise.race([unasked, run().result]);
  // That work still goes on, and silences nothing else.
  await run().result;
  expect(showToast).toHaveBeenCalledTimes(2);
});

it('tells the app when the server no longer knows the player', async () => {
  const heard = jest.fn();
  const stop = appEventEmitter.on('sessionEnded', heard);
  request.mockRejectedValue(refusal);
  await run().result;
  request.mockRejectedValue([{ code: '401', message: 'Log in again' }]);
  await run().result;
  expect(heard.mock.calls).toEqual([['Log in again']]);

  // The thunk notes the player's id when it is called, so the change to 7 falls between question
  // and answer; the two ids differ and no second event is emitted.
  const askedBeforeLogin = run().result;
  UserInfo.getInstance().setUserId(7);
  await askedBeforeLogin;
  expect(heard).toHaveBeenCalledTimes(1);
  stop();
});

it('dispatches local actions as they are', async () => {
  const dispatch = jest.fn();
  await expect(
    promiseCreator({ type: 'SET_ADD_CASH_OFFER_ID', payload: 7 })(dispatch),
  ).resolves.toBe(7);
  await showLoading(false)(dispatch);
  expect(dispatch.mock.calls).toEqual([
    [{ type: 'SET_ADD_CASH_OFFER_ID', payload: 7 }],
    [{ type: 'UPDATE_LOADING', payload: { isLoading: false, message: '' } }],
  ]);
});

it.each([
  ['success', { data: 1 }, undefined],
  ['refusal', refusal, { code: '2040', message: 'Not allowed' }],
  ['refusal without reasons', [], { code: '', message: '' }],
  ['numeric code', [{ code: 2040 }], { code: '2040', message: '' }],
  ['network error', networkError, { code: '', message: 'Network Error' }],
])('first error of a %s', (_kind, result, expected) => {
  // `toEqual` ignores keys that are undefined, so the absent `data` needs no mention in the rows.
  // An empty array still counts as a refusal.
  expect(firstError(result)).toEqual(expected);
  expect(isSuccess(result as never)).toBe(!expected);
});
