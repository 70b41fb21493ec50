import { setCurrentLobbyTab } from '@/components/useOpenLobbyTab';
import { GAMES_TAB_INDEXES, LOBBY_TAB_INDEXES, TOURNAMENT_FILTER_TYPES } from '@/constants/lobby';
import { ROUTES } from '@/constants/routes';
import { isPrivateTableEnabled } from '@/sdk-host/featureGates';
import { store } from '@/store';
import { openScreen } from '@/utils/openScreen';
import { setCurrentGamesTab, setCurrentTournamentFilter } from './lobbyActions';

// Ways that work from any screen, and from a game table as well.

export function openLobbyTab(tab: number): void {
  void store.dispatch(setCurrentLobbyTab(tab));
  openScreen(ROUTES.Lobby);
}

export function openGamesTab(tab: number): void {
  void store.dispatch(setCurrentGamesTab(tab));
  openLobbyTab(LOBBY_TAB_INDEXES.games);
}

/** Shows the tournaments that can be entered now, if the lobby has heard of any. */
export function openTournaments(): void {
  const { tournamentsAvailableFilters } = store.getState().tournamentReducer;
  const filter = tournamentsAvailableFilters.findIndex(
    ({ filterType }) => filterType === TOURNAMENT_FILTER_TYPES.regOpen,
  );
  if (filter >= 0) void store.dispatch(setCurrentTournamentFilter(filter));
  openGamesTab(GAMES_TAB_INDEXES.tournament);
}

export async function openPrivateTables(): Promise<void> {
  const isEnabled = await isPrivateTableEnabled();
  openGamesTab(isEnabled ? GAMES_TAB_INDEXES.privateTables : GAMES_TAB_INDEXES.games);
}
