import { UI_GAME_PLAY } from '../../../foundation/constants/actionTypes';
import { sdkLocale } from '../../../foundation/locale/sdkLocale';
import { getIsLastGame } from '../../../store/selectors/tables';
import { dispatchToStore } from '../../../store/storeHolder';

/** Without a message the dialog closes. */
export const showLeaveTableDialog = (
  tableId: number,
  leaveTableMessage = '',
  leaveTableHeading = '',
) =>
  dispatchToStore(UI_GAME_PLAY.setLeaveTableDialog, {
    tableId,
    leaveTableDialog: {
      showLeaveTableDialog: leaveTableMessage !== '',
      leaveTableMessage,
      leaveTableHeading,
    },
  });

/** There is nothing left to play for at the table. Whoever marked the last game knew it. */
export function sayThatTableIsOver(tableId: number, isLastGame = getIsLastGame(tableId)) {
  const text = (name: string) => sdkLocale.get(`Gameplay.ScoreWindow.${name}`);
  if (isLastGame) {
    showLeaveTableDialog(tableId, text('MarkAsLastGame'), text('MarkAsLastGameHeader'));
  } else {
    showLeaveTableDialog(tableId, text('LeaveTableMessage'));
  }
}
