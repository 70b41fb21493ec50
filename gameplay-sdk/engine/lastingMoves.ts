import { holdSameCards } from '@rummy';
import {
  isDealUnderWay,
  NUMBER_OF_CARD_IN_PICK_STATE,
  TIMER_TYPE,
  USER_STATUS,
} from './protocol/enums';
import type { TableStateData } from './records/tableState';
import type { TableRequest, TableRequestType } from './tableRequests';

/** The moves of a turn. Each decides what may follow, so the next one waits until it has its answer. */
export const TURN_MOVES: readonly string[] = [
  'requestPickCard',
  'requestDiscardCard',
  'requestShowCards',
  'requestSendDeclare',
  'requestDropPlayer',
  'requestDropAndMovePlayer',
] satisfies TableRequestType[];

/** What a player does at a table. A break of the line neither loses it nor has it done twice. */
export const LASTING_MOVES: readonly string[] = [
  ...TURN_MOVES,
  'requestLeaveTable' satisfies TableRequestType,
];

/** Longer than the extra time that follows a turn. */
const extraTimeMs = 20_000;
/** The extra time begins as the turn's own clock runs out, which may be a little off on screen. */
const toleranceMs = 1000;

/** As long as a table may wait for a move that is made now. */
export const longestWaitFor = ({ running }: Pick<TableStateData, 'running'>): number =>
  Math.max(0, running.currentTimerExpiry - Date.now()) + extraTimeMs;

/** Whether a move that the player made when the table was as before still means the same. */
export function isStillDue(before: TableStateData, now: TableStateData, myUserId: number): boolean {
  // Between two deals a player can only leave, and may until the next one begins.
  if (!isDealUnderWay(before.currentState)) return !isDealUnderWay(now.currentState);
  const isSameStage =
    now.common.dealId === before.common.dealId &&
    now.currentState === before.currentState &&
    now.finish.userId === before.finish.userId;
  const isInTurn = before.currentState === 'running' && before.running.currentPlayer === myUserId;
  return isSameStage && (!isInTurn || isSameTurn(before.running, now.running));
}

/** A turn has its own clock, and then that of its extra time. Those of a later turn begin later. */
function isSameTurn(before: TableStateData['running'], now: TableStateData['running']): boolean {
  const { baseTime, fullTime = baseTime, timerType } = now.currentTimer;
  const clockBeganAt = now.currentTimerExpiry - fullTime;
  const tolerance = timerType === TIMER_TYPE.graceMove ? toleranceMs : 0;
  return (
    now.currentPlayer === before.currentPlayer &&
    now.runningSubState === before.runningSubState &&
    clockBeganAt <= before.currentTimerExpiry + tolerance
  );
}

/**
 * Whether the table shows that a move which is no longer due has not been made either. In another deal, or
 * once this one is over, it tells nothing about that.
 */
export function isMissed(
  move: TableRequest,
  before: TableStateData,
  now: TableStateData,
  hand: readonly string[],
  myUserId: number,
): boolean {
  // Whoever has left or switched no longer has this table.
  if (move.requestType === 'requestLeaveTable') return true;
  if (move.requestType === 'requestDropAndMovePlayer' && move.isTableSwitch) return true;
  const isSameDeal = now.common.dealId === before.common.dealId;
  const me = now.common.playerList.find(({ id }) => id === myUserId);
  const isInPlay = before.currentState === 'running' && now.currentState === 'running';
  if (!isSameDeal || !isInPlay || me?.state !== USER_STATUS.Playing) return false;
  switch (move.requestType) {
    case 'requestPickCard':
      return hand.length === NUMBER_OF_CARD_IN_PICK_STATE;
    case 'requestDiscardCard':
      return !holdSameCards(hand, move.myCards.flat());
    default:
      return true;
  }
}
