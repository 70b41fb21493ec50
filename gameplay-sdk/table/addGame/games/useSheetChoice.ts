import { useGameChoice } from '../../../lobby/useGameChoice';
import { useSdkSelector } from '../../../store/hooks';
import { setCurrentGameType, setCurrentGameVariant } from '../gameRoomLobbyActions';

/** The kinds of rummy on offer, and what the player looks at in the sheet, or did when it closed. */
export const useSheetChoice = () =>
  useGameChoice({
    gameType: useSdkSelector((state) => state.gameRoomLobbyReducer.currentGameType),
    players: useSdkSelector((state) => state.gameRoomLobbyReducer.currentGameVariant),
    setGameType: setCurrentGameType,
    setPlayers: setCurrentGameVariant,
    isResumed: true,
  });
