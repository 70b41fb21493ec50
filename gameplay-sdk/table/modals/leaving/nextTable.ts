import { GamesController } from '../../../engine/GamesController';
import { NAVIGATION_ROUTES } from '../../../foundation/constants/host';
import { sdkNavigation } from '../../../foundation/navigation';
import { getJoinedGamesList } from '../../../store/selectors/lobby';
import { getCurrentTableId, getHasLeftTableValue } from '../../../store/selectors/tables';
import { refreshJoinedGames } from '../../refresh';

/** Where to go from the current table: the first other one, in the order of the ids as texts. */
export const findNextTable = (tableIds = getJoinedGamesList()): number | undefined =>
  [...tableIds]
    .sort()
    .map((tableId) => Number.parseInt(tableId, 10))
    .find((tableId) => tableId !== getCurrentTableId() && getHasLeftTableValue(tableId) === false);

/** Shows the player's next table, or the lobby when there is none. */
export function goToNextTable(tableIds?: string[]) {
  const tableId = findNextTable(tableIds);
  if (tableId !== undefined) GamesController.setCurrentTableId(tableId);
  void refreshJoinedGames();
  if (tableId === undefined) sdkNavigation.navigate(NAVIGATION_ROUTES.LOBBY);
}
