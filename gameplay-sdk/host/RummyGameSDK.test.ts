/*
 * Drives RummyGameSDK through its whole life: asking ahead, starting, refusing a player, polling,
 * moving to the background and being disposed. The lobby feed, the game lists, the cookies, the
 * app state and the HTTP layer are mocked, while the configuration, the log and the user data are
 * real. A fake clock moves the polls, and the tests then count calls or compare their order. The
 * SDK keeps its instance in a static field, so each test must end by disposing it.
 */
import { type AppActivity, onAppStateChange } from '@/platform/appState';
import { readCookies } from '@/platform/cookies';
import { GamesController } from '../engine/GamesController';
import { ConfigController } from '../foundation/config/ConfigController';
import type { AdditionalParams } from '../foundation/config/initParams';
import { httpRequest } from '../foundation/http/httpRequest';
import type { HttpRequest } from '../foundation/http/types';
import { Logger } from '../foundation/logger';
import { UserInfo } from '../foundation/UserInfo';
import { NodeWsSdkController } from '../lobby/lobbyFeed';
import { startStore } from '../testing/store';
import { RummyGameSDK } from './RummyGameSDK';

jest.mock('@/platform/appState');
jest.mock('@/platform/cookies');
// Jest lifts this call above the imports, so the factory builds all it needs inside itself.
jest.mock('../engine/GamesController', () => {
  const names = ['getRealGames', 'getJoinedGames', 'getPracticeGames', 'getTournaments'];
  const reads = Object.fromEntries(names.map((name) => [name, jest.fn(async () => ({}))]));
  return { GamesController: { ...reads, dispose: jest.fn() } };
});
jest.mock('../lobby/lobbyFeed', () => ({
  NodeWsSdkController: {
    init: jest.fn(),
    getRealGamesViaWs: jest.fn(),
    getJoinedGamesViaWs: jest.fn(),
    dispose: jest.fn(),
  },
}));
jest.mock('../foundation/http/httpRequest');

const feed = jest.mocked(NodeWsSdkController);
const games = jest.mocked(GamesController);
const requests = jest.mocked(httpRequest);
const logEvent = jest.fn();
const credentials = { tenantId: 'velquaron', userToken: 'secret-session' };
const userProfile = { userId: 7, brandId: 2, orgId: '30' };
const partnerProfile = { userId: 8, brandId: 3, orgId: '31' };

/** What the API host says to each path; an error or a list of errors is a refusal. */
const serve = (replies: Record<string, unknown> = {}) =>
  requests.mockImplementation(async ({ url }: HttpRequest) => {
    // A test's replies are spread last and win. A path given as undefined therefore loses its
    // default reply and ends as a plain error, while an array is thrown as it is, as a list of
    // refusals.
    const reply = { '/partner/user/auth': partnerProfile, '/user/summary': {}, ...replies }[url];
    if (reply === undefined || Array.isArray(reply)) throw reply ?? new Error(`No ${url}`);
    return { status: { success: true, errors: [] }, data: reply };
  });
const requestedPaths = () => requests.mock.calls.map(([{ url }]) => url);

/**
 * With disableAuth the profile comes from the host, so a start asks the partner nothing unless a
 * test passes other parameters.
 */
const start = (additionalParams: AdditionalParams = { disableAuth: true }) =>
  RummyGameSDK.init(credentials, { userProfile, additionalParams }, { logEvent });

/**
 * Holds the listener that the SDK registers, so that a test can move the app to the background and
 * back.
 */
let moveApp: (activity: AppActivity) => void;
const stopFollowingApp = jest.fn();

beforeEach(() => {
  // The fake clock must be in place before a start, or the polls would run on real time.
  jest.useFakeTimers();
  jest.clearAllMocks();
  startStore();
  serve();
  jest.mocked(readCookies).mockResolvedValue({ 'zp-session-id': 'session' });
  jest.mocked(onAppStateChange).mockImplementation((listener) => {
    moveApp = listener;
    return stopFollowingApp;
  });
});

afterEach(() => {
  // Disposing comes before the real clock returns, so that the polls are cleared on the clock that
  // started them.
  RummyGameSDK.disposeSDK();
  jest.useRealTimers();
});

it('cannot be used before it has started', () => {
  expect(RummyGameSDK.isInitialized()).toBe(false);
  expect(RummyGameSDK.getInstance).toThrow(
    'SDK not initialized. Initialize the SDK before calling getInstance()',
  );
});

it('opens the feed once the session is known, and then fetches what the lobby shows', async () => {
  await start();
  const order = [feed.init, feed.getJoinedGamesViaWs, games.getRealGames, games.getPracticeGames];
  // Jest numbers calls across all mocks, so the numbers can be compared. A mock that was not
  // called counts as 0, which breaks the ascending order or, for feed.init, the check against the
  // cookies below.
  const calls = order.map(({ mock }) => mock.invocationCallOrder[0] ?? 0);
  expect(calls).toEqual([...calls].sort((a, b) => a - b));
  expect(jest.mocked(readCookies).mock.invocationCallOrder[0]).toBeLessThan(calls[0] ?? 0);
  expect(requestedPaths()).toEqual(['/user/summary']);
  expect(UserInfo.getInstance().getUserId()).toBe(7);
  expect(logEvent.mock.calls).toEqual([['Auth_Success', {}]]);
});

it('asks ahead of its start without coming to life, and then asks nothing twice', async () => {
  const additionalParams = { disableAuth: true, enableConfigBasedGamePlayFunctionalities: true };
  serve({ '/gamePlay/config': {} });
  const ahead = await RummyGameSDK.askAhead({ additionalParams });
  expect(RummyGameSDK.isInitialized()).toBe(false);
  expect(feed.init).not.toHaveBeenCalled();

  await RummyGameSDK.init(credentials, { userProfile, additionalParams }, { logEvent }, ahead);
  // The configuration asked for ahead is used again, and the user summary is left out because a
  // start with `ahead` skips it.
  expect(requestedPaths()).toEqual(['/gamePlay/config']);
  for (const read of [games.getRealGames, games.getPracticeGames, games.getJoinedGames]) {
    // The real and practice games were read by askAhead, the joined games by the start itself.
    expect(read).toHaveBeenCalledTimes(1);
  }
  expect(feed.init).toHaveBeenCalled();
});

it('takes the profile from the partner unless the host vouches for the player', async () => {
  await start({});
  expect(requests.mock.calls[0]?.[0]).toMatchObject({
    url: '/partner/user/auth',
    body: { partnerUid: 'velquaron', userToken: 'secret-session' },
  });
  // The partner's 8 wins over the 7 in the host's profile.
  expect(UserInfo.getInstance().getUserId()).toBe(8);
});

it.each([
  [
    'a blocked player',
    [{ code: '1', message: 'Blocked', data: { reason: 'UserBlocked' } }],
    'USER_BLOCKED',
    ['UserBlocked', { reason: 'UserBlocked', message: 'Blocked' }],
  ],
  [
    'another refusal',
    [{ code: '1', message: 'Who?' }],
    'AUTH_FAILED',
    ['Auth_Failure', { reason: '', message: 'Who?' }],
  ],
  ['no answer', undefined, 'AUTH_FAILED', ['Auth_Failure', {}]],
])('does not start after %s', async (_why, reply, name, event) => {
  // A running SDK comes first, so the last check also shows that a refused start leaves no old
  // instance behind. Its own success event is cleared from the mock.
  await start();
  logEvent.mockClear();
  serve({ '/partner/user/auth': reply });
  await expect(start({})).rejects.toMatchObject({ name });
  expect(logEvent.mock.calls).toEqual([event]);
  expect(RummyGameSDK.isInitialized()).toBe(false);
});

it('starts without a configuration from the server, and without audio and video', async () => {
  await start({
    disableAuth: true,
    enableConfigBasedGamePlayFunctionalities: true,
    isAudioVideoInPrivateTablesEnabled: true,
  });
  // Neither the configuration nor the access token has a reply here, so both requests fail, and
  // the start must still succeed with the default poll interval.
  expect(requestedPaths()).toEqual([
    '/gamePlay/config',
    '/user/summary',
    '/vexaSdk/getAccessToken',
  ]);
  expect(RummyGameSDK.isInitialized()).toBe(true);
  expect(ConfigController.getGamePlayConfig().gamesPollInterval).toBe(5000);
});

it('keeps the lists fresh while the app is in front', async () => {
  serve({ '/gamePlay/config': { gamesPollInterval: 4000 } });
  await start({ disableAuth: true, enableConfigBasedGamePlayFunctionalities: true });
  const asked = () => {
    const counts = [feed.getRealGamesViaWs, feed.getJoinedGamesViaWs].map(
      ({ mock }) => mock.calls.length,
    );
    feed.getRealGamesViaWs.mockClear();
    feed.getJoinedGamesViaWs.mockClear();
    return counts;
  };
  // This call just empties the counters of what the start itself asked.
  asked();
  jest.advanceTimersByTime(8000);
  // At an interval of 4000, eight seconds bring two requests for real games and four for joined
  // ones.
  expect(asked()).toEqual([2, 4]);

  // Out of view, the real games are no longer asked for, but the joined games go on. Back in view,
  // the real games are asked for at once, without waiting for the next turn.
  RummyGameSDK.setGamesInView(false);
  jest.advanceTimersByTime(8000);
  expect(asked()).toEqual([0, 4]);
  RummyGameSDK.setGamesInView(true);
  expect(asked()).toEqual([1, 0]);

  moveApp('background');
  jest.advanceTimersByTime(60_000);
  expect(asked()).toEqual([0, 0]);

  games.getJoinedGames.mockClear();
  // The first read after the return fails, which must not keep the polls from starting again.
  games.getJoinedGames.mockRejectedValueOnce(new Error('Network Error'));
  moveApp('active');
  expect(games.getJoinedGames).toHaveBeenCalledTimes(1);
  jest.advanceTimersByTime(4000);
  expect(asked()).toEqual([1, 2]);

  RummyGameSDK.disposeSDK();
  jest.advanceTimersByTime(60_000);
  expect(asked()).toEqual([0, 0]);
  expect(stopFollowingApp).toHaveBeenCalled();
});

it('follows joined games during play until the first deadline, and tournaments at once', async () => {
  await start();
  const sdk = RummyGameSDK.getInstance();
  // The polls of the start also ask for joined games and would spoil the count.
  sdk.disposePollGames();
  feed.getJoinedGamesViaWs.mockClear();
  sdk.startPollGameplayJoinedGames(Date.now() + 40_000);
  sdk.startPollGameplayJoinedGames(Date.now() + 400_000);
  jest.advanceTimersByTime(300_000);
  // The first deadline, 40 seconds away, holds. Had the second call moved it to 400 seconds,
  // requests would have gone on through the five minutes.
  expect(feed.getJoinedGamesViaWs).toHaveBeenCalledTimes(2);

  sdk.startPollTournaments();
  // A second call while the poll runs neither asks again nor adds a timer: ten seconds later there
  // is one more request, not two.
  sdk.startPollTournaments();
  expect(games.getTournaments).toHaveBeenCalledTimes(1);
  jest.advanceTimersByTime(10_000);
  expect(games.getTournaments).toHaveBeenCalledTimes(2);
  sdk.disposePollTournaments();
});

it('stays closed when it is disposed before the session is known', async () => {
  let giveCookies = (_cookies: Record<string, string>) => {};
  // The cookies stay pending until the test hands them over, which holds the start at its wait for
  // the session.
  jest.mocked(readCookies).mockReturnValue(new Promise((resolve) => (giveCookies = resolve)));
  const starting = start();
  // Lets the waiting promises run until the instance exists; its start still hangs on the cookies.
  await jest.advanceTimersByTimeAsync(0);
  expect(RummyGameSDK.isInitialized()).toBe(true);
  RummyGameSDK.disposeSDK();
  giveCookies({});
  await starting;
  // After its wait, the start finds that it is no longer the current instance and returns before
  // it opens the feed.
  expect(feed.init).not.toHaveBeenCalled();
});

it('keeps the session and the key of the crash reports out of its log', async () => {
  const secrets = { sentryDsn: 'secret-key', userToken: 'secret-session' };
  // disableAuth matters here: the partner request carries the user token in its body and would put
  // it among the calls examined below.
  await start({ disableAuth: true, ...secrets });
  void Logger.publishLogs();
  await jest.advanceTimersByTimeAsync(0);
  const shipped = JSON.stringify(requests.mock.calls);
  // Finding the tenant proves that the log was really shipped, so the absence of the secrets means
  // something.
  expect(shipped).toContain('velquaron');
  expect(shipped).not.toContain('secret');
});
