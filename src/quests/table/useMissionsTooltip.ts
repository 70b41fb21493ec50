/*
 * Shows the missions tooltip at a table by way of the arbiter it is handed, and reports the
 * table's details once it is shown. The player's turn is checked twice: before the tooltip may
 * appear, and at each render while it is open.
 */
import { TOOLTIP_TYPES } from '@/constants/tooltips';
import { tellMixPanel } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { type TableArbiter, useTableTooltip } from '@/overlays/tooltips/useTableTooltip';
import { store, useAppSelector } from '@/store';
import {
  getCurrentStateOfTable,
  getCurrentTableCommonDetails,
  getJoinedGamesList,
} from '@/store/selectors';
import { isOwnTurn } from './tableDetails';

function reportSeen(tableId: number): void {
  const { variantName, playerList, joiningFee, ...common } = getCurrentTableCommonDetails();
  tellMixPanel(ANALYTIC_EVENTS.MixPanel.MissionIconToolTipSeen, {
    runningGames: getJoinedGamesList().length,
    gameVariant: variantName,
    maxPlayersSelected: playerList?.length,
    gameTableId: common.tableId,
    gameTableValue: joiningFee,
    gameStatus: getCurrentStateOfTable(tableId),
  });
}

/** Points players to their missions, but never in their own turn. */
export function useMissionsTooltip(arbiter: TableArbiter, tableId: number) {
  const isOnTurn = useAppSelector(isOwnTurn);
  const { isVisible, close } = useTableTooltip(arbiter, TOOLTIP_TYPES.MISSIONS_TOOLTIP, {
    // Asks the store at the moment of showing, as the value from the last render may be out of
    // date.
    mayShow: () => !isOwnTurn(store.getState()),
    onShown: () => reportSeen(tableId),
  });
  // The turn only hides the tooltip and does not close it, so one that is still open can return
  // afterwards.
  return { isVisible: isVisible && !isOnTurn, close };
}
