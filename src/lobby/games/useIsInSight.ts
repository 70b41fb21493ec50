import { useIsFocused } from '@react-navigation/native';
import { GAMES_TAB_INDEXES, LOBBY_TAB_INDEXES } from '@/constants/lobby';
import { useAppSelector } from '@/store';

/** Whether the player looks at one of the games' tabs, the first unless told otherwise, and at no other screen. */
export function useIsInSight(gamesTab: number = GAMES_TAB_INDEXES.games): boolean {
  const isFocused = useIsFocused();
  return useAppSelector(
    ({ lobbyReducer: { currentLobbyTab, currentGamesTab } }) =>
      isFocused && currentLobbyTab === LOBBY_TAB_INDEXES.games && currentGamesTab === gamesTab,
  );
}
