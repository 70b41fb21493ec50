import { GamesController } from '../../engine/GamesController';
import { HidingInfoBeforeToss } from '../operations/HidingInfoBeforeToss';
import { VibrateOnTurnManager } from '../operations/VibrateOnTurnManager';
import { useLimitReport } from './useLimitReport';
import { useOtherTables } from './useOtherTables';

const getRoom = (url: string) => GamesController.getWatchedRoom(url);

/** Keeps the player's tables alive while none of them is on screen. Draws nothing. */
export function TablesFromLobby() {
  useOtherTables(getRoom);
  useLimitReport();
  return (
    <>
      <HidingInfoBeforeToss />
      <VibrateOnTurnManager />
    </>
  );
}
