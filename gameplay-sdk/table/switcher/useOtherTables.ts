import { useEffect, useReducer, useRef } from 'react';
import { isGone } from '../../engine/connection/failures';
import type { RoomController } from '../../engine/RoomController';
import { useSdkSelector } from '../../store/hooks';
import { GamePlayReduxStore } from '../../store/storeHolder';
import { refreshJoinedGames } from '../refresh';

const PAUSE_MS = 2000;

/**
 * After a restart the app knows at most the table that the player came back to. The others are taken
 * up as well, or their turns would pass unseen. What fails is tried again for as long as they sit there.
 */
export function useOtherTables(getRoom: (url: string) => RoomController) {
  const asked = useRef(new Set<string>());
  const [tries, tryAgain] = useReducer((count: number) => count + 1, 0);
  const joinedGames = useSdkSelector((state) => state.joinedGamesReducer.joinedGames);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each try asks for what is still missing.
  useEffect(() => {
    const { tables } = GamePlayReduxStore.getInstance().getState().gamePlayReducer;
    for (const [tableId, { wsUrl }] of Object.entries(joinedGames ?? {})) {
      if (!wsUrl || tables[tableId] || asked.current.has(tableId)) continue;
      asked.current.add(tableId);
      getRoom(wsUrl).updateTable(Number(tableId), (failure) => {
        asked.current.delete(tableId);
        if (failure === null) return;
        setTimeout(async () => {
          // Where the player has no seat, the list of tables may be old.
          if (isGone(failure)) await refreshJoinedGames();
          tryAgain();
        }, PAUSE_MS);
      });
    }
  }, [joinedGames, getRoom, tries]);
}
