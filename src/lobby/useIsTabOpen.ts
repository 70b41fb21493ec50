import { useIsFocused } from '@react-navigation/native';
import { useAppSelector } from '@/store';

/** Whether the player looks at this tab of the lobby, and at no screen over it. */
export function useIsTabOpen(tab: number): boolean {
  const isFocused = useIsFocused();
  const isCurrent = useAppSelector((state) => state.lobbyReducer.currentLobbyTab === tab);
  return isFocused && isCurrent;
}
