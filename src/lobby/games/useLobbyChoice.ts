import { useGameChoice } from '@gameplay-sdk';
import { useAppDispatch, useAppSelector } from '@/store';
import { setCurrentGameType, setCurrentGameVariant } from '../lobbyActions';

/** The kinds of rummy on offer, and what the player looks at in the lobby. */
export function useLobbyChoice() {
  const dispatch = useAppDispatch();
  return useGameChoice({
    gameType: useAppSelector((state) => state.lobbyReducer.currentGameType),
    players: useAppSelector((state) => state.lobbyReducer.currentGameVariant),
    setGameType: (gameType) => void dispatch(setCurrentGameType(gameType)),
    setPlayers: (players) => void dispatch(setCurrentGameVariant(players)),
  });
}
