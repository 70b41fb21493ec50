/*
 * Builds up one player's view of one table by running the server's messages through the SDK's own
 * folds. News travels through a UIResponse and the engine bus, while replies are normalized and
 * folded directly. Both ways end in the same fold, which puts a new state in place of the last.
 */
import type { GamePush } from '../../gameplay-sdk/engine/connection/messages';
import { UIResponse } from '../../gameplay-sdk/engine/connection/UIResponse';
import { EM_EVENTS, engineBus, type TableEvent } from '../../gameplay-sdk/engine/eventBus';
import { handleCommonStateData } from '../../gameplay-sdk/engine/folds/inEveryState';
import { handleStateData } from '../../gameplay-sdk/engine/folds/inState';
import { getNormalizedTableState } from '../../gameplay-sdk/engine/protocol/tableStateNormalization';
import type { TableReply } from '../../gameplay-sdk/engine/records/tableReplies';
import { initialTableState } from '../../gameplay-sdk/engine/records/tableState';
import { UserInfo } from '../../gameplay-sdk/foundation/UserInfo';
import type { News } from '../../sandbox/games/table/step';

const url = 'ws://witness';

/** What one player's app makes of all that the game server says to it. */
export function createWitness(userId: number, tableId: number) {
  const line = new UIResponse(url);
  let table = initialTableState(url);

  // The state's own handler works on what the common handler returns, and both get the same
  // moment.
  const fold = (data: TableReply) => {
    const moment = { now: Date.now(), myUserId: userId };
    table = handleStateData(handleCommonStateData(table, data, moment), data, moment);
  };
  /** Several players share this process, where a phone has but one. */
  const asPlayer = (action: () => void) => {
    // UserInfo is one instance for the whole process, so another witness may have set its own
    // player since the last call.
    UserInfo.getInstance().setUserId(userId);
    action();
  };

  return {
    // A getter, because each fold replaces the table; a plain property would stay at the initial
    // state.
    get table() {
      return table;
    },

    hear: ({ name, record }: News) =>
      asPlayer(() => {
        const take = ({ data }: TableEvent) => fold(data);
        // Listens only during the push, so that news for other witnesses on the shared bus is not
        // folded into this table.
        engineBus.on(EM_EVENTS.processUIResponse, take);
        line.push({ name, record, tableId, sequence: 0, sentAt: 0 } as GamePush);
        engineBus.removeListener(EM_EVENTS.processUIResponse, take);
      }),

    read: (reply: object) =>
      asPlayer(() => {
        const { normalizedState: state, runningSubState } = getNormalizedTableState(reply);
        // The normalized fields come last and so override those of the reply.
        fold({ ...reply, state, runningSubState } as TableReply);
      }),
  };
}

export type Witness = ReturnType<typeof createWitness>;
