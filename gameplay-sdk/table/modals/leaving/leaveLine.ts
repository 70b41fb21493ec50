import { USER_STATUS, VARIANT_TYPE } from '../../../engine/protocol/enums';
import type { TableStateData } from '../../../engine/records/tableState';
import { ConfigController } from '../../../foundation/config/ConfigController';
import { GamePlayMessages } from '../../../foundation/locale/GamePlayMessages';
import { getFormattedMessage, roundFee } from '../../../foundation/utils/formats';
import type { SeatRecord } from '../../../store/records/table';
import { holdsCards, isOutOfDeal } from '../../players/playerStatus';
import { hasReached } from '../../stages';

const texts = GamePlayMessages.leaveTableMessage;

interface Leaver {
  seat: SeatRecord;
  isOnTable: boolean;
  isLeaveAllowed: boolean;
}

/** What leaving the table costs now, or why the player has to stay. */
export function leaveLine(table: TableStateData, me: Leaver): string {
  const { currentState, common } = table;
  if (!me.isLeaveAllowed) {
    if (currentState !== 'timerRunning') return texts.cardPicked;
    return common.isReallocationInProgress
      ? texts.reallocationInProcess
      : texts.afterThresholdTimerStart;
  }
  if (me.seat.state === USER_STATUS.Eliminated) return texts.playerDropped;
  if (!hasReached(table, 'toss')) return refundLine(common, me);
  const isPlaying = holdsCards(me.seat.state) && !isOutOfDeal(me.seat.state);
  if (!isPlaying || currentState === 'declare' || currentState === 'settlement') {
    return texts.playerDropped;
  }
  return currentState === 'running'
    ? getFormattedMessage(texts.dropWithPoints, [common.playerMetaData.expectedDropPoints])
    : texts.general;
}

/** Before a game the player gets back what they have brought, unless they are in the middle of one. */
function refundLine(common: TableStateData['common'], { seat, isOnTable }: Leaver): string {
  const { variantType, showRebuy, rebuyResponse, isPracticeGame } = common;
  const isPoints = variantType === VARIANT_TYPE.Points;
  const hasNothingThere = !isOnTable || (showRebuy && !rebuyResponse.isAutoRebuyEnabled);
  const isInGame = variantType === VARIANT_TYPE.Tournament || common.dealCount >= 1;
  if (isPoints ? hasNothingThere : isInGame) return texts.general;
  if (!isPracticeGame && !ConfigController.isCashApp()) return texts.beforeThresholdTimerStart;

  const stake = isPoints ? common.pointDenom : common.joiningFee;
  const amount = roundFee(isPoints ? seat.amount : common.joiningFee);
  const refund = isPracticeGame ? `${amount} chips` : `Rs ${amount}`;
  return getFormattedMessage(texts.beforeThresholdTimerStartWithAmount, [
    stake > 0 && amount ? refund : texts.completeAmount,
  ]);
}
