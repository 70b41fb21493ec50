import { sdkLocale } from '../../../foundation/locale/sdkLocale';
import { getIsLastGame } from '../../../store/selectors/tables';
import { setLeaveTableDialog } from '../../../store/uiGamePlayActions';

/** There is nothing left to play for at the table. Whoever marked the last game knew it. */
export function sayThatTableIsOver(tableId: number, isLastGame = getIsLastGame(tableId)) {
  const text = (name: string) => sdkLocale.get(`Gameplay.ScoreWindow.${name}`);
  if (isLastGame) {
    setLeaveTableDialog(tableId, true, text('MarkAsLastGame'), text('MarkAsLastGameHeader'));
  } else {
    setLeaveTableDialog(tableId, true, text('LeaveTableMessage'));
  }
}
