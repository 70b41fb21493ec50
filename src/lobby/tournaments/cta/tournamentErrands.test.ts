/*
 * Exercises joining, withdrawing and entering against the real store and the SDK's real errands,
 * with the network, toasts, alerts, calendar and SDK instance mocked. The sdk object stands in for
 * the SDK: a test answers its calls by hand or through refuse. Store and errands outlive a single
 * test, so each one starts from a fresh list and balance and ends by letting the errands' hold run
 * out.
 */
import { GamesController } from '@gameplay-sdk';
import { appEventEmitter } from '@/core/appEventEmitter';
import { httpRequest } from '@/core/http/httpRequest';
import { showAlert } from '@/platform/alert';
import { showToast } from '@/platform/toast';
import { getRummyGameSDKInstance } from '@/sdk-host/SdkInitializer';
import { store } from '@/store';
import { addGameSlices } from '@/store/gameSlices';
import { unknownUser } from '@/store/slices/userDefaults';
import { enterTournament } from './enterTournament';
import { joinTournament, pressJoin } from './joinTournament';
import { withdrawFromTournament } from './withdrawFromTournament';

jest.mock('@/core/http/httpRequest');
jest.mock('@/platform/alert', () => ({ showAlert: jest.fn(async () => 'okay') }));
jest.mock('@/platform/toast');
jest.mock('@/sdk-host/SdkInitializer');
jest.mock('../calendar/reminders');

const id = 501;
const sdk = { joinTournament: jest.fn(), withdrawTournament: jest.fn(), getTournaments: jest.fn() };

/**
 * The facts are spread last and replace whole fields: passing userStatus drops the default
 * waitlistPosition unless it is given again.
 */
const list = (facts: object = {}) =>
  store.dispatch({
    type: 'GET_TOURNAMENTS_SUCCEEDED',
    payload: {
      tournaments: {
        [id]: {
          displayName: 'Evening Cup',
          status: 3,
          entryFee: 50,
          entryFeeString: 'T50',
          entryFeeType: 3,
          filters: ['ALL'],
          userStatus: { waitlistPosition: -1 },
          metadata: { footerMessage: 'Buy it in the store###banner.png' },
          ...facts,
        },
      },
      order: [id],
    },
  });
/**
 * Answers each HTTP request with this user summary, which is what the refusal for too little money
 * reads again before it counts.
 */
const balance = (effectiveBalance: number) =>
  jest.mocked(httpRequest).mockResolvedValue({ data: { ...unknownUser, effectiveBalance } });
/**
 * Answers at once, inside the call, so awaiting joinTournament is enough to see the refusal
 * handled.
 */
const refuse = (refusal: object) =>
  sdk.joinTournament.mockImplementation((answer) => answer(false, refusal));
const modal = () => store.getState().insufficientBalanceLobbyReducer;

beforeAll(addGameSlices);
// A tournament stays held for a moment after an errand. Without this step the next test's first
// tap could be dropped.
afterEach(() => jest.advanceTimersByTime(500));
beforeEach(() => {
  jest.useFakeTimers();
  // Clears the recorded calls but keeps implementations, so an answer set by refuse lasts until
  // another test sets its own.
  jest.clearAllMocks();
  jest.mocked(getRummyGameSDKInstance).mockResolvedValue(sdk as never);
  balance(100);
  list();
});

it('joins once, however often and wherever the player taps', async () => {
  const join = joinTournament(id, false);
  void joinTournament(id, true);
  void withdrawFromTournament(id);
  expect(store.getState().loadingReducer.isLoading).toBe(true);
  // askSdk awaits the SDK instance before it asks, so the test has to yield once before the call
  // can be seen.
  await Promise.resolve();
  expect(sdk.joinTournament).toHaveBeenCalledTimes(1);
  expect(sdk.withdrawTournament).not.toHaveBeenCalled();

  // The first argument of the recorded call is the answer callback; calling it with true plays the
  // SDK accepting the join.
  sdk.joinTournament.mock.calls[0][0](true, null);
  await join;
  expect(store.getState().loadingReducer.isLoading).toBe(false);
  // This tap comes straight after the join and is dropped; the one after 500 ms goes through. That
  // makes one call out of two.
  void withdrawFromTournament(id);
  jest.advanceTimersByTime(500);
  void withdrawFromTournament(id);
  await Promise.resolve();
  expect(sdk.withdrawTournament).toHaveBeenCalledTimes(1);
  // Answers the open withdrawal so that its errand doesn't reach into the next test.
  sdk.withdrawTournament.mock.calls[0][0](false, {});
  await jest.advanceTimersByTimeAsync(0);
});

it('reads the list anew after a join, as an older answer may still be on its way', async () => {
  // The spy replaces the request for the list, and is restored below so that later tests don't
  // inherit it.
  const read = jest.spyOn(GamesController, 'getTournaments').mockResolvedValue(undefined);
  sdk.joinTournament.mockImplementation((answer) => answer(true, null));
  await joinTournament(id, true);
  expect(read).toHaveBeenCalledTimes(1);
  read.mockRestore();
});

// The fee is 50. A balance of 49.7 leaves 0.3 missing, shown as ₹0.30. A balance of 80 gives 50 -
// 80 = -30, which is not a shortfall, so the server's own message is shown while minAmount still
// carries -30.
it.each([
  ['to the paisa', 49.7, 0.3, 'You are trying to join ₹50 tourney. Add another ₹0.30 to join it.'],
  ['in the words of the server, when the balance would do', 80, -30, 'Bonus does not count here'],
])('tells what is missing %s', async (_how, cash, minAmount, message) => {
  balance(cash);
  refuse({ code: '3001', message: 'Bonus does not count here' });
  // The refusal leads to another modal, so the details must have been told to close.
  const close = jest.fn();
  const stop = appEventEmitter.on('closeTournamentCardDetails', close);
  await joinTournament(id, true);
  expect(modal()).toMatchObject({ isVisible: true, message, balanceType: 'cash', minAmount });
  expect(close).toHaveBeenCalled();
  stop();
});

// The footer message holds a text and an image parted by "###"; only the text may end up in the
// modal. The ticket's name comes from entryFeeString.
it('names the ticket that is missing, and where to get it', async () => {
  refuse({ code: '3002' });
  await joinTournament(id, true);
  expect(modal()).toMatchObject({
    message: 'You don’t have ticket "T50" required to join this tourney. Buy it in the store',
    balanceType: 'ticket',
  });
});

it('frees the button when there is no SDK to ask', async () => {
  // With no SDK askSdk answers no by itself. The second toast proves that the first errand was
  // released, since a held tournament would have dropped the withdrawal without a word.
  jest.mocked(getRummyGameSDKInstance).mockResolvedValue(null);
  await joinTournament(id, false);
  jest.advanceTimersByTime(500);
  await withdrawFromTournament(id);
  expect(showToast).toHaveBeenCalledTimes(2);
  expect(store.getState().loadingReducer.isLoading).toBe(false);
  expect(showAlert).not.toHaveBeenCalled();
});

it('asks who has no name yet for one before anything is joined', () => {
  store.dispatch({
    type: 'GET_USER_SUMMARY_SUCCEEDED',
    payload: { ...unknownUser, displayName: '9XX123XX4X' },
  });
  // No await is needed: the name is asked for synchronously, and the event data must keep the
  // tournament id for later.
  pressJoin(id, false);
  expect(store.getState().displayNameModalReducer).toMatchObject({
    isVisible: true,
    eventData: { eventName: 'joinTournament', data: { tournamentId: id } },
  });
});

it('tells a player whose account is closed, and joins nothing', async () => {
  store.dispatch({ type: 'GET_USER_SUMMARY_SUCCEEDED', payload: { ...unknownUser, userType: 20 } });
  pressJoin(id, false);
  // Lets pending promises run, so a join wrongly started would have reached the SDK before the
  // check below.
  await jest.advanceTimersByTimeAsync(0);
  expect(store.getState().deactivateUserType20ModalReducer.isVisible).toBe(true);
  expect(sdk.joinTournament).not.toHaveBeenCalled();
});

it('looks for the table afresh before it says that the player is out', async () => {
  list({ status: 5, userStatus: { waitlistPosition: 0, isEliminated: false } });
  const tables = jest.spyOn(GamesController, 'getJoinedGames');
  jest.spyOn(GamesController, 'getTournaments').mockResolvedValue(undefined);
  const resume = jest.fn(async () => {});
  const find = (games: object) =>
    tables.mockImplementationOnce(async () => {
      // The tables go into the store and the resolved value stays empty, so a table can be found
      // only by reading the store after the request.
      store.dispatch({ type: 'GET_JOINED_GAMES_SUCCEEDED', payload: { games } });
      return {} as never;
    });

  // No table, yet not eliminated: the player must not be told that they are out, so the info modal
  // stays closed.
  find({});
  await enterTournament(id, resume);
  jest.advanceTimersByTime(500);
  expect(store.getState().infoModalReducer.isVisible).toBe(false);
  // The table turns up only in the fresh answer. Its key 77 becomes the table id, and resume gets
  // it along with game 1004.
  find({ 77: { tournamentId: id, gameId: 1004 } });
  await enterTournament(id, resume);
  jest.advanceTimersByTime(500);
  expect(resume).toHaveBeenCalledWith(77, 1004);

  // Removes table 77 from the store, or the search could still find it. With no table and
  // isEliminated true, the player is now told.
  store.dispatch({ type: 'GET_JOINED_GAMES_SUCCEEDED', payload: { games: {} } });
  list({ status: 5, userStatus: { waitlistPosition: 0, isEliminated: true } });
  find({});
  await enterTournament(id, resume);
  jest.advanceTimersByTime(500);
  expect(store.getState().infoModalReducer.message).toContain('eliminated');
});
