/*
 * Rebuilds a table from a full server reply in layers. The shared fields come first, through
 * updateCommonStateData; then follow the things that a snapshot must keep or close; last comes the
 * section that belongs to the game state named in the reply. Tournament replies add their own id
 * and totals on top. The folds fill in data only and leave currentState alone.
 */
import { GAME_TABLE_STATES } from '../protocol/enums';
import type { TableReply } from '../records/tableReplies';
import type { TableStateData } from '../records/tableState';
import { change, type Moment, pick, readNumber } from './change';
import {
  countdown,
  noRejoin,
  nothingFinished,
  resultsIn,
  updateCommonStateData,
  updateSettlementMessage,
} from './tableData';

type Snapshot = TableReply<'table_data_response' | 'table_data_tournament_response'>;

/** The table as the server knows it: puts right whatever was missed. */
export function foldSnapshot(
  table: TableStateData,
  reply: Snapshot,
  moment: Moment,
): TableStateData {
  // Read from the old table, because updateCommonStateData overwrites alertMessage even when the
  // reply has no message.
  const { alertMessage } = table.common;
  // isLastGame falls back to the known value only when the reply has none, so an explicit false
  // counts. The old alert returns only if the reply is silent and the alert has not yet expired.
  const common = {
    ...pick(reply, 'wlPos', 'wlCount', 'round'),
    isLastGame: reply.isLastGame ?? table.common.isLastGame,
    // A table is asked for at any time, maybe just after it had something to tell.
    ...(!reply.message && alertMessage.expiry > moment.now && { alertMessage }),
  };
  // This patch must come after updateCommonStateData, or the alert that is kept would be lost
  // again.
  const known = change(updateCommonStateData(table, reply, moment), {
    hasLeftTable: false,
    // The server repeats offers right after this. Others are closed, maybe by an answer that was lost.
    common: { ...common, showRebuy: false },
    settlement: noRejoin,
  });
  const inState = foldStateOfSnapshot(known, reply, moment);
  if (reply.type === 'table_data_response') return inState;
  return change(inState, { common: pick(reply, 'tournamentId', 'totalDeals', 'totalRound') });
}

function foldStateOfSnapshot(
  table: TableStateData,
  reply: Snapshot,
  moment: Moment,
): TableStateData {
  const timer = countdown(reply, moment);
  const { closedDeckSize = 0, openDeckCard = '', currentPlayer = 0, runningSubState } = reply;
  const piles = { closedDeckSize, openDeckCard };
  const turn = { ...timer, ...piles, currentPlayer };
  // A user id of 0 stands for nobody, as in nothingFinished.
  const finish = { finishCard: reply.finishCard ?? '', userId: reply.finisher ?? 0 };
  // Whoever comes back during a showdown has not seen the game begin.
  const header = { scoreWindowHeaderData: { gameId: reply.gameId } };
  const newGame = { showScoreWindow: false, ...header };
  switch (reply.state) {
    case GAME_TABLE_STATES.ready:
    case GAME_TABLE_STATES.timerRunning:
      // With a dealCount of 0 no header is passed on, as no game has been dealt yet. A tie-breaker
      // that is already known stays on even if the reply says false.
      return change(table, {
        timerRunning: timer,
        settlement: {
          ...(reply.dealCount > 0 && header),
          showTieBreaker: reply.isTieBreaker || table.settlement.showTieBreaker,
        },
      });
    case GAME_TABLE_STATES.toss:
      return change(table, {
        toss: { ...timer, ...reply.toss },
        running: piles,
        settlement: newGame,
      });
    case GAME_TABLE_STATES.running:
      // Play is on, so a finish remembered from before the snapshot is cleared.
      return change(table, {
        toss: { ...reply.toss },
        running: { ...turn, runningSubState },
        settlement: newGame,
        finish: nothingFinished,
      });
    case GAME_TABLE_STATES.finish:
      return change(table, {
        running: { ...turn, runningSubState },
        finish,
        settlement: newGame,
      });
    case GAME_TABLE_STATES.declare:
      return change(table, {
        running: turn,
        declare: { userId: finish.userId },
        finish,
        settlement: newGame,
      });
    case GAME_TABLE_STATES.settlement:
      // For a tournament resultsIn gives back the old tds, so the reply's own tds must be written
      // after it. The score window opens only if there is at least one score. The message comes
      // last, since without text updateSettlementMessage returns its table as it is.
      return updateSettlementMessage(
        change(table, {
          // The others may still have to declare.
          running: timer,
          settlement: {
            ...header,
            ...resultsIn(table, reply),
            tds: readNumber(reply.tds),
            showScoreWindow: !!reply.orderedScoreList?.length,
            showTipsToDeclare: reply.showTipsToDeclare,
            gameJoker: reply.joker,
          },
        }),
        reply.data,
      );
    case GAME_TABLE_STATES.complete:
      return change(table, { complete: { amount: reply.amount }, settlement: header });
    default:
      return table;
  }
}
