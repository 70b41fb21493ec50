/*
 * Checks how GamesController keeps its tables in step with the list of joined games, and how it
 * settles tournament changes that are refused or get no answer. HTTP and the game server are
 * mocked, so a test sets the reply, calls the controller, and looks at the held tables, the store
 * or the callback. GamesController is a single object shared by the tests, hence the cleanup after
 * each one.
 */
import { SilentServerError } from '@/foundation/http/sendRequest';
import { httpRequest } from '../foundation/http/httpRequest';
import type { HttpRequest } from '../foundation/http/types';
import { createGameServer, tableOf, url } from '../testing/gameServer';
import { startStore } from '../testing/store';
import { GamesController } from './GamesController';

let mockServer: ReturnType<typeof createGameServer>;
// Jest hoists this above the imports. The factory may refer to mockServer because of its prefix,
// and the inner function reads it late, after beforeEach has set it.
jest.mock('./connection/SdkInitializer', () => ({ SdkInitializer: () => mockServer.sdk }));
jest.mock('../foundation/http/httpRequest');

const requests = jest.mocked(httpRequest);
const joined = (...tableIds: number[]) => ({
  data: { games: Object.fromEntries(tableIds.map((id) => [id, { sdkParams: { url } }])) },
});

let store: ReturnType<typeof startStore>;
const storedTables = () => Object.keys(store.getState().gamePlayReducer.tables).map(Number);
function sitDownAt(tableId: number) {
  GamesController.getinitializedRoom(url).joinTable({ variantId: 79 });
  mockServer.answer(tableOf({ tableId }));
}

beforeEach(() => {
  store = startStore();
  mockServer = createGameServer();
  mockServer.accept();
  requests.mockReset();
});
afterEach(() => {
  // Rooms left over would carry their tables into the next test.
  GamesController.dispose();
  jest.useRealTimers();
});

it('takes up every table at which the player sits', async () => {
  sitDownAt(7);
  requests.mockResolvedValue(joined(7, 8));
  await GamesController.refreshJoinedGamesConnection();
  // Table 7 is held already, so a single question goes out, for table 8.
  expect(mockServer.asked()).toEqual(['getMyDetails']);
  mockServer.answer(tableOf({ tableId: 8 }));
  expect(GamesController.heldTables()).toEqual([7, 8]);
  expect(GamesController.getRoomController(8)?.url).toBe(url);
  expect(GamesController.getTableController(9)).toBeNull();
});

it('drops tables that were left, but none that came while it asked', async () => {
  sitDownAt(7);
  sitDownAt(8);
  // Table 9 arrives after 7 and 8 were noted as held but before the reply. The reply names just 8,
  // so 7 goes and 9 stays.
  requests.mockImplementation(async () => {
    sitDownAt(9);
    return joined(8);
  });
  await GamesController.getJoinedGames();
  expect(GamesController.heldTables()).toEqual([8, 9]);
  expect(storedTables()).toEqual([8, 9]);
});

it('keeps all tables when nobody can say where the player sits', async () => {
  sitDownAt(7);
  const failure = new Error('offline');
  requests.mockRejectedValue(failure);
  // getJoinedGames passes the failure on, while refreshJoinedGamesConnection logs it and resolves.
  await expect(GamesController.getJoinedGames()).rejects.toBe(failure);
  await expect(GamesController.refreshJoinedGamesConnection()).resolves.toBeUndefined();
  expect(GamesController.heldTables()).toEqual([7]);
});

it('tells who joins a tournament the first of the refusals', async () => {
  const refusal = { code: '9', message: 'Full' };
  requests.mockRejectedValue([refusal, { code: '1' }]);
  const callback = jest.fn();
  await GamesController.joinTournament(500, callback);
  expect(callback.mock.calls).toEqual([[false, refusal]]);
});

// A place of 0 or more counts as entered. After a lost answer a join is done at 0 and not at -1; a
// withdrawal is done at -1 and not at 2.
it.each([
  ['joinTournament', 0, [true, undefined]],
  ['joinTournament', -1, [false, expect.objectContaining({ name: 'NOT_DONE' })]],
  ['withdrawTournament', -1, [true, undefined]],
  ['withdrawTournament', 2, [false, expect.objectContaining({ name: 'NOT_DONE' })]],
] as const)(
  'looks up what became of a %s whose answer got lost: place %d',
  async (change, waitlistPosition, told) => {
    requests.mockImplementation(async ({ url: path }: HttpRequest) => {
      if (path !== '/tournament') throw new Error('Network Error');
      return { data: { tournaments: { 500: { userStatus: { waitlistPosition } } } } };
    });
    const callback = jest.fn();
    await GamesController[change](500, callback);
    expect(callback.mock.calls).toEqual([told]);
  },
);

it('tells of a withdrawal that was given up once it can no longer undo the next entry', async () => {
  jest.useFakeTimers();
  requests.mockImplementation(async ({ url: path }: HttpRequest) => {
    if (path !== '/tournament') throw new SilentServerError();
    return { data: { tournaments: { 500: { userStatus: { waitlistPosition: -1 } } } } };
  });
  const callback = jest.fn();
  // Not awaited, since it cannot end until the fake clock moves. The list already shows -1, yet
  // the callback is held back until 5000 ms, because a withdrawal also awaits untilPast.
  void GamesController.withdrawTournament(500, callback);
  await jest.advanceTimersByTimeAsync(4900);
  expect(callback).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(100);
  expect(callback.mock.calls).toEqual([[true, undefined]]);
});
