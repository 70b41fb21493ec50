import { getFocusedRouteNameFromRoute, useNavigationState } from '@react-navigation/native';
import { GAMES_TAB_INDEXES, LOBBY_TAB_INDEXES } from '@/constants/lobby';
import { ROUTES } from '@/constants/routes';
import { useAppSelector } from '@/store';

/** Whether the player looks at the lobby's games, and at no screen over them. */
export function useAreGamesInSight(): boolean {
  const screen = useNavigationState(({ routes, index }) => {
    const route = routes[index];
    return route && getFocusedRouteNameFromRoute(route);
  });
  const isGamesTab = useAppSelector(
    ({ lobbyReducer }) =>
      lobbyReducer.currentLobbyTab === LOBBY_TAB_INDEXES.games &&
      lobbyReducer.currentGamesTab === GAMES_TAB_INDEXES.games,
  );
  return isGamesTab && (screen ?? ROUTES.Lobby) === ROUTES.Lobby;
}
