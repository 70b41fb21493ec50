/** Why something was refused: by a server's code, by the SDK's own name for it, or in words. */
export interface Refusal {
  code?: number | string;
  name?: string;
  message?: string;
}

/** Reads it off an answer: a request has a list of errors, a seat a record with the table's keys. */
export const readRefusal = (answer: unknown): Refusal =>
  ((Array.isArray(answer) ? answer[0] : answer) ?? {}) as Refusal;
