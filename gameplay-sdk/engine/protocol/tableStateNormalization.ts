/*
 * Translates a table as the server describes it into the engine's state number and the pick or
 * discard stage of a turn. Most states follow from a fixed table, but a toss is recognised by its
 * timer and a declaration by the player's own seat, read through the shared UserInfo.
 */
import { UserInfo } from '../../foundation/UserInfo';
import type { Seat, TableTimer } from '../connection/messages';
import {
  GAME_TABLE_RUNNING_STATES,
  GAME_TABLE_STATES,
  type GameTableRunningState,
  SERVER_TABLE_STATES,
  TIMER_TYPE,
  USER_STATUS,
} from './enums';

interface ServerTable {
  state?: number;
  currentTimer?: Partial<TableTimer>;
  playerList?: readonly Pick<Seat, 'id' | 'state'>[];
}

const { pick, discard } = GAME_TABLE_RUNNING_STATES;

/**
 * DEAL, PICK and DISCARD all become running. What sets them apart survives only in the running
 * sub-state.
 */
const STATES: Readonly<Record<number, number>> = {
  [SERVER_TABLE_STATES.NEW]: GAME_TABLE_STATES.new,
  [SERVER_TABLE_STATES.READY]: GAME_TABLE_STATES.ready,
  [SERVER_TABLE_STATES.TIMER]: GAME_TABLE_STATES.timerRunning,
  [SERVER_TABLE_STATES.RUNNING]: GAME_TABLE_STATES.running,
  [SERVER_TABLE_STATES.DEAL]: GAME_TABLE_STATES.running,
  [SERVER_TABLE_STATES.PICK]: GAME_TABLE_STATES.running,
  [SERVER_TABLE_STATES.DISCARD]: GAME_TABLE_STATES.running,
  [SERVER_TABLE_STATES.FINISH]: GAME_TABLE_STATES.finish,
  [SERVER_TABLE_STATES.DECLARE]: GAME_TABLE_STATES.declare,
  [SERVER_TABLE_STATES.SETTLEMENT]: GAME_TABLE_STATES.settlement,
  [SERVER_TABLE_STATES.COMPLETED]: GAME_TABLE_STATES.complete,
};

const DONE_WITH_DEAL: readonly string[] = [
  USER_STATUS.Invalid,
  USER_STATUS.Lost,
  USER_STATUS.Won,
  USER_STATUS.Dropped,
];

/**
 * Without a seat of their own, as for a watcher, or without a player list, the answer is false and
 * the table stays in declare.
 */
function isDoneWithDeal(players: ServerTable['playerList']): boolean {
  const { userId } = UserInfo.getInstance();
  const me = players?.find(({ id }) => id === userId);
  return !!me && DONE_WITH_DEAL.includes(me.state);
}

function normalizedStateOf({ state, currentTimer, playerList }: ServerTable) {
  if (state === undefined) return undefined;
  // The server uses RUNNING for the toss as well as for turns. Only the timer type separates them,
  // so this test must come before the lookup.
  if (state === SERVER_TABLE_STATES.RUNNING && currentTimer?.timerType === TIMER_TYPE.toss) {
    return GAME_TABLE_STATES.toss;
  }
  // Whoever has nothing left to declare sees the results already.
  if (state === SERVER_TABLE_STATES.DECLARE && isDoneWithDeal(playerList)) {
    return GAME_TABLE_STATES.settlement;
  }
  // A number without an entry passes through unchanged: 12 stays 12.
  return STATES[state] ?? state;
}

/** Turns the server's numbering of a table's state into the engine's. */
export function getNormalizedTableState(table: ServerTable): {
  normalizedState: number | undefined;
  runningSubState: GameTableRunningState;
} {
  // After a discard the next player has yet to pick, so DISCARD (7) gives pick, while PICK (6) and
  // FINISH (8) give discard.
  const hasPicked =
    table.state === SERVER_TABLE_STATES.PICK || table.state === SERVER_TABLE_STATES.FINISH;
  return { normalizedState: normalizedStateOf(table), runningSubState: hasPicked ? discard : pick };
}
