import { showToast } from '@/platform/toast';
import { handleJoinGame } from '../../../foundation/host/joinGames';
import { validateLocation } from '../../../foundation/host/location';
import { setSDKCallbacks } from '../../../foundation/hostCallbacks';
import { startStore } from '../../../testing/store';
import { playAnother } from './playAnother';

jest.mock('@/platform/toast');
jest.mock('../../../foundation/host/joinGames');
jest.mock('../../../foundation/host/location');
const join = jest.mocked(handleJoinGame);
const toast = jest.mocked(showToast);

const game = { variantId: 50, url: 'ws://games' };
const navigate = jest.fn();
let store: ReturnType<typeof startStore>;

beforeEach(() => {
  jest.clearAllMocks();
  store = startStore();
  setSDKCallbacks({ navigate });
  jest.mocked(validateLocation).mockResolvedValue(true);
});

it.each([
  ['too fast', { code: 400 }, 'Please wait for 5 seconds to add another game.'],
  ['without a verified address', { code: 2044 }, /upload your address document/],
  ['at three tables', { name: 'MAX_PARALLEL_GAME_LIMIT' }, /^Maximum 3 games/],
  ['for reasons unknown', {}, /^We are trying to connect/],
])(
  'explains why a player %s gets no seat, and lets them try again',
  async (_who, refusal, text) => {
    join.mockImplementation((_game, answer) => answer(false, refusal));
    await playAnother(game, true);
    expect(toast.mock.calls[0]?.[0]).toMatch(text);
    expect(store.getState().loaderReducer.isLoading).toBe(false);
    await playAnother(game, true);
    expect(join).toHaveBeenCalledTimes(2);
  },
);

it('offers cash to whoever lacks it; the practice app goes back to the lobby', async () => {
  join.mockImplementation((_game, answer) => answer(false, { code: 5000 }));
  await playAnother(game, true);
  const notice = { isInsufficientBalanceVisible: true, balanceType: 'cash' };
  expect(store.getState().insufficientBalanceReducer).toMatchObject(notice);
  await playAnother(game, false);
  expect(navigate.mock.calls).toEqual([['LOBBY', undefined]]);
});

it('takes one seat however often the button is tapped', async () => {
  await Promise.all([playAnother(game, true), playAnother(game, true)]);
  expect(join).toHaveBeenCalledTimes(1);
});
