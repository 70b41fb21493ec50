/*
 * Checks what a player is told when a seat at another game is refused, where the refusal leads,
 * and that two taps ask for one seat. Only the toast, the join request and the list of joined
 * games are replaced; the store and the code between run as they are. So a refusal given to the
 * join callback comes out as a toast text, a change in the store or a navigation.
 */
import { showToast } from '@/platform/toast';
import { GamesController } from '../../../engine/GamesController';
import { ConfigController } from '../../../foundation/config/ConfigController';
import { setSDKCallbacks } from '../../../foundation/hostCallbacks';
import { joinGame } from '../../../host/joinGames';
import { startStore } from '../../../testing/store';
import { playAnother } from './playAnother';

jest.mock('@/platform/toast');
jest.mock('../../../host/joinGames');
const join = jest.mocked(joinGame);
const toast = jest.mocked(showToast);

const navigate = jest.fn();
let store: ReturnType<typeof startStore>;

/**
 * Hands the refusal to the callback that joinGame was given, before the promise it returns
 * resolves.
 */
const refuse = (refusal: object) =>
  join.mockImplementation(async (answer) => answer(false, refusal));
const playAs = (isCashApp: boolean) => ConfigController.init({ additionalParams: { isCashApp } });

beforeEach(() => {
  // This clears the recorded calls but keeps the implementations, so each test sets its own answer
  // for join.
  jest.clearAllMocks();
  store = startStore();
  setSDKCallbacks({ navigate });
  playAs(true);
  jest.spyOn(GamesController, 'getJoinedGames').mockResolvedValue({ data: {} });
});

it.each([
  ['too fast', { code: 400 }, 'Please wait for 5 seconds to add another game.'],
  ['without a verified address', { code: 2044 }, /upload your address document/],
  ['in a banned state', { name: 'BANNED_LOCATION' }, /^Users in Assam/],
  [
    'without a position',
    { name: 'TRY_AGAIN', code: 'LOCATION_NOT_FOUND', message: 'Timeout expired' },
    /^We could not find your location/,
  ],
  ['of whom nobody knows yet', { name: 'SEAT_NOT_KNOWN_YET' }, /^We don't know yet/],
  ['at three tables', { name: 'MAX_PARALLEL_GAME_LIMIT' }, /^Maximum 3 games/],
  ['on hold', { code: 2040, message: 'Your account is on hold.' }, 'Your account is on hold.'],
  ['for reasons unknown', {}, /^We are trying to connect/],
])(
  'explains why a player %s gets no seat, and lets them try again',
  async (_who, refusal, text) => {
    refuse(refusal);
    await playAnother(50);
    expect(toast.mock.calls[0]?.[0]).toMatch(text);
    expect(store.getState().loaderReducer.isLoading).toBe(false);
    // The second call reaches join only if the first refusal has left nothing locked behind it.
    await playAnother(50);
    expect(join).toHaveBeenCalledTimes(2);
    expect(navigate).not.toHaveBeenCalled();
  },
);

it('offers cash to whoever lacks it; the practice app goes back to the lobby', async () => {
  refuse({ code: 5000 });
  await playAnother(50);
  const notice = { isInsufficientBalanceVisible: true, balanceType: 'cash' };
  expect(store.getState().insufficientBalanceReducer).toMatchObject(notice);
  playAs(false);
  await playAnother(50);
  refuse([{ code: '401', message: 'Somebody else has signed in' }]);
  await playAnother(50);
  expect(toast).toHaveBeenLastCalledWith('Somebody else has signed in', expect.anything());
  // Three refusals and one trip: the cash app stayed where it was, and code 401 is not an empty
  // purse.
  expect(navigate.mock.calls).toEqual([['LOBBY', undefined]]);
});

it('takes one seat however often the button is tapped', async () => {
  join.mockImplementation(async (answer) => {
    // Without this pause the answer would come within the call to joinGame itself.
    await null;
    answer(true, null);
  });
  await Promise.all([playAnother(50), playAnother(50)]);
  expect(join).toHaveBeenCalledTimes(1);
});
