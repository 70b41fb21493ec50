import { useEffect, useRef } from 'react';
import { GamesController } from '../../engine/GamesController';
import { useCurrentTableId, useSdkSelector } from '../../store/hooks';
import { GamePlayReduxStore } from '../../store/storeHolder';

/**
 * After a restart the app knows at most the table that the player came back to. The others are taken
 * up as well, or their turns would pass unseen. Each news of where the player sits is another try.
 */
export function useOtherTables() {
  const onScreen = useRef(0);
  onScreen.current = useCurrentTableId();
  const asked = useRef(new Set<string>());
  const joinedGames = useSdkSelector((state) => state.joinedGamesReducer.joinedGames);
  useEffect(() => {
    const { tables } = GamePlayReduxStore.getInstance().getState().gamePlayReducer;
    for (const [tableId, { wsUrl }] of Object.entries(joinedGames ?? {})) {
      if (tables[tableId] || asked.current.has(tableId)) continue;
      asked.current.add(tableId);
      GamesController.getinitializedRoom(wsUrl).updateTable(Number(tableId), (failure) => {
        asked.current.delete(tableId);
        // A table that is new to the engine takes the screen.
        if (failure === null) GamesController.setCurrentTableId(onScreen.current);
      });
    }
  }, [joinedGames]);
}
