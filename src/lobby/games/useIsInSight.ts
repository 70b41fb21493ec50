import { useIsFocused } from '@react-navigation/native';
import { GAMES_TAB_INDEXES, LOBBY_TAB_INDEXES } from '@/constants/lobby';
import { useAppSelector } from '@/store';

/** Whether the player looks at the games, and at no other tab or screen. */
export function useIsInSight(): boolean {
  const isFocused = useIsFocused();
  return useAppSelector(
    ({ lobbyReducer: { currentLobbyTab, currentGamesTab } }) =>
      isFocused &&
      currentLobbyTab === LOBBY_TAB_INDEXES.games &&
      currentGamesTab === GAMES_TAB_INDEXES.games,
  );
}
