import { TABLE_ALERT_MESSAGE_CODES } from '../../../foundation/constants/tableTimes';
import { sdkLocale } from '../../../foundation/locale/sdkLocale';
import { getIsLastGame, getTableStateData } from '../../../store/selectors/tables';
import { setLeaveTableDialog } from '../../../store/uiGamePlayActions';

/**
 * There is nothing left to play for at the table. Whoever marked the last game knew it; the server may
 * have told others the reason.
 */
export function sayThatTableIsOver(tableId: number, isLastGame = getIsLastGame(tableId)) {
  const text = (name: string) => sdkLocale.get(`Gameplay.ScoreWindow.${name}`);
  if (isLastGame) {
    setLeaveTableDialog(tableId, true, text('MarkAsLastGame'), text('MarkAsLastGameHeader'));
  } else {
    const { alertCode, message } = getTableStateData(tableId).common?.alertMessage ?? {};
    const reason = alertCode === TABLE_ALERT_MESSAGE_CODES.default && message;
    setLeaveTableDialog(tableId, true, reason || text('LeaveTableMessage'));
  }
}
