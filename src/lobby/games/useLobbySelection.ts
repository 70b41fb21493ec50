/*
 * Maps the lobby's part of the store onto the selection that the gameplay SDK works with: what is
 * called players there is kept as currentGameVariant, and both setters write back through lobby
 * actions.
 */
import type { GameSelection } from '@gameplay-sdk';
import { useAppDispatch, useAppSelector } from '@/store';
import { setCurrentGameType, setCurrentGameVariant } from '../lobbyActions';

/** What the player looks at in the lobby. */
export function useLobbySelection(): GameSelection {
  const dispatch = useAppDispatch();
  return {
    gameType: useAppSelector((state) => state.lobbyReducer.currentGameType),
    players: useAppSelector((state) => state.lobbyReducer.currentGameVariant),
    setGameType: (gameType) => void dispatch(setCurrentGameType(gameType)),
    setPlayers: (players) => void dispatch(setCurrentGameVariant(players)),
  };
}
