import { Logger } from '../foundation/logger';

/**
 * Takes the outcome of what was asked of the SDK, exactly once: null or what was found on success,
 * and what went wrong otherwise.
 */
export type Answer = (isSuccess: boolean, payload?: unknown) => void;

/**
 * Does what a caller waits for. They are answered also when a step of it throws; what they make of
 * the answer is their own affair.
 */
export async function answering(caller: Answer, work: (answer: Answer) => unknown): Promise<void> {
  let isAnswered = false;
  const answer: Answer = (isSuccess, payload = null) => {
    if (isAnswered) return;
    isAnswered = true;
    try {
      caller(isSuccess, payload);
    } catch (error) {
      Logger.write('The caller failed to take the answer: ', error);
    }
  };
  try {
    await work(answer);
  } catch (error) {
    Logger.write('Failed to join table with error: ', error);
    answer(false, {});
  }
}
