import { useEffect } from 'react';
import { within } from '@/platform/within';
import { EM_EVENTS, engineBus } from '../../../engine/eventBus';
import { GamesController } from '../../../engine/GamesController';
import { VARIANT_TYPE } from '../../../engine/protocol/enums';
import { LEAVE_TABLE_DIALOG_SMOOTH_UX_DELAYS } from '../../../foundation/constants/uiTimes';
import { sdkLocale } from '../../../foundation/locale/sdkLocale';
import { isPartOfTable } from '../../../foundation/utils/ids';
import {
  useCurrentTable,
  useCurrentTableId,
  useCurrentUiTable,
  useJoinedCount,
} from '../../../store/hooks';
import { setLeaveTableDialog } from '../../../store/uiGamePlayActions';
import { ConfirmationModal } from '../../components/ConfirmationModal';
import { refreshBalance, refreshJoinedGames } from '../../refresh';
import { moveOn } from './leaveTable';
import { findNextTable } from './nextTable';
import { sayThatTableIsOver } from './sayThatTableIsOver';
import { useFollowingTable } from './useFollowingTable';

const LIST_AWAITED_MS = 2000;

/** Takes the player away from a table that is over for them. */
export function LeaveTableDialog() {
  const tableId = useCurrentTableId();
  const dialog = useCurrentUiTable((table) => table.leaveTableDialog);
  // Whoever reads the results finds the news there, and goes when they have done with them.
  const isReadingResults = useCurrentUiTable((table) => table.scoreWindowVisibility);
  const isMovedOn = useFollowingTable(tableId);
  useEndOfTable(tableId);
  useAutoDrop(tableId);
  const leave = () => {
    // The player goes on whatever the server answers: there is nothing for them here.
    engineBus.emit(EM_EVENTS.processUIRequest, {
      requestType: 'requestLeaveTable',
      tableId,
      // The money on the table is theirs again only now.
      callback: () => void refreshBalance(),
    });
    setLeaveTableDialog(tableId, false);
    moveOn();
  };
  return (
    <ConfirmationModal
      isVisible={dialog.showLeaveTableDialog && !isReadingResults && !isMovedOn}
      heading={dialog.leaveTableHeading || sdkLocale.get('Gameplay.ScoreWindow.LeaveTableHeader')}
      bodyContent={dialog.leaveTableMessage}
      actionLayout={3}
      handleClose={leave}
    />
  );
}

/** The server has closed the table, or the player has no place at it any more. */
function useEndOfTable(tableId: number) {
  const isOver = useCurrentTable(
    ({ common: { isTableClosed, playerList, viewers, observers } }) =>
      isTableClosed || !isPartOfTable(playerList, viewers, observers),
  );
  const isLastGame = useCurrentTable((table) => table.common.isLastGame);
  useEffect(() => {
    if (!isOver || !tableId) return;
    let isStillOver = true;
    const timer = setTimeout(async () => {
      // The list tells whether the player was moved on.
      await within(LIST_AWAITED_MS, refreshJoinedGames(), undefined);
      if (isStillOver) sayThatTableIsOver(tableId, isLastGame);
    }, LEAVE_TABLE_DIALOG_SMOOTH_UX_DELAYS.SHORT);
    return () => {
      isStillOver = false;
      clearTimeout(timer);
    };
  }, [tableId, isOver, isLastGame]);
}

/** Whoever let the server drop them plays on at another table, if they have one. */
function useAutoDrop(tableId: number) {
  const isDropped = useCurrentTable((table) => table.isDroppedByAutoDrop);
  const isDeals = useCurrentTable((table) => table.common.variantType === VARIANT_TYPE.Deals);
  const joinedCount = useJoinedCount();
  useEffect(() => {
    if (!isDropped) return;
    if (joinedCount === 0) return sayThatTableIsOver(tableId);
    const nextTable = joinedCount > 1 && !isDeals ? findNextTable() : undefined;
    if (nextTable === undefined) return;
    GamesController.setCurrentTableId(nextTable);
    void refreshJoinedGames();
  }, [tableId, isDropped, isDeals, joinedCount]);
}
