/*
 * Drives the join hook through the real store, loader and event emitter, with the network, the
 * position, the alerts and the table SDK replaced. A test taps or emits a wish, lets the promises
 * settle, releases the position by hand and then answers as the SDK would. Since each of these
 * steps waits for the test, it can check what has and has not happened in between. The store is
 * shared by the tests, so a join that got as far as the SDK is answered before its test ends.
 */
import { GamesController, prepareGamePlay } from '@gameplay-sdk';
import { act, renderHook } from '@testing-library/react-native';
import { ELK_LOG_TYPES } from '@/constants/reports';
import { MIX_PANEL_ACTION_VALUE_CONSTANTS } from '@/core/analytics/events';
import { appEventEmitter } from '@/core/appEventEmitter';
import { httpRequest } from '@/core/http/httpRequest';
import { gressoFeatures } from '@/core/services/gressoClient';
import { showAlert } from '@/platform/alert';
import { checkPermission } from '@/platform/permissions';
import { type Position, readPosition } from '@/platform/position';
import { showToast } from '@/platform/toast';
import { getRummyGameSDKInstance } from '@/sdk-host/SdkInitializer';
import { store } from '@/store';
import { addGameSlices } from '@/store/gameSlices';
import { withStore } from '@/store/withStore';
import { type JoinPlace, useTableJoin } from './useTableJoin';

// The rest of the SDK stays real, including the reducers and GamesController. The default answer
// of true survives clearAllMocks, which forgets calls but keeps implementations.
jest.mock('@gameplay-sdk', () => ({
  ...jest.requireActual('@gameplay-sdk'),
  prepareGamePlay: jest.fn(async () => true),
}));
jest.mock('@/core/http/httpRequest');
jest.mock('@/platform/alert');
jest.mock('@/platform/permissions');
jest.mock('@/platform/position');
jest.mock('@/platform/toast');
jest.mock('@/sdk-host/SdkInitializer');

const lobby: JoinPlace = {
  source: 'gameItems',
  screenName: MIX_PANEL_ACTION_VALUE_CONSTANTS.lobby,
  reportedAs: 'lobbyGames',
  failures: {
    from: 'GameItems',
    logType: ELK_LOG_TYPES.joinGameGameItems,
    counter: gressoFeatures.joinGameFailedGameItems,
  },
};
const cashGame = 7;
const position: Position = {
  coords: { latitude: 12.9, longitude: 77.6, accuracy: 10 },
  timestamp: 0,
};

/**
 * Stands in for the SDK's joinGame and never answers by itself. Its first argument is the callback
 * for success and data, which the tests call when they want the answer to come.
 */
const askSdk = jest.fn();
const show = () =>
  renderHook(() => useTableJoin(lobby), { wrapper: withStore(({ children }) => children) }).result;
/**
 * One fake millisecond, advanced asynchronously, lets pending promise callbacks run along with
 * timers that are due. Under fake timers a real wait would never end.
 */
const settle = () => act(() => jest.advanceTimersByTimeAsync(1));
const loader = () => store.getState().loadingReducer;

/** The phone looks for its position until it is told one. */
let findPosition: () => void;

beforeAll(addGameSlices);
beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  // The tapped variant has to be in the store, because the hook looks its game up there before it
  // asks anything ahead.
  const sdkParams = { 2: [{ variantId: cashGame }] };
  store.dispatch({
    type: 'GET_REAL_GAMES_SUCCEEDED',
    payload: { games: { 1002: { options: { entryFee: { values: { 2: [5] }, sdkParams } } } } },
  });
  jest.mocked(checkPermission).mockResolvedValue('granted');
  // Each reading of the position replaces findPosition, so a test that needs an earlier reading
  // must keep its function before the next one starts.
  jest.mocked(readPosition).mockImplementation(
    () =>
      new Promise((resolve) => {
        findPosition = () => resolve(position);
      }),
  );
  jest.mocked(httpRequest).mockResolvedValue({ data: { isAllowed: true } });
  jest.spyOn(GamesController, 'getJoinedGames').mockResolvedValue({ data: { games: {} } } as never);
  jest.mocked(getRummyGameSDKInstance).mockResolvedValue({ joinGame: askSdk } as never);
});

it('asks for one seat, however many lists hear that the player has a name now', async () => {
  show();
  show();
  // Both hooks hear the event and both match its source. The first begins a join; the second gets
  // none from begin and leaves it at that, so one seat is asked for.
  act(() => appEventEmitter.emit('joinGame', { source: 'gameItems', variantId: cashGame }));
  await settle();
  findPosition();
  await settle();
  expect(askSdk).toHaveBeenCalledTimes(1);

  const refusal: Record<string, unknown> = { code: 400, message: 'Too fast' };
  // A refusal that contains itself makes JSON.stringify throw. The report must therefore be built
  // from what reasonOf picks out, not from the raw data.
  refusal.itself = refusal;
  act(() => askSdk.mock.calls[0][0](false, refusal));
  expect(showToast).toHaveBeenCalledWith(expect.stringContaining('wait for 5 seconds'), 2000);
  expect(loader().isLoading).toBe(false);
});

it('is given up by the back button until the seat is asked for', async () => {
  const join = show();
  void join.current(cashGame);
  await settle();
  // Belongs to the join about to be given up. The second tap starts a reading of its own, and
  // answering the old one must not lead to a seat.
  const findTooLate = findPosition;
  act(() => loader().onBack?.());
  expect(loader().isLoading).toBe(false);

  // The next tap counts at once, and what was given up stays so.
  void join.current(cashGame);
  await settle();
  findTooLate();
  await settle();
  expect(askSdk).not.toHaveBeenCalled();
  findPosition();
  await settle();
  expect(askSdk).toHaveBeenCalledTimes(1);

  // Once the seat has been asked for, going back changes nothing: the loader stays until the SDK
  // answers, since the seat may already be taken.
  act(() => loader().onBack?.());
  expect(loader().isLoading).toBe(true);
  act(() => askSdk.mock.calls[0][0](true));
  expect(loader().isLoading).toBe(false);
  expect(store.getState().managedSessionReducer.isInGameplay).toBe(true);
});

it.each([
  ['a player who may play', true, 1],
  ['nobody else', false, 0],
])('asks all its questions at once, and seats %s', async (_who, mayPlay, seats) => {
  let decide = (_mayPlay: boolean) => {};
  const permission = new Promise<boolean>((resolve) => {
    decide = resolve;
  });
  // The second argument is the caller's own check. It stays open here while everything else is
  // answered.
  void show().current(cashGame, () => permission);
  await settle();
  findPosition();
  await settle();
  // Both questions went out while the permission was still pending. The same counts after the
  // decision show that their answers were used and not asked for again.
  expect(httpRequest).toHaveBeenCalledTimes(1);
  expect(GamesController.getJoinedGames).toHaveBeenCalledTimes(1);
  expect(askSdk).not.toHaveBeenCalled();

  decide(mayPlay);
  await settle();
  expect(httpRequest).toHaveBeenCalledTimes(1);
  expect(GamesController.getJoinedGames).toHaveBeenCalledTimes(1);
  expect(askSdk).toHaveBeenCalledTimes(seats);
  // Ends the join where a seat was asked for. Where none was, lastCall is undefined and the
  // optional call does nothing.
  act(() => askSdk.mock.lastCall?.[0](true));
});

it.each([
  ['a table that can be shown', true, 1],
  ['no other', false, 0],
])(
  'asks for a seat only once the code of its table has come, and for %s',
  async (_which, isThere, seats) => {
    let finish = (_isThere: boolean) => {};
    const code = new Promise<boolean>((resolve) => {
      finish = resolve;
    });
    // Holds for the next call only; later calls fall back to the default that resolves to true.
    jest.mocked(prepareGamePlay).mockReturnValueOnce(code);
    void show().current(cashGame);
    await settle();
    findPosition();
    await settle();
    expect(askSdk).not.toHaveBeenCalled();

    finish(isThere);
    await settle();
    expect(askSdk).toHaveBeenCalledTimes(seats);
    act(() => askSdk.mock.lastCall?.[0](true));
    // Exactly one toast when the table cannot be shown, 1 - 0, and none when the player is seated,
    // 1 - 1.
    expect(showToast).toHaveBeenCalledTimes(1 - seats);
    expect(loader().isLoading).toBe(false);
  },
);

it.each([
  ['never pays unasked for a seat that was free when it was tapped', 'claim'],
  ['a seat that was claimed and then refused shows what it costs now', 'seat'],
])('%s', async (_what, refused) => {
  const free = { raraZaraGame: [{ variantId: cashGame }], extraRaraZaraGame: [] };
  // Makes the variant free at the moment of the tap, which the hook notes before anything is
  // awaited.
  store.dispatch({ type: 'GET_FREE_VARIANTS_SUCCEEDED', payload: free });
  const message = 'This game is not free for you now';
  const refusal = { code: '7002', message };
  // Plays three parts by the end of the URL: the claim, which throws its refusal in an array in
  // the first case; the list of free variants, from which the game is now gone; and the check that
  // allows the player.
  jest.mocked(httpRequest).mockImplementation((async ({ url }: { url: string }) => {
    if (url.endsWith('claimFreeVariant') && refused === 'claim') throw [refusal];
    const isList = url.endsWith('getFreeVariants');
    return { data: isList ? { ...free, raraZaraGame: [] } : { isAllowed: true } };
  }) as never);
  void show().current(cashGame);
  await settle();
  findPosition();
  await settle();
  // A refused claim must stop before the SDK, or the player would be asked to pay. In the other
  // case the claim passes and the SDK is what refuses.
  expect(askSdk).toHaveBeenCalledTimes(refused === 'claim' ? 0 : 1);
  await act(async () => askSdk.mock.lastCall?.[0](false, refusal));
  expect(showAlert).toHaveBeenCalledWith(expect.objectContaining({ message }));
  // The variant was in this list at the tap. It is empty now because a refused free join fetches
  // the list again.
  expect(store.getState().freeVariantReducer.freeVariantsData.raraZaraGame).toEqual([]);
});

it('leads to the login when the session has ended, though only the tables were asked for', async () => {
  const end = jest.fn();
  const stopListening = appEventEmitter.on('sessionEnded', end);
  const message = 'Please log in again';
  jest.mocked(GamesController.getJoinedGames).mockRejectedValue([{ code: '401', message }]);
  void show().current(cashGame);
  await settle();
  findPosition();
  await settle();
  // Compares all calls at once: the event came a single time, with the message as its only
  // argument.
  expect(end.mock.calls).toEqual([[message]]);
  stopListening();
});
