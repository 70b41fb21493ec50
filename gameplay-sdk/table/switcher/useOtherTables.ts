import { useEffect, useRef } from 'react';
import { GamesController } from '../../engine/GamesController';
import { useCurrentTableId } from '../../store/hooks';
import { GamePlayReduxStore } from '../../store/storeHolder';

/**
 * After a restart the app knows only the table that the player came back to. The others are taken up
 * beside it, or their turns would pass unseen.
 */
export function useOtherTables() {
  const onScreen = useRef(0);
  onScreen.current = useCurrentTableId();
  useEffect(() => {
    const { joinedGamesReducer, gamePlayReducer } = GamePlayReduxStore.getInstance().getState();
    for (const [tableId, { wsUrl }] of Object.entries(joinedGamesReducer.joinedGames ?? {})) {
      if (gamePlayReducer.tables[tableId]) continue;
      GamesController.getinitializedRoom(wsUrl).updateTable(Number(tableId), (failure) => {
        // A table that is new to the engine takes the screen.
        if (failure === null) GamesController.setCurrentTableId(onScreen.current);
      });
    }
  }, []);
}
