/*
 * Puts a player's requests on the engine bus in the shape that its listeners take, each with a
 * callback that reports to the book. A general request also marks its table as busy until the
 * answer comes; arranging cards and answering a split leave that mark alone.
 */
import type { Failure } from '../gameplay-sdk/engine/connection/failures';
import type { CardGroups } from '../gameplay-sdk/engine/connection/messages';
import { EM_EVENTS, engineBus } from '../gameplay-sdk/engine/eventBus';
import {
  TABLE_REQUESTS,
  type TableRequest,
  type TableRequestType,
} from '../gameplay-sdk/engine/tableRequests';
import type { Book } from './book';

/** Asks as the app's screens do, and writes down what was asked and answered. */
export function createVoice(book: Book) {
  const busy = new Set<number>();

  return {
    /** At these tables the player waits for an answer. */
    isBusy: (tableId: number): boolean => busy.has(tableId),

    ask(
      tableId: number,
      requestType: TableRequestType,
      fields: object = {},
      done: (reply: never) => void = () => {},
    ) {
      const take = book.ask(`${TABLE_REQUESTS[requestType]} ${tableId}`);
      // Marked before the request is emitted, so an answer given during the emit still finds the
      // mark to remove.
      busy.add(tableId);
      engineBus.emit(EM_EVENTS.processUIRequest, {
        requestType,
        tableId,
        ...fields,
        // Stands after the spread, so the given fields cannot replace it.
        callback: (failure: Failure | null, reply: never) => {
          take(failure);
          busy.delete(tableId);
          // The table is free again by now, so this may ask the next thing there. After a failure
          // it is not called, though the table is freed all the same.
          if (!failure) done(reply);
        },
      } as unknown as TableRequest);
    },

    arrange(tableId: number, cards: CardGroups) {
      engineBus.emit(EM_EVENTS.processHandDeckRequest, {
        requestType: 'requestSendNewCardGrouping',
        tableId,
        cards,
        callback: book.ask(`groupMyCards ${tableId}`),
      });
    },

    answerSplit(tableId: number, accept: boolean) {
      engineBus.emit(EM_EVENTS.processSplitRequest, {
        requestType: 'requestSplit',
        tableId,
        accept,
        viewOnly: false,
        callback: book.ask(`split ${tableId}`),
      });
    },
  };
}

export type Voice = ReturnType<typeof createVoice>;
