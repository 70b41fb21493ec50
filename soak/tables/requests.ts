/*
 * Turns the player's decisions into events on the app's engine bus and registers each with the
 * collected answers before it goes out. A request made through ask also marks its table as waiting
 * until the callback runs. Arranging cards and answering a split leave no such mark, so they do
 * not hold up the next move.
 */
import type { Failure } from '../../gameplay-sdk/engine/connection/failures';
import type { CardGroups } from '../../gameplay-sdk/engine/connection/messages';
import { EM_EVENTS, engineBus } from '../../gameplay-sdk/engine/eventBus';
import {
  TABLE_REQUESTS,
  type TableRequest,
  type TableRequestType,
} from '../../gameplay-sdk/engine/tableRequests';
import type { Answers } from './answers';

/** Asks as the app's screens do, and expects an answer each time. */
export function createRequests(answers: Answers) {
  const waiting = new Set<number>();

  return {
    /** At these tables the player waits for an answer. */
    isWaiting: (tableId: number): boolean => waiting.has(tableId),

    ask(
      tableId: number,
      requestType: TableRequestType,
      fields: object = {},
      done: (reply: never) => void = () => {},
    ) {
      // The answer is registered and the table marked before the emit, so that a callback which
      // runs during it finds both in place.
      const take = answers.expect(`${TABLE_REQUESTS[requestType]} ${tableId}`);
      waiting.add(tableId);
      engineBus.emit(EM_EVENTS.processUIRequest, {
        requestType,
        tableId,
        ...fields,
        callback: (failure: Failure | null, reply: never) => {
          take(failure);
          // Cleared on failure too, or the player would never move at this table again.
          waiting.delete(tableId);
          if (!failure) done(reply);
        },
      } as unknown as TableRequest);
    },

    arrange(tableId: number, cards: CardGroups) {
      engineBus.emit(EM_EVENTS.processHandDeckRequest, {
        requestType: 'requestSendNewCardGrouping',
        tableId,
        cards,
        callback: answers.expect(`groupMyCards ${tableId}`),
      });
    },

    answerSplit(tableId: number, accept: boolean) {
      engineBus.emit(EM_EVENTS.processSplitRequest, {
        requestType: 'requestSplit',
        tableId,
        accept,
        viewOnly: false,
        callback: answers.expect(`split ${tableId}`),
      });
    },
  };
}

export type Requests = ReturnType<typeof createRequests>;
