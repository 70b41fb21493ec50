/** The server says no: with a code that the app knows, and a message that may be shown. */
export class Refusal extends Error {
  constructor(
    readonly code: string,
    message: string,
    readonly data: unknown = null,
    readonly httpStatus = 200,
  ) {
    super(message);
  }
}

/** The request itself is at fault, which its HTTP status tells as well. */
export const httpRefusal = (status: number, message: string): Refusal =>
  new Refusal(`${status}`, message, null, status);

/** Not no, but not yet: what the player does next can change the answer to the same request. */
export class Condition extends Refusal {}
