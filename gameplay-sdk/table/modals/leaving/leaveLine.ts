/*
 * Works out the sentence under the leave button from the table's state and the player's seat. The
 * checks run from the strongest to the weakest: a reason to stay, an elimination, a tournament
 * place at stake, a refund before the toss, and lastly the drop during a deal. Sums pass through
 * one formatter that knows practice chips and the cash app. It keeps no state, though it reads the
 * app's configuration, so that must be set up first.
 */
import { isPool, USER_STATUS, VARIANT_TYPE } from '../../../engine/protocol/enums';
import type { TableStateData } from '../../../engine/records/tableState';
import { ConfigController } from '../../../foundation/config/ConfigController';
import { GamePlayMessages } from '../../../foundation/locale/GamePlayMessages';
import { getFormattedMessage, roundFee } from '../../../foundation/utils/formats';
import type { SeatRecord } from '../../../store/records/table';
import { inCurrency } from '../../inCurrency';
import { holdsCards, isOutOfDeal } from '../../players/playerStatus';
import { hasReached, isTournamentComplete } from '../../stages';

const texts = GamePlayMessages.leaveTableMessage;

type TableCommon = TableStateData['common'];

/**
 * The player's side of the question. isOnTable matters only for the refund at a Points table, and
 * without isLeaveAllowed the answer is a reason to stay, whatever the seat says.
 */
interface Leaver {
  seat: SeatRecord;
  isOnTable: boolean;
  isLeaveAllowed: boolean;
}

/** Whether a player who leaves is out of a tournament that they could still win. */
export const givesUpTournament = (
  { common, settlement }: TableStateData,
  { state }: SeatRecord,
): boolean =>
  common.variantType === VARIANT_TYPE.Tournament &&
  state !== USER_STATUS.Eliminated &&
  !isTournamentComplete(settlement.roundCompletionInfo.tournamentCompleteStatus);

/** What leaving the table costs now, or why the player has to stay. */
export function leaveLine(table: TableStateData, me: Leaver): string {
  const { currentState, common } = table;
  if (!me.isLeaveAllowed) {
    // Outside the countdown, what holds a player back is a turn they still have to finish by
    // discarding. During it, either a reallocation is going on or the last seconds have begun.
    if (currentState !== 'timerRunning') return texts.cardPicked;
    return common.isReallocationInProgress
      ? texts.reallocationInProcess
      : texts.afterThresholdTimerStart;
  }
  // Comes before the refund, or a player eliminated between two deals of a pool would read about a
  // fee they have already played for.
  if (me.seat.state === USER_STATUS.Eliminated) return texts.playerDropped;
  // Has to precede the check for a drop below: a dropped player has no cards at stake in this deal
  // but still a place in the tournament.
  if (givesUpTournament(table, me.seat)) return texts.tournament;
  if (!hasReached(table, 'toss')) return refundLine(common, me);
  // Someone who waits for the next deal holds no cards and, like a dropped player, has nothing to
  // lose by leaving now.
  const isPlaying = holdsCards(me.seat.state) && !isOutOfDeal(me.seat.state);
  if (!isPlaying || hasReached(table, 'declare')) {
    return texts.playerDropped;
  }
  // The points are quoted only while the deal is running; from the toss until then the general
  // sentence has to do.
  const drop =
    currentState === 'running'
      ? getFormattedMessage(texts.dropWithPoints, [common.playerMetaData.expectedDropPoints])
      : texts.general;
  return drop + lostFee(common);
}

function moneyOf({ isPracticeGame }: TableCommon, amount: number | undefined): string {
  const sum = roundFee(amount);
  if (isPracticeGame) return `${sum} chips`;
  return ConfigController.isCashApp() ? `Rs ${sum}` : inCurrency(sum);
}

/** Pool and Deals games are paid for as a whole: who leaves one that has begun gets nothing back. */
function lostFee(common: TableCommon): string {
  const { variantType, joiningFee } = common;
  const isPaidOnce = variantType === VARIANT_TYPE.Deals || isPool(variantType);
  // Returns an empty text rather than undefined, because callers append the result as it is. The
  // leading space of the other result is there for the same reason.
  if (!isPaidOnce || joiningFee <= 0) return '';
  return ` ${getFormattedMessage(texts.feeIsGone, [moneyOf(common, joiningFee)])}`;
}

/** Before a game the player gets back what they have brought, unless they are in the middle of one. */
function refundLine(common: TableCommon, { seat, isOnTable }: Leaver): string {
  const { variantType, showRebuy, rebuyResponse, isPracticeGame } = common;
  const isPoints = variantType === VARIANT_TYPE.Points;
  // A player who is asked to rebuy and has no automatic rebuy has no money at the table either,
  // just like one who is not on it.
  const hasNothingThere = !isOnTable || (showRebuy && !rebuyResponse.isAutoRebuyEnabled);
  // At a Points table the money there decides, elsewhere whether a deal has been played: a pool
  // with dealCount 1 and a fee of 50 is told that the 50 are lost.
  if (isPoints ? hasNothingThere : common.dealCount >= 1) return texts.general + lostFee(common);
  if (!isPracticeGame && !ConfigController.isCashApp()) return texts.beforeThresholdTimerStart;

  const stake = isPoints ? common.pointDenom : common.joiningFee;
  const brought = isPoints ? seat.amount : common.joiningFee;
  // What was given to the player is not theirs to take: 100 with 40 given makes 60. An undefined
  // amount stays undefined and leads to the wording without a sum.
  const amount = brought && brought - (seat.given ?? 0);
  // A given seat with nothing won, 40 - 40 = 0, must not promise a refund. A seat without a gift
  // passes this check even when its amount is unknown.
  if (seat.given && !amount) return texts.general;
  return getFormattedMessage(texts.beforeThresholdTimerStartWithAmount, [
    stake > 0 && amount !== undefined ? moneyOf(common, amount) : texts.completeAmount,
  ]);
}
