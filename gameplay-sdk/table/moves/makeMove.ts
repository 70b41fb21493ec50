import { useSyncExternalStore } from 'react';
import { createNotifier } from '@/platform/createNotifier';
import type { Callback } from '../../engine/connection/failures';
import type { RequestReply } from '../../engine/connection/messages';
import { EM_EVENTS, engineBus } from '../../engine/eventBus';
import { longestWaitFor, TURN_MOVES } from '../../engine/lastingMoves';
import type { TABLE_REQUESTS, TableRequest, TableRequestType } from '../../engine/tableRequests';
import { getTableStateData } from '../../store/selectors/tables';

/** The engine answers sooner, unless the table has gone meanwhile. */
const answerTimeFor = (tableId: number): number => {
  const { running } = getTableStateData(tableId);
  return 30_000 + (running ? longestWaitFor({ running }) : 0);
};

/** The moves under way, by table and kind, each with the timer that gives up its answer. */
const underWay = new Map<string, ReturnType<typeof setTimeout>>();
const { subscribe, tell } = createNotifier();

/** The answer to an offer to share the prize goes another way than the other moves. */
type MoveName = TableRequestType | 'lookAtSplit' | 'answerSplit';

const keyOf = (tableId: number, move: string) => `${tableId} ${move}`;

function end(key: string) {
  clearTimeout(underWay.get(key));
  underWay.delete(key);
  tell();
}

/** Whether a move at this table still waits for its answer. */
export const useIsUnderWay = (tableId: number, move: MoveName): boolean =>
  useSyncExternalStore(subscribe, () => underWay.has(keyOf(tableId, move)));

const isTurnUnderWay = (tableId: number): boolean =>
  TURN_MOVES.some((move) => underWay.has(keyOf(tableId, move)));

/** Whether a move of the player's turn at this table still waits for its answer. */
export const useIsTurnUnderWay = (tableId: number): boolean =>
  useSyncExternalStore(subscribe, () => isTurnUnderWay(tableId));

/**
 * Keeps a move from being made twice: gives the callback to send it with, or nothing while the same
 * move at this table, or another one of the same turn, still waits for its answer.
 */
export function untilAnswered<Reply>(
  tableId: number,
  move: MoveName,
  answered: Callback<Reply>,
): Callback<Reply> | undefined {
  const key = keyOf(tableId, move);
  const isBlocked = TURN_MOVES.includes(move) ? isTurnUnderWay(tableId) : underWay.has(key);
  if (isBlocked) return undefined;
  underWay.set(
    key,
    setTimeout(() => end(key), answerTimeFor(tableId)),
  );
  tell();
  return (...answer) => {
    end(key);
    answered(...answer);
  };
}

type Move<Type extends TableRequestType> = { requestType: Type } & Omit<
  Extract<TableRequest, { requestType: Type }>,
  'requestType' | 'callback'
>;
type Reply<Type extends TableRequestType> = RequestReply<(typeof TABLE_REQUESTS)[Type]>;

/**
 * Makes a move, unless one that it has to wait for is under way, and tells whether it did. A failure of null
 * says that the move is done.
 */
export function makeMove<Type extends TableRequestType>(
  move: Move<Type>,
  answered: Callback<Reply<Type>>,
): boolean {
  const callback = untilAnswered(move.tableId, move.requestType, answered);
  if (!callback) return false;
  engineBus.emit(EM_EVENTS.processUIRequest, { ...move, callback } as TableRequest);
  return true;
}
