/*
 * Follows numbered offer links against the real store and checks the route announced on
 * appNavigation together with the lobby fields the link should set. The store is shared by the
 * cases, so each row names only the fields its own link is answerable for.
 */
import { GamesController } from '@gameplay-sdk';
import { ROUTES } from '@/constants/routes';
import { appEventEmitter } from '@/core/appEventEmitter';
import { store } from '@/store';
import { followOffer } from './offerWays';

// With the gate answering yes, openPrivateTables picks the private tables tab rather than the
// plain games tab.
jest.mock('@/sdk-host/featureGates', () => ({ isPrivateTableEnabled: async () => true }));

it.each([
  [1, ROUTES.Packs, {}],
  [4, ROUTES.Lobby, { currentLobbyTab: 2 }],
  [5, ROUTES.Lobby, { currentLobbyTab: 0, currentGamesTab: 1 }],
  [10, ROUTES.Lobby, { currentLobbyTab: 4 }],
  [16, ROUTES.KYC, {}],
  [22, ROUTES.Lobby, { currentLobbyTab: 0, currentGamesTab: 2 }],
  [32, ROUTES.Lobby, { currentLobbyTab: 3, currentReferralTab: 2 }],
  [34, ROUTES.Lobby, { currentGameType: 1, currentGameVariant: '6', currentGamesTab: 0 }],
  [37, ROUTES.ScratchCardsHistory, {}],
  [30, ROUTES.Lobby, { currentGameType: 5 }],
  [33, ROUTES.Lobby, { currentGameType: 4, currentGameVariant: '2', currentMaxDeals: 1 }],
  [Number.NaN, undefined, {}],
])('the link %p of an offer leads to %p', async (link, route, lobby) => {
  const opened: string[] = [];
  const stop = appEventEmitter.on('appNavigation', (wish) => opened.push(wish.route));
  followOffer(link);
  // Some ways await something before they navigate, as openPrivateTables does with its gate, so
  // the queued promises get a turn first.
  await new Promise((resolve) => setTimeout(resolve));
  stop();
  expect(opened).toEqual(route ? [route] : []);
  expect(store.getState().lobbyReducer).toMatchObject(lobby);
});

it.each([
  ['Points for two is led to the tables for six, which the bonus hour counts', 34, 1001, '6'],
  ['Deals for six is led to the tables for two, which have games of one deal', 33, 1004, '2'],
])('who last played %s', async (_where, link, list, players) => {
  // The opposite variant is stored first, so the check can pass only if following the link changed
  // it.
  await GamesController.setGameTypeVariantInAsyncStorage(list, players === '2' ? '6' : '2');
  followOffer(link);
  await new Promise((resolve) => setTimeout(resolve));
  expect(await GamesController.getGameTypeVariantFromAsyncStorage(list)).toBe(players);
});
