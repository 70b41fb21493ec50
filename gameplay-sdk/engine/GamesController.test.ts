import { httpRequest } from '../foundation/http/httpRequest';
import type { HttpRequest } from '../foundation/http/types';
import { createGameServer, tableOf, url } from '../testing/gameServer';
import { startStore } from '../testing/store';
import { GamesController } from './GamesController';

let mockServer: ReturnType<typeof createGameServer>;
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
afterEach(() => GamesController.dispose());

it('takes up every table at which the player sits', async () => {
  sitDownAt(7);
  requests.mockResolvedValue(joined(7, 8));
  await GamesController.refreshJoinedGamesConnection();
  expect(mockServer.asked()).toEqual(['getMyDetails']);
  mockServer.answer(tableOf({ tableId: 8 }));
  expect(GamesController.heldTables()).toEqual([7, 8]);
  expect(GamesController.getRoomController(8)?.url).toBe(url);
  expect(GamesController.getTableController(9)).toBeNull();
});

it('drops tables that were left, but none that came while it asked', async () => {
  sitDownAt(7);
  sitDownAt(8);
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
  await expect(GamesController.getJoinedGames()).rejects.toBe(failure);
  await expect(GamesController.refreshJoinedGamesConnection()).resolves.toBeUndefined();
  expect(GamesController.heldTables()).toEqual([7]);
});

it.each([
  [
    'the first refusal',
    [{ code: '9', message: 'Full' }, { code: '1' }],
    { code: '9', message: 'Full' },
  ],
  ['what kept the request from the server', { message: 'offline' }, { message: 'offline' }],
])('tells who joins a tournament %s', async (_what, failure, told) => {
  requests.mockImplementation(async ({ url: path }: HttpRequest) => {
    throw path === '/tournament/join' ? failure : new Error(path);
  });
  const callback = jest.fn();
  await GamesController.joinTournament(500, callback);
  expect(callback.mock.calls).toEqual([[false, told]]);
});
