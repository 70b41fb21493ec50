import type { Callback, Failure } from '../../engine/connection/failures';
import { EM_EVENTS, engineBus } from '../../engine/eventBus';
import type { TableRequest } from '../../engine/tableRequests';

/** The engine answers sooner, unless the table has gone meanwhile. */
const longestAnswerMs = 12_000;

/** When each unanswered move left, by table and kind. */
const leftAt = new Map<string, number>();

/**
 * Keeps a move from being made twice: gives the callback to send it with, or nothing while the same
 * move at this table still waits for its answer.
 */
export function untilAnswered<Reply>(
  tableId: number,
  move: string,
  answered: Callback<Reply>,
): Callback<Reply> | undefined {
  const key = `${tableId} ${move}`;
  const now = Date.now();
  if (now - (leftAt.get(key) ?? 0) < longestAnswerMs) return undefined;
  leftAt.set(key, now);
  return (...answer) => {
    leftAt.delete(key);
    answered(...answer);
  };
}

type Unanswered<Request> = Request extends TableRequest ? Omit<Request, 'callback'> : never;

/** Makes a move, unless the same one is still under way. A failure of null says that it is done. */
export function makeMove(
  move: Unanswered<TableRequest>,
  answered: (failure: Failure | null) => void,
) {
  const callback = untilAnswered<unknown>(move.tableId, move.requestType, answered);
  if (!callback) return;
  engineBus.emit(EM_EVENTS.processUIRequest, { ...move, callback } as TableRequest);
}
