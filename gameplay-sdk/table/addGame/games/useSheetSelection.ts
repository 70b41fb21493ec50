import type { GameSelection } from '../../../lobby/useGameChoice';
import { useSdkSelector } from '../../../store/hooks';
import { setCurrentGameType, setCurrentGameVariant } from '../gameRoomLobbyActions';

/** What the player looks at in the sheet, or did when it closed. */
export const useSheetSelection = (): GameSelection => ({
  gameType: useSdkSelector((state) => state.gameRoomLobbyReducer.currentGameType),
  players: useSdkSelector((state) => state.gameRoomLobbyReducer.currentGameVariant),
  setGameType: setCurrentGameType,
  setPlayers: setCurrentGameVariant,
  isResumed: true,
});
