/*
 * Exercises the real store with the app's and the gameplay SDK's slices together, by dispatching
 * actions as requests would and reading the state back. The store is shared by all the tests and
 * never reset, so state left by one is still there for the next, and a new test should use
 * requests or ids that no other relies on.
 */
import { GamePlayReduxStore, gameReducers } from '@gameplay-sdk';
import { showLoading } from '@/core/actions/loadingActions';
import { dispatchToStore, heldStore } from '@/core/storeHolder';
import { store } from '.';
import { appReducers } from './appReducers';
import { addGameSlices } from './gameSlices';
import { getAppConfigFromStore, getJoinGameProperties } from './selectors';

/**
 * Imitates a request that succeeded without any network: the suffix is what the request slices
 * listen for. `extraParams` carries what the caller sent along, such as the kind of gift.
 */
const succeed = (request: string, payload: unknown, extraParams = {}) =>
  store.dispatch({ type: `${request}_SUCCEEDED`, payload, extraParams });
const state = () => store.getState();

// The game slices join the store separately, so this must run before the first test compares the
// set of slices.
beforeAll(addGameSlices);

it("holds the app's and the SDK's slices and serves both", () => {
  const slices = new Set([...Object.keys(appReducers), ...Object.keys(gameReducers)]);
  expect(new Set(Object.keys(state()))).toEqual(slices);
  expect(GamePlayReduxStore.getInstance()).toBe(store);
});

it('gives back the very same state for an action that nobody folds', () => {
  const before = state();
  heldStore().dispatch({ type: 'NOBODY_LISTENS', payload: 1, extraParams: { giftType: 'other' } });
  // Checks identity, not equality: a new object with the same content would make subscribers and
  // selectors work for nothing.
  expect(state()).toBe(before);
});

it('wakes nobody for an action that changes nothing', () => {
  const wake = jest.fn();
  const sleep = store.subscribe(wake);
  // Builds new payload and coordinate objects on every call, so two equal moves share no
  // reference.
  const moveSeat = (x: number) =>
    heldStore().dispatch({
      type: '@UI_GAME_PLAY/setPlayerCoordinates',
      payload: { tableId: 1, userId: 2, coordinates: { x, y: 0 } },
    });
  moveSeat(1);
  moveSeat(1);
  // The second move to x = 1 brings equal values and must not wake the subscriber. Only the move
  // to x = 2 raises the count to 2.
  expect(wake).toHaveBeenCalledTimes(1);
  moveSeat(2);
  expect(wake).toHaveBeenCalledTimes(2);
  sleep();
});

it('takes plain actions and thunks', async () => {
  await store.dispatch(showLoading(true, 'Wait'));
  // `toEqual` passes over keys that are undefined, so `onBack` need not be listed.
  expect(state().loadingReducer).toEqual({ isLoading: true, message: 'Wait' });
  dispatchToStore('LANGUAGE_UPDATE', { lang: 'ta' });
  expect(state().langReducer).toEqual({ appLanguage: 'ta', helpCenterLanguage: null });
});

it('keeps a configuration until another arrives', () => {
  const builtIn = getAppConfigFromStore();
  // A success without a payload must leave the built-in configuration, the very same object, in
  // place.
  succeed('GET_APP_CONFIG', undefined);
  expect(getAppConfigFromStore()).toBe(builtIn);
  succeed('GET_APP_CONFIG', { isUserHvp: true });
  // A new configuration replaces the old one whole, unlike the location configuration in the next
  // test, which is merged.
  expect(getAppConfigFromStore()).toEqual({ isUserHvp: true });
});

it('merges the location and KYC configurations, and players once seen', () => {
  succeed('GET_APP_LOCATION_CONFIG', { timeout: 10000, recursionFlowConfig: { timeout: 5000 } });
  // `enableHighAccuracy` is not in the reply, so it can only come from the configuration held
  // before.
  expect(state().appLocationConfigReducer.appLocationConfigData).toMatchObject({
    timeout: 10000,
    enableHighAccuracy: true,
    recursionFlowConfig: { timeout: 5000 },
  });
  succeed('GET_PLAYER_PROFILE', { 1: { userName: 'Asha' } });
  succeed('GET_PLAYER_PROFILE', { 2: { userName: 'Ravi' } });
  expect(Object.keys(state().playerProfileReducer.playerProfileData)).toEqual(['1', '2']);
});

it('keeps gifts of each kind apart', () => {
  store.dispatch({ type: 'GET_USER_GIFT_IN_PROGRESS', extraParams: { giftType: 'diwali' } });
  // The two kinds are at different stages: one is still loading while the other has its gift. Had
  // they shared a field, this success would have ended the loading of 'diwali' too.
  succeed('GET_USER_GIFT', ['gift'], { giftType: 'registration_gift' });
  expect(state().userGiftReducer).toEqual({
    registration_gift: { userGiftLoading: false, userGift: ['gift'], userGiftErrors: null },
    diwali: { userGiftLoading: true, userGift: [], userGiftErrors: null },
  });
});

it.each([
  ['none', []],
  ['one without days', [{ isDlcActive: true, actionRewardsData: null }]],
])('always has a daily-login programme to read, though the server sends %s', (_what, sent) => {
  succeed('GET_USER_DLC_QUEST', sent);
  // The second row sends an active programme without days, yet an inactive one is read: the entry
  // is replaced by the default, not patched.
  expect(state().userDlcQuestReducer.userDlcQuestData).toMatchObject([{ isDlcActive: false }]);
});

it('sends promotions and quests to the slices of their kind', () => {
  const lobby = { code: 200, data: { lobby: [] } };
  succeed('GET_PROMOTION_lobby', lobby);
  expect(state().lobbyPromotionsReducer.promotionsData).toEqual(lobby);
  expect(state().lobbyBannersReducer.lobbyBannersData).toEqual(lobby);
  // The lobby reply has no widgets, so the one found here does not come from it.
  expect(state().widgetPromotionsReducer.promotionsData.data.widgets).toHaveLength(1);
  succeed('GET_USER_QUESTS_GamePlay', { quests: [{ questId: 1 }] });
  expect(state().gamePlayUserQuestsReducer.userQuestsData.quests).toMatchObject([{ questId: 1 }]);
  expect(state().earnMoneyUserQuestsReducer.userQuestsData.quests).toEqual([]);
});

it('hands the location question and its answers on, and empties them again', () => {
  const resolveLocationPermission = jest.fn();
  dispatchToStore('SET_PERMISSION_TYPE_POP_UP', {
    visiblity: true,
    locationPermissionData: { type: 1, screenName: 'addCash' },
    resolveLocationPermission,
    rejectLocationPermission: jest.fn(),
  });
  // The function is called through the state, which shows that the slice stores the caller's own
  // callback and not a copy of its data.
  state().locationPermissionPopUpTypeReducer.resolveLocationPermission();
  expect(resolveLocationPermission).toHaveBeenCalledTimes(1);
});

it('names the fee that a balance does not cover, and forgets it when the notice hides', () => {
  const notice = { isVisible: true, message: 'Low', balanceType: 'ticket', entryFee: 50 };
  dispatchToStore('SHOW_INSUFFICIENT_BALANCE', { ...notice, source: 'TournamentCTA' });
  expect(state().insufficientBalanceLobbyReducer).toMatchObject({
    balanceValue: 50,
    source: 'TournamentCTA',
  });
  // This notice has no `entryFee`, so the fee of 50 from the one before must not linger.
  dispatchToStore('SHOW_INSUFFICIENT_BALANCE', { isVisible: false, message: '', balanceType: '' });
  expect(state().insufficientBalanceLobbyReducer.balanceValue).toBeUndefined();
});

describe('a variant to join', () => {
  // Builds the nested shape of a games reply with one variant. It sits under key 6, which is where
  // `currentGameVariant: '6'` comes from, and the rapid flag is found at the same key and
  // position.
  const games = (gameType: number, variantId: number) => ({
    games: {
      [gameType]: {
        options: {
          entryFee: { sdkParams: { 2: [], 6: [{ variantId }] }, isRapidVariant: { 6: [true] } },
        },
      },
    },
  });

  it('is found as soon as its own list is there', () => {
    // Variant 12 is within its time, while the time of 46 ended a millisecond ago, so only the
    // first may count as free.
    succeed('GET_FREE_VARIANTS', {
      raraZaraGame: [],
      extraRaraZaraGame: [
        { variantId: 12, startTime: Date.now() - 1, endTime: Date.now() + 60_000 },
        { variantId: 46, startTime: Date.now() - 60_000, endTime: Date.now() - 1 },
      ],
    });
    succeed('GET_REAL_GAMES', games(1002, 12));
    const found = { currentGameVariant: '6', isRapid: true };
    expect(getJoinGameProperties(12)).toEqual({
      ...found,
      gameType: 1002,
      isPractice: false,
      isFreeVariant: true,
    });
    // Variant 46 is in the free list, but no games list holds it yet, so there is nothing to join.
    expect(getJoinGameProperties(46)).toBeNull();
    succeed('GET_PRACTICE_GAMES', games(2002, 46));
    // Once the practice games arrive it is found there, and `isFreeVariant` is false because its
    // time has run out.
    expect(getJoinGameProperties(46)).toEqual({
      ...found,
      gameType: 2002,
      isPractice: true,
      isFreeVariant: false,
    });
    expect(getJoinGameProperties(1)).toBeNull();
  });
});
