import { setCurrentLobbyTab } from '@/components/useOpenLobbyTab';
import { GAMES_TAB_INDEXES, LOBBY_TAB_INDEXES } from '@/constants/lobby';
import { ROUTES, type RouteName } from '@/constants/routes';
import { appEventEmitter } from '@/core/appEventEmitter';
import { isPrivateTableEnabled } from '@/sdk-host/featureGates';
import { store } from '@/store';
import { setCurrentGamesTab } from './lobbyActions';

// Ways that work from any screen, and from a game table as well.

export const openRoute = (route: RouteName, params?: Record<string, unknown>): void =>
  appEventEmitter.emit('appNavigation', { route, params });

export function openLobbyTab(tab: number): void {
  void store.dispatch(setCurrentLobbyTab(tab));
  openRoute(ROUTES.Lobby);
}

export function openGamesTab(tab: number): void {
  void store.dispatch(setCurrentGamesTab(tab));
  openLobbyTab(LOBBY_TAB_INDEXES.games);
}

export async function openPrivateTables(): Promise<void> {
  const isEnabled = await isPrivateTableEnabled();
  openGamesTab(isEnabled ? GAMES_TAB_INDEXES.privateTables : GAMES_TAB_INDEXES.games);
}
