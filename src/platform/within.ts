/** Gives the promise's outcome, or the substitute when that takes too long. */
export function within<Value, Substitute>(
  ms: number,
  promise: Promise<Value>,
  substitute: Substitute,
): Promise<Value | Substitute> {
  return new Promise((resolve, reject) => {
    const timer = setTimeout(() => resolve(substitute), ms);
    promise.then(resolve, reject).finally(() => clearTimeout(timer));
  });
}
