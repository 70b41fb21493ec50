import type { Callback } from '../../engine/connection/failures';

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
