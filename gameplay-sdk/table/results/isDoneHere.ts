import { REJOIN_STATUS, USER_STATUS, VARIANT_TYPE } from '../../engine/protocol/enums';
import type { TableStateData } from '../../engine/records/tableState';
import type { UiTable } from '../../store/records/table';
import { isTournamentComplete } from '../stages';

/** Whether nothing is left to come back to at the table once its results are closed. */
export function isDoneHere(
  { common, settlement, currentState }: TableStateData,
  ui: Pick<UiTable, 'isEliminatedFromPoolGame' | 'hasEveryoneDeclared'>,
  myStatus: string | undefined,
): boolean {
  const { showRebuy, rebuyResponse, isLastGame, variantType } = common;
  const cannotPay =
    showRebuy && (!rebuyResponse.isAutoRebuyEnabled || rebuyResponse.insufficientBalance);
  const hasDropped = ui.hasEveryoneDeclared && myStatus === USER_STATUS.Dropped;
  return (
    currentState === 'complete' ||
    isLastGame ||
    (variantType === VARIANT_TYPE.Points && (cannotPay || hasDropped)) ||
    ui.isEliminatedFromPoolGame ||
    settlement.rejoinResponse.rejoinStatus === REJOIN_STATUS.allowed ||
    isTournamentComplete(settlement.roundCompletionInfo.tournamentCompleteStatus)
  );
}
