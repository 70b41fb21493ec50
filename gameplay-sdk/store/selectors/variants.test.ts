/*
 * Tests the variant selectors against a real store filled by the same actions that the list
 * requests send. Before each test the cash list is loaded, and a test that needs the practice list
 * loads it itself. The lists are small and built so that their gaps matter: an unknown price, a
 * price of 0, no prices at all, and a rapid game behind the dearest one.
 */
import { GET_PRACTICE_GAMES, GET_REAL_GAMES } from '../../foundation/constants/actionTypes';
import { startStore } from '../../testing/store';
import { getJoinGameProperties, getNextVariant, getVariantDetails } from './variants';

const stakes = (variantIds: number[], maxDealsAllowed: number[] = []) => ({
  values: { 2: variantIds.map((id) => id * 10) },
  onlinePlayersCount: { 2: variantIds.map(() => 3) },
  sdkParams: { 2: variantIds.map((variantId) => ({ variantId, url: `ws://${variantId}` })) },
  maxDealsAllowed: { 2: maxDealsAllowed },
  isRapidVariant: { 2: variantIds.map((id) => id === 2) },
});
const list = (games: object) => ({ games, order: Object.keys(games) });

let store: ReturnType<typeof startStore>;

// A fresh store keeps the lists of one test out of the next. Practice games stay unloaded here
// because one test checks the answer while they are missing.
beforeEach(() => {
  store = startStore();
  store.dispatch({
    type: `${GET_REAL_GAMES}_SUCCEEDED`,
    payload: list({
      1001: { options: { pointValue: stakes([3, 4, 2]) } },
      1002: { options: { entryFee: { ...stakes([31, 32, 33]), values: { 2: [10, null, 0] } } } },
      1003: { options: { entryFee: { ...stakes([41]), values: null } } },
      1004: { options: { entryFee: stakes([11, 12, 13, 14], [1, 2, 1, 2]) } },
    }),
  });
});

const loadPracticeGames = () =>
  store.dispatch({
    type: `${GET_PRACTICE_GAMES}_SUCCEEDED`,
    payload: list({ 2001: { options: { pointValue: stakes([21]) } } }),
  });

it('finds a variant with its stake and its game server', () => {
  loadPracticeGames();
  expect(getVariantDetails(2)).toMatchObject({
    gameId: '1001',
    pointValue: 20,
    maxPlayers: '2',
    wsUrl: 'ws://2',
    maxDealsAllowed: 0,
    cashGame: true,
  });
  expect(getVariantDetails(11)).toMatchObject({ entryFee: 110, maxDealsAllowed: 1 });
  expect(getVariantDetails(21)).toMatchObject({ gameId: '2001', cashGame: false });
  expect(getVariantDetails(41)).toMatchObject({ gameId: '1003', entryFee: undefined });
  expect(getVariantDetails(99)).toBeUndefined();
  expect(getVariantDetails(undefined)).toBeUndefined();
});

it('tells where a variant stands once both lists are there', () => {
  // Variant 2 is already in the cash list, yet the answer stays undefined until the practice list
  // has come too.
  expect(getJoinGameProperties(2)).toBeUndefined();
  loadPracticeGames();
  expect(getJoinGameProperties(2)).toEqual({
    currentGameVariant: '2',
    gameType: 1001,
    isPractice: false,
    isRapid: true,
    isFreeVariant: false,
  });
  expect(getJoinGameProperties(21)).toMatchObject({ gameType: 2001, isPractice: true });
});

// For game 1001 the stakes are 30, 40 and 20, so 3 leads to 4, but 4 leads nowhere. For 1002 they
// are 10, null and 0: 31 stops at the unknown price, while 32, whose own price is unknown, may go
// on to the free 33.
it.each([
  ['the next point value', 1001, 3, 4],
  ['nothing above the highest, though a cheaper rapid game follows', 1001, 4, undefined],
  ['the next game of one deal', 1004, 11, 13],
  ['the next game of two deals', 1004, 12, 14],
  ['no game whose price is unknown', 1002, 31, undefined],
  ['a game that costs nothing', 1002, 32, 33],
  ['nothing in an unknown list', 1005, 1, undefined],
])('offers %s', (_what, gameType, variantId, expected) => {
  expect(getNextVariant(gameType, '2', variantId)?.variantId).toBe(expected);
});
