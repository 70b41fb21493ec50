/*
 * Checks the helpers that order, split and trim lists of games, with plain objects and neither a
 * store nor a connection. Two small builders supply the entries, and each test changes only the
 * part it is about. Ids from 1001 stand for cash games and ids from 2001 for practice games.
 */
import {
  extractPracticeGamesFromWSData,
  extractRealGamesFromWSData,
  type GameListEntry,
  getNormalisedGameType,
  getTransformedRealGamesData,
  practiceGamesOrderInNumber,
  realGamesOrderInNumber,
  type StakeOptions,
  sortRealGamesByOrder,
} from './gameLists';

/**
 * The same address sits in `sdkParams` and in `wsUrls`, so a leak from either place is noticed.
 */
const stakes = (variantId: number): StakeOptions => ({
  values: { 2: [10] },
  onlinePlayersCount: { 2: [4] },
  checkPermission: { 2: [false] },
  badges: { 2: [''] },
  sdkParams: { 2: [{ variantId, url: 'ws://secret', valueProp: 1 }] },
  wsUrls: ['ws://secret'],
});
/**
 * `entry({})` has options but no stakes in them, which is still enough to be kept by the feed
 * helpers.
 */
const entry = (options: Partial<GameListEntry['options']>): GameListEntry => ({
  displayName: 'Points',
  onlinePlayersCount: 4,
  options: { playersPerTable: { values: ['2'], selectedIndex: 0 }, ...options },
});

it('leaves out of the order what is no cash game', () => {
  expect(realGamesOrderInNumber({ order: ['1001', '1', '1004'] })).toEqual([1001, 1004]);
  expect(practiceGamesOrderInNumber({ order: ['2001', '1'] })).toEqual([2001, 1]);
  expect(realGamesOrderInNumber({})).toEqual([]);
});

it('parts a frame of the lobby feed into cash and practice games', () => {
  const games = { 1001: entry({}), 1004: entry({}), 2001: entry({}) };
  expect(Object.keys(extractRealGamesFromWSData({ games }))).toEqual(['1001', '1004']);
  expect(Object.keys(extractPracticeGamesFromWSData({ games }))).toEqual(['2001']);
});

it('skips a game of the lobby feed that came without its stakes', () => {
  // The cast is needed because the type demands `options`, which a frame may lack.
  const bare = { displayName: 'Pool', onlinePlayersCount: 4 } as GameListEntry;
  const games = { 1001: entry({}), 1002: bare };
  expect(Object.keys(extractRealGamesFromWSData({ games }))).toEqual(['1001']);
});

it('tells the host of no game server, and keeps the list itself whole', () => {
  const games = {
    1001: entry({ pointValue: stakes(1) }),
    1002: entry({ entryFee: stakes(2) }),
    1003: entry({}),
  };
  const forHost = getTransformedRealGamesData({ realGames: { games }, realGamesOrder: [1001] });
  // Searching the whole text covers every nested field at once.
  expect(JSON.stringify(forHost)).not.toContain('secret');
  expect(forHost.games[1002]?.options.entryFee?.sdkParams).toEqual({ 2: [{ variantId: 2 }] });
  expect(forHost.realGamesOrder).toEqual([1001]);
  // The trimming must work on copies, because the SDK's own list still needs the server's address.
  expect(games[1001].options.pointValue?.sdkParams[2]?.[0]?.url).toBe('ws://secret');
});

it('lists games in order and skips those that are gone', () => {
  const games = { 1001: entry({}), 1004: entry({}) };
  // 1004 stands before 1001 here, so the result can only follow `order`, not the order of the
  // keys.
  const listed = sortRealGamesByOrder({ games, order: ['1004', '9999', '1001'] });
  expect(listed.map(({ _gameItemKey }) => _gameItemKey)).toEqual(['1004', '1001']);
});

it('finds the game type behind any list', () => {
  // The last digit decides: 2004 % 10 is 4, and a plain 4 stays 4.
  expect([1004, 2004, 4004, 4, 1005].map(getNormalisedGameType)).toEqual([4, 4, 4, 4, 5]);
});
