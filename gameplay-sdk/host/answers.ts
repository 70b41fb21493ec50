import { callBack } from '../engine/connection/failures';
import { Logger } from '../foundation/logger';
import type { Outcome } from '../foundation/refusal';

/**
 * Takes the outcome of what was asked of the SDK, exactly once: null or what was found on success,
 * and what went wrong otherwise.
 */
export type Answer<Found = unknown> = (...outcome: Outcome<Found>) => void;

/**
 * Does what a caller waits for. They are answered also when a step of it throws; what they make of
 * the answer is their own affair.
 */
export async function answering<Found>(
  caller: Answer<Found>,
  work: (answer: Answer<Found>) => unknown,
): Promise<void> {
  let isAnswered = false;
  const answer: Answer<Found> = (...outcome) => {
    if (isAnswered) return;
    isAnswered = true;
    callBack(caller, ...outcome);
  };
  try {
    await work(answer);
  } catch (error) {
    Logger.write('Failed to join table with error: ', error);
    answer(false, {});
  }
}
