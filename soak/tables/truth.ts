import {
  GAME_TABLE_RUNNING_STATES,
  type GameTableStateName,
  NUMBER_OF_CARD_IN_PICK_STATE,
} from '../../gameplay-sdk/engine/protocol/enums';
import type { TableStateData } from '../../gameplay-sdk/engine/records/tableState';
import { results, tableData } from '../../sandbox/games/table/records';
import { openCard, type Phase, seatOf, type Table } from '../../sandbox/games/table/table';
import { handOnScreen, tableOnScreen } from './onScreen';

const states: Record<Phase, GameTableStateName> = {
  waiting: 'ready',
  countdown: 'timerRunning',
  toss: 'toss',
  turn: 'running',
  finish: 'finish',
  declare: 'declare',
  settled: 'settlement',
  over: 'complete',
  closed: 'complete',
};

/** Whoever was dealt in and has nothing left to declare sees the results already. */
const declared: readonly string[] = ['Won', 'Lost', 'Dropped', 'Invalid'];

/** How far a countdown on screen may be off: what a message needs on its way. */
const tolerance = 300;

type Facts = Record<string, unknown>;

const grouped = (hand: readonly (readonly string[])[]) =>
  hand.map((group) => group.join(' ')).join(' | ');

/** What the server knows of a table, as far as this player may. */
function known(table: Table, userId: number, now: number): Facts {
  const { phase, timer, turn } = table;
  const me = seatOf(table, userId);
  const hasDeclared = phase === 'declare' && me !== undefined && declared.includes(me.status);
  const state = hasDeclared ? 'settlement' : states[phase];
  const isPlayed = phase === 'turn' || phase === 'finish';
  const isTimed = !hasDeclared && phase !== 'settled' && phase !== 'over' && phase !== 'waiting';
  return {
    state,
    ...(isTimed && { endsAt: timer && timer.endsAt - now }),
    ...(isPlayed && {
      turn: turn.player,
      open: openCard(table),
      closed: table.closed.length,
    }),
    ...(phase === 'turn' && { hasPicked: turn.picked !== undefined }),
    ...(phase === 'finish' && { finisher: table.finish?.player }),
    ...((isPlayed || phase === 'toss' || state === 'declare') && {
      hand: grouped(me?.hand ?? []),
      joker: table.joker,
    }),
    ...(phase === 'settled' && {
      scores: results(table, me).orderedScoreList.map(
        ({ userId: id, result, score, amount }) => `${id} ${result} ${score} ${amount}`,
      ),
    }),
    seats: tableData(table, 'table_data_response', now).playerList.map(
      ({ id, amount }) => `${id} ${amount}`,
    ),
  };
}

/** The same facts as the app's store has them. */
function shown(tableId: number, table: TableStateData, userId: number, now: number): Facts {
  const { currentState: state, running, common, finish, settlement } = table;
  const timer =
    state === 'timerRunning' ? table.timerRunning : state === 'toss' ? table.toss : running;
  const groups = handOnScreen(tableId);
  const hand = groups.flat();
  const hasPicked = running.runningSubState === GAME_TABLE_RUNNING_STATES.discard;
  // The card that was just picked reaches the hand when the player's new grouping is confirmed.
  const isPicking =
    state === 'running' &&
    hand.length === NUMBER_OF_CARD_IN_PICK_STATE &&
    running.currentPlayer === userId &&
    hasPicked;
  return {
    state,
    endsAt: timer.currentTimerExpiry - now,
    turn: running.currentPlayer,
    open: running.openDeckCard,
    closed: running.closedDeckSize,
    hasPicked,
    finisher: finish.userId,
    hand: grouped(
      isPicking ? [...groups.slice(0, -1), [...(groups.at(-1) ?? []), running.pickedCard]] : groups,
    ),
    joker: common.joker,
    scores: settlement.orderedScoreList.map(
      ({ userId: id, result, score, amount }) => `${id} ${result} ${score} ${amount}`,
    ),
    seats: common.playerList.map(({ id, amount }) => `${id} ${amount}`),
  };
}

const isEqual = (name: string, a: unknown, b: unknown): boolean =>
  name === 'endsAt'
    ? Math.abs(Math.max(0, Number(a)) - Math.max(0, Number(b))) <= tolerance
    : JSON.stringify(a) === JSON.stringify(b);

/** In what the app shows another table than the server has; nothing when it shows the truth. */
export function differences(table: Table, userId: number): string[] {
  const now = Date.now();
  const onScreen = tableOnScreen(table.id);
  if (!onScreen) return [`table ${table.id} is not shown`];
  const truth = known(table, userId, now);
  const seen = shown(table.id, onScreen, userId, now);
  return Object.entries(truth)
    .filter(([name, value]) => !isEqual(name, value, seen[name]))
    .map(
      ([name, value]) =>
        `${name} is ${JSON.stringify(value)}, shown is ${JSON.stringify(seen[name])}`,
    );
}
