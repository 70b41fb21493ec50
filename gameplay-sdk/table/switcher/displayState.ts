/*
 * Reduces a table record to the one display state that matters to a given player. getDisplayState
 * branches on the table's phase and hands the phases with more than one outcome to a helper, in
 * which the first matching check wins. The other exports build on that state: expiryIn finds the
 * clock that belongs to it, while isCalling and callEndsAt apply it to the logged-in player to
 * tell whether and until when a table needs an answer. Nothing here changes the table.
 */
import { mayRejoin, maySplit, mustRebuy } from '../../engine/openQuestions';
import {
  DISPLAY_STATES,
  type DisplayState,
  isPool,
  TIMER_TYPE,
  VARIANT_TYPE,
} from '../../engine/protocol/enums';
import type { TableStateData } from '../../engine/records/tableState';
import { UserInfo } from '../../foundation/UserInfo';
import { getPlayerStatus, holdsCards, isEliminated, isOutOfDeal } from '../players/playerStatus';
import { hasEveryoneDeclared, hasWon, myScoreIn } from '../results/outcome';
import { mayRebuy } from '../stages';

type Table = TableStateData;

/**
 * An empty score list doesn't count as results, so no verdict is given before the first rows
 * arrive.
 */
const areResultsIn = (table: Table): boolean =>
  table.settlement.orderedScoreList.length > 0 && hasEveryoneDeclared(table);

function whileTimerRuns(table: Table, userId: number): DisplayState {
  const { variantType, isLastGame, dealCount } = table.common;
  // Must come before the variant checks: a Points table returns right after them and would never
  // show rebuyIn.
  if (mayRebuy(table.common) && mustRebuy(table.common)) {
    // Whoever didn't answer in time has been taken off the table.
    return getPlayerStatus(userId, table) ? DISPLAY_STATES.rebuyIn : DISPLAY_STATES.lost;
  }
  if (variantType === VARIANT_TYPE.Points) {
    return isLastGame ? DISPLAY_STATES.markedAsLastGame : DISPLAY_STATES.startsIn;
  }
  // Before the first deal nobody can have lost, so this precedes the elimination check. An
  // eliminated pool player with a deal count of 0 sees startsIn, with a count of 3 lost or
  // rejoinIn.
  if (dealCount <= 0) return DISPLAY_STATES.startsIn;
  if (!isPool(variantType)) return DISPLAY_STATES.nextDealIn;
  // Sharing the prize concerns those still in the game, rejoining those who are out, so the two
  // questions never compete.
  if (!isEliminated(table, userId)) {
    return maySplit(table.common) ? DISPLAY_STATES.splitIn : DISPLAY_STATES.nextDealIn;
  }
  return mayRejoin(table.settlement) ? DISPLAY_STATES.rejoinIn : DISPLAY_STATES.lost;
}

function whileRunning(table: Table, userId: number): DisplayState {
  const status = getPlayerStatus(userId, table);
  // Being out of the deal outranks auto drop, and auto drop outranks the turn. With auto drop on,
  // the bubble doesn't call the player even when the turn is theirs.
  if (isOutOfDeal(status)) return DISPLAY_STATES.dropped;
  if (table.common.autoDropEnabled) return DISPLAY_STATES.autoDrop;
  if (table.running.currentPlayer !== userId) return DISPLAY_STATES.running;
  switch (table.running.currentTimer.timerType) {
    case TIMER_TYPE.playerMove:
      return DISPLAY_STATES.yourTurnPlayerMoveTimer;
    case TIMER_TYPE.graceMove:
      return DISPLAY_STATES.yourTurnGraceTimer;
    // Any other timer, such as START_GAME, is not a call to move, even when currentPlayer is this
    // player.
    default:
      return DISPLAY_STATES.running;
  }
}

/** Whoever has no row in the results has not won. */
const verdictOn = (table: Table, userId: number): DisplayState =>
  hasWon(table, myScoreIn(table, userId)?.amount ?? Number.NEGATIVE_INFINITY)
    ? DISPLAY_STATES.won
    : DISPLAY_STATES.lost;

function inSettlement(table: Table, userId: number): DisplayState {
  // Only Points gets a verdict at this stage. Other variants show results here, and whenComplete
  // may judge them later.
  const isDecided = table.common.variantType === VARIANT_TYPE.Points && areResultsIn(table);
  // Whoever still waits for their first deal has not lost this one.
  const hasPlayed = !!myScoreIn(table, userId);
  return isDecided && hasPlayed ? verdictOn(table, userId) : DISPLAY_STATES.results;
}

function whenComplete(table: Table, userId: number): DisplayState {
  const { variantType } = table.common;
  // Must precede each verdict, since amounts mean nothing while someone has yet to declare.
  if (!areResultsIn(table)) return DISPLAY_STATES.results;
  if (variantType === VARIANT_TYPE.Deals) return verdictOn(table, userId);
  if (!isPool(variantType)) return DISPLAY_STATES.results;
  // An eliminated pool player has lost whether or not the table is settled. The others see results
  // until isTableSettled is true.
  if (isEliminated(table, userId)) return DISPLAY_STATES.lost;
  return table.settlement.isTableSettled ? verdictOn(table, userId) : DISPLAY_STATES.results;
}

/** What the bubble of a joined table tells its player. */
export function getDisplayState(table: Table | null | undefined, userId: number): DisplayState {
  if (!table) return DISPLAY_STATES.loading;
  switch (table.currentState) {
    case 'new':
    case 'ready':
      return DISPLAY_STATES.waiting;
    case 'timerRunning':
      return whileTimerRuns(table, userId);
    case 'toss':
      return DISPLAY_STATES.toss;
    case 'running':
      return whileRunning(table, userId);
    case 'finish':
      // Only the player who finished has to declare in this phase; in the declare phase it is
      // everyone who still holds cards.
      return table.finish.userId === userId ? DISPLAY_STATES.declareIn : DISPLAY_STATES.finish;
    case 'declare':
      return holdsCards(getPlayerStatus(userId, table))
        ? DISPLAY_STATES.declareIn
        : DISPLAY_STATES.running;
    case 'settlement':
      return inSettlement(table, userId);
    case 'complete':
      return whenComplete(table, userId);
    // Also catches states that the type doesn't know but a server might send, so the bubble always
    // has a look to draw.
    default:
      return DISPLAY_STATES.toBeDetermined;
  }
}

/** These run on the clock of the player's own turn. */
const TURN_STATES: readonly DisplayState[] = [
  DISPLAY_STATES.yourTurnPlayerMoveTimer,
  DISPLAY_STATES.yourTurnGraceTimer,
  DISPLAY_STATES.declareIn,
];

/** When the time is up that a bubble in this state counts down. */
export const expiryIn = (state: DisplayState, { running, timerRunning }: Table): number =>
  (TURN_STATES.includes(state) ? running : timerRunning).currentTimerExpiry;

/**
 * Of these, only the last three can occur while the timer between deals runs, because
 * whileTimerRuns never returns a turn state.
 */
const CALLS: readonly DisplayState[] = [
  ...TURN_STATES,
  DISPLAY_STATES.rejoinIn,
  DISPLAY_STATES.rebuyIn,
  DISPLAY_STATES.splitIn,
];

/** Whether a table waits for something that only the player can do. */
export function isCalling(table: Table): boolean {
  // The id is read on each call, so a change of user takes effect without any setup here.
  const { userId } = UserInfo.getInstance();
  return (
    CALLS.includes(getDisplayState(table, userId)) && !isOutOfDeal(getPlayerStatus(userId, table))
  );
}

/** When it is too late to answer such a table. */
export const callEndsAt = (table: Table): number =>
  expiryIn(getDisplayState(table, UserInfo.getInstance().userId), table);
