/*
 * Leads a player's raw input to `perform` and turns errors on the way into refusals. The input is
 * read first; then `links` decides whether the request is new, and only a new one goes on to play
 * out a fault and be performed.
 */
import { type GameAnswer, REFUSAL_CODES } from '../../../gameplay-sdk/engine/connection/messages';
import type { Account } from '../../world/accounts';
import { Refusal } from '../../world/refusal';
import type { World } from '../../world/world';
import { NotAllowed } from '../table/step';
import { type ReadRequest, readRequest } from './fields';
import type { Links } from './links';

type Answer = (answer: GameAnswer) => void;

/** Does what was asked, or throws. */
type Perform = (player: Account, request: ReadRequest, answer: Answer) => void;

/** Answers whatever a player sends, each request once. `cut` breaks the line it came on. */
export function createReception(world: World, links: Links, perform: Perform) {
  return (player: Account, input: unknown, answer: Answer, cut: () => void) => {
    try {
      const request = readRequest(input);
      links.answerOnce(player.userId, request.id, answer, (answerFirst) =>
        playOutFault(player, request, answerFirst, cut),
      );
    } catch (error) {
      answer({ refusal: refusalOf(error) });
    }
  };

  /** Faults that a tester has set for a request: "/table/pickCard". */
  async function playOutFault(
    player: Account,
    request: ReadRequest,
    answerNow: Answer,
    cut: () => void,
  ) {
    const fault = world.faults.next(`/table/${request.name}`);
    // `holdMs` keeps back the answer alone, after the request has taken effect; `delayMs` puts off
    // the request itself.
    const answer: Answer = fault?.holdMs
      ? (given) => setTimeout(answerNow, fault.holdMs, given)
      : answerNow;
    if (fault?.delayMs) await new Promise((resolve) => setTimeout(resolve, fault.delayMs));
    // The request arrives, its answer does not.
    if (fault?.drop) cut();
    const code = fault?.code ?? fault?.status;
    // A fault with a code takes the place of the request, which is then not performed. After a
    // mere cut it still is, and a repeat with the same id gets the kept answer.
    if (code !== undefined) {
      const message = fault?.message ?? 'This is a fault set in the sandbox';
      return answer({ refusal: { code: Number(code), message } });
    }
    // This function is async, so an error from here would become a rejected promise that the outer
    // `try` cannot catch.
    try {
      perform(player, request, answer);
    } catch (error) {
      answer({ refusal: refusalOf(error) });
    }
  }
}

const goneCodes: readonly number[] = [REFUSAL_CODES.tableGone, REFUSAL_CODES.notAtTable];

/**
 * Only the two known kinds of refusal show their own message; the details of other errors go to
 * the log.
 */
function refusalOf(error: unknown) {
  if (error instanceof NotAllowed) {
    const { code, message } = error;
    return goneCodes.includes(code) ? { code, message, tableId: 0 } : { code, message };
  }
  if (error instanceof Refusal) return { code: Number(error.code), message: error.message };
  console.error('The game server failed:', error);
  return { code: REFUSAL_CODES.serverError, message: 'Something went wrong. Please try again.' };
}
