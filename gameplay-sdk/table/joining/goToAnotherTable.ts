import { HASTY_TAPS_MS } from '@/foundation/hastyTaps';
import { showToast } from '@/platform/toast';
import { GamesController } from '../../engine/GamesController';
import { TOAST_DURATIONS } from '../../foundation/constants/uiTimes';
import { sdkLocale } from '../../foundation/locale/sdkLocale';
import type { Answer } from '../../host/answers';
import { getCurrentTableId } from '../../store/selectors/tables';
import { GamePlayReduxStore } from '../../store/storeHolder';
import { coverTable } from '../modals/notices/notices';
import { refreshJoinedGames } from '../refresh';
import { isPlayerAwaited } from '../stages';

const state = () => GamePlayReduxStore.getInstance().getState();

const say = (name: string) =>
  showToast(sdkLocale.get(`GameRoomLobbyScreen.Text.${name}`), TOAST_DURATIONS.MEDIUM);

function isAwaitedAt(tableId: number): boolean {
  const table = state().gamePlayReducer.tables[tableId];
  return !!table && isPlayerAwaited(table);
}

/**
 * A new table comes on screen with its seat, but not over the one where the player has to move. Gives what
 * to do once it is there.
 */
export function holdScreen(): () => void {
  // A table that came with its seat is on screen without ever having been chosen.
  GamesController.setCurrentTableId(getCurrentTableId());
  return () => {
    // The player may have gone to another of their tables meanwhile.
    const present = GamesController.currentTableId;
    if (isAwaitedAt(present)) GamesController.setCurrentTableId(present);
  };
}

let isOnTheWay = false;
/** The button that was tapped is still there for a moment: a double tap must not pay for two seats. */
let hasJustArrived = false;

/**
 * Takes a player from one table to another, on one way at a time. A table that waits for their move is
 * neither covered meanwhile nor left.
 */
export function goToAnotherTable(loaderText: string, way: (answer: Answer) => void, end: Answer) {
  if (state().gamePlayRoomReducer.doubleWindow.isValid) {
    return say('ConnectedFromAnotherDeviceAlert');
  }
  if (isOnTheWay) return say('StillJoining');
  if (hasJustArrived) return;
  isOnTheWay = true;
  const uncover = coverTable(sdkLocale.get(loaderText));
  const stayWhereAwaited = holdScreen();
  // The loader is not to be seen then.
  if (isAwaitedAt(getCurrentTableId())) say('JoiningTable');
  way((...outcome) => {
    isOnTheWay = false;
    uncover();
    const [isSuccess] = outcome;
    if (isSuccess) {
      hasJustArrived = true;
      setTimeout(() => {
        hasJustArrived = false;
      }, HASTY_TAPS_MS);
      stayWhereAwaited();
      void refreshJoinedGames();
    }
    end(...outcome);
  });
}
