import { showToast } from '@/platform/toast';
import { GamesController } from '../../../engine/GamesController';
import { ConfigController } from '../../../foundation/config/ConfigController';
import { httpRequest } from '../../../foundation/http/httpRequest';
import { joinTournament } from '../../../host/tournaments';
import { startStore } from '../../../testing/store';
import { showTable } from '../../switcher/showTable';
import { hideAddTableModal, showAddTableModal } from '../addTable';
import { enter, join, withdraw } from './errands';

jest.mock('@/platform/toast');
jest.mock('../../../foundation/http/httpRequest');
jest.mock('../../../host/tournaments');
jest.mock('../../switcher/showTable');

const id = 501;
let store: ReturnType<typeof startStore>;

const list = (facts: object = {}) =>
  store.dispatch({
    type: 'GET_TOURNAMENTS_SUCCEEDED',
    payload: {
      tournaments: {
        [id]: {
          status: 3,
          entryFee: 50,
          entryFeeString: 'Gold Pass',
          entryFeeType: 3,
          userStatus: { waitlistPosition: -1 },
          metadata: { footerMessage: 'Win one on Sundays###banner.png' },
          ...facts,
        },
      },
      order: [id],
    },
  });
const refuse = (refusal: object) =>
  jest.mocked(joinTournament).mockImplementation(async (answer) => answer(false, refusal));
const isSheetOpen = () => store.getState().addTableModalReducer.isAddTableModalVisible;

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  jest.mocked(httpRequest).mockRejectedValue(new Error('No line'));
  store = startStore();
  ConfigController.init({ additionalParams: { isCashApp: true } });
  list();
  showAddTableModal();
});
afterEach(() => jest.advanceTimersByTimeAsync(500));

it('joins once, however often the player taps', () => {
  join(id);
  join(id);
  expect(joinTournament).toHaveBeenCalledTimes(1);
  expect(joinTournament).toHaveBeenCalledWith(expect.any(Function), id, true);
  jest.mocked(joinTournament).mock.calls[0]?.[0](true, null);
});

it.each([
  ['3001', 'cash', 50, 'You are trying to join ₹50 tourney. Add another ₹50 to join it.'],
  [3002, 'ticket', 0, expect.stringMatching(/"Gold Pass".* Win one on Sundays$/)],
])(
  'leads from refusal %s to a way on, which the sheet gives way to',
  async (code, type, minAmount, text) => {
    refuse({ code });
    join(id);
    await jest.advanceTimersByTimeAsync(100);
    expect(isSheetOpen()).toBe(false);
    expect(store.getState().insufficientBalanceReducer).toEqual({
      isInsufficientBalanceVisible: true,
      insufficientBalanceMessage: text,
      balanceType: type,
      minAmount,
    });
  },
);

it('says what the server says about any other refusal, over the sheet', async () => {
  refuse({ code: 3007, message: 'Only for new players' });
  join(id);
  await jest.advanceTimersByTimeAsync(100);
  expect(showToast).toHaveBeenCalledWith('Only for new players', expect.any(Number));
  expect(isSheetOpen()).toBe(true);
});

it('gives a place up and reads the list again', async () => {
  const ask = jest.spyOn(GamesController, 'withdrawTournament');
  ask.mockImplementation(async (_id, answer) => answer(true, {}));
  const read = jest.spyOn(GamesController, 'getTournaments').mockResolvedValue(undefined);
  withdraw(id);
  await jest.advanceTimersByTimeAsync(0);
  expect(read).toHaveBeenCalledTimes(1);
});

it('goes to the table of a tournament, or says that the player is out, if anybody can tell', async () => {
  const joined = (games: object) =>
    store.dispatch({ type: 'GET_JOINED_GAMES_SUCCEEDED', payload: { games } });
  joined({ 77: { tournamentId: id, gameId: 9, sdkParams: { url: 'ws://cup' } } });
  const late = enter(id);
  hideAddTableModal();
  await late;
  expect(showTable).not.toHaveBeenCalled();

  await jest.advanceTimersByTimeAsync(500);
  showAddTableModal();
  await enter(id);
  expect(showTable).toHaveBeenCalledWith(77, 'ws://cup');
  expect(isSheetOpen()).toBe(false);

  await jest.advanceTimersByTimeAsync(500);
  joined({});
  list({ status: 5, userStatus: { waitlistPosition: 0, isEliminated: true } });
  await enter(id);
  expect(store.getState().informationModalReducer.isInformationModalVisible).toBe(false);
  expect(showToast).toHaveBeenCalledWith(expect.stringContaining('try again'), expect.any(Number));

  await jest.advanceTimersByTimeAsync(500);
  jest.mocked(httpRequest).mockResolvedValue({ data: { games: {} } });
  await enter(id);
  expect(store.getState().informationModalReducer).toMatchObject({
    isInformationModalVisible: true,
    informationModalTitle: 'Eliminated',
  });
});
