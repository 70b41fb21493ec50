/** @jest-environment node */
import './testing/network';

import { RummyGameSDK } from '.';
import type { Answer } from './host/answers';
import { startSandbox } from './testing/sandbox';
import { startStore } from './testing/store';

// Jest lifts this call above the imports, so the factory loads the replacement by itself instead
// of using an imported name.
jest.mock('@/platform/cookies', () => jest.requireActual('./testing/network'));

let sandbox: Awaited<ReturnType<typeof startSandbox>>;
beforeAll(async () => {
  sandbox = await startSandbox();
});
afterAll(async () => {
  // The SDK goes first, so it does not meet servers that have already stopped.
  RummyGameSDK.disposeSDK();
  await sandbox.stop();
});

/** What the SDK answers to the one who asked. */
const answerTo = (ask: (answer: Answer) => unknown) =>
  new Promise((resolve) => void ask((...answer) => resolve(answer)));

it('takes a player from the start to three tables and back to one of them', async () => {
  const store = startStore();
  // The default is worked out at each call, so `table()` follows whichever table is current at
  // that moment.
  const table = (id = store.getState().gamePlayReducer.currentTableId) =>
    store.getState().gamePlayReducer.tables[id]?.common;
  const events: string[] = [];
  const additionalParams = {
    isCashApp: true,
    customEndpoint: sandbox.endpoints,
    location: { latitude: 12.97, longitude: 77.59, accuracy: 20 },
  };
  await RummyGameSDK.init(
    { tenantId: 'velquaron', userToken: 'session' },
    { mode: 'CUSTOM', additionalParams },
    { logEvent: (name) => void events.push(name) },
  );
  const sdk = RummyGameSDK.getInstance();
  await Promise.all([sdk.getRealGames(), sdk.getPracticeGames()]);

  const { realGames } = store.getState().realGamesReducer;
  const { practiceGames } = store.getState().practiceGamesReducer;
  // Takes the first stake for two players, and 0 when any step on the way is absent.
  const firstVariant = (games: typeof realGames, type: number) =>
    games?.games?.[type]?.options.pointValue?.sdkParams[2]?.[0]?.variantId ?? 0;
  const practice = firstVariant(practiceGames, 2001);
  const cash = firstVariant(realGames, 1001);

  expect(await answerTo((answer) => sdk.joinTournament(answer, 500))).toEqual([true, null]);
  expect(await answerTo((answer) => sdk.joinGame(answer, practice))).toEqual([true, null]);
  expect(table()).toMatchObject({ variantId: practice, isPracticeGame: true });
  // Kept now, because each later join moves `table()` to another table.
  const practiceTable = table()?.tableId ?? 0;

  expect(await answerTo((answer) => sdk.joinGame(answer, cash))).toEqual([true, null]);
  expect(table()).toMatchObject({ variantId: cash, isPracticeGame: false });
  const opened = await answerTo((answer) => sdk.createTable(answer, 301, { autoStart: 0 }));
  expect(opened).toEqual([true, expect.objectContaining({ tableType: 'PRIVATE' })]);

  await sdk.getJoinedGames();
  // The practice, cash and private tables are open by now, so this fourth one is refused.
  expect(await answerTo((answer) => sdk.joinGame(answer, cash))).toEqual([
    false,
    expect.objectContaining({ name: 'MAX_PARALLEL_GAME_LIMIT' }),
  ]);
  const resumed = await answerTo((answer) => sdk.resumeGame(answer, practiceTable));
  expect(resumed).toEqual([true, null]);
  expect(table()?.tableId).toBe(practiceTable);
  // The order is part of the check. A private table logs the same event as a joined one, hence
  // three equal names in a row, and the refused join logs only that the limit was reached.
  expect(events).toEqual([
    'Auth_Success',
    'StartTournamentMiniLobby',
    'StartGamev2_Success',
    'StartGamev2_Success',
    'StartGamev2_Success',
    'MaxParallelGameLimitReached',
    'ResumeGamev2_Success',
  ]);
});
