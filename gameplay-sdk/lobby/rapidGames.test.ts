/*
 * Checks which lists offer express or rapid games, and how the player's choice of rapid games is
 * kept. The helpers take no store as an argument, so `startStore` has to run before they are
 * called. Lists enter through dispatched actions, while the choice goes through both state and
 * storage.
 */
import { storage } from '@/platform/storage';
import { RAPID_RUMMY_SELECTION_MAP_DEFAULTS } from '../foundation/gameTypeVariants';
import { startStore } from '../testing/store';
import {
  getGameTypeToVorozEzaraVariantsPresentMap,
  isExpressGamesPresent,
  setVorozEzaraSelectionMapInStateAndAS,
  setVorozEzaraSelectionMapInStateFromAS,
} from './rapidGames';

const list = (field: string, stakes: object) => ({ options: { [field]: stakes } });

it('knows where express and rapid games are on offer', () => {
  const store = startStore();
  expect(isExpressGamesPresent()).toBe(false);
  expect(getGameTypeToVorozEzaraVariantsPresentMap()).toEqual({});
  // One rapid stake is enough: [false, true] counts as present and [false] does not. 1004 has no
  // `isRapidVariant`, so its map stays empty.
  const games = {
    1001: list('pointValue', { isRapidVariant: { 2: [false, true], 6: [false] } }),
    1004: list('entryFee', { maxDealsAllowed: { 2: [2, 1] } }),
  };
  const payload = { games, order: ['1001', '1004'] };
  store.dispatch({ type: 'GET_REAL_GAMES_SUCCEEDED', payload });
  expect(isExpressGamesPresent()).toBe(true);
  const cash = {
    1001: { 2: { areRapidVariantsPresent: true }, 6: { areRapidVariantsPresent: false } },
    1004: {},
  };
  expect(getGameTypeToVorozEzaraVariantsPresentMap()).toEqual({ ...cash, 2001: {}, 2004: {} });

  const practice = { 2001: list('pointValue', { isRapidVariant: { 2: [true] } }) };
  // Practice games come by their own action and must leave the cash results as they were.
  store.dispatch({ type: 'GET_PRACTICE_GAMES_SUCCEEDED', payload: { games: practice } });
  expect(getGameTypeToVorozEzaraVariantsPresentMap()).toEqual({
    ...cash,
    2001: { 2: { areRapidVariantsPresent: true } },
    2004: {},
  });
});

it('remembers which lists show only rapid games', async () => {
  let store = startStore();
  const selection = () => store.getState().vorozEzaraReducer.vorozEzaraSelectionMap;
  await setVorozEzaraSelectionMapInStateFromAS();
  expect(selection()).toEqual(RAPID_RUMMY_SELECTION_MAP_DEFAULTS);

  const chosen = { ...selection(), 1001: { 2: { isVorozEzaraSelected: true } } };
  await setVorozEzaraSelectionMapInStateAndAS(chosen);
  // A new store has forgotten the choice, so what is read next can only come from storage.
  store = startStore();
  await setVorozEzaraSelectionMapInStateFromAS();
  expect(selection()).toEqual(chosen);

  // Broken JSON must bring back the defaults, replacing the choice still held in state.
  await storage.setItem('RAPID_RUMMY_SELECTION_MAP_AS', '{');
  await setVorozEzaraSelectionMapInStateFromAS();
  expect(selection()).toEqual(RAPID_RUMMY_SELECTION_MAP_DEFAULTS);
});
