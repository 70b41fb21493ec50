import { TARQUEL_ERROR_CODES } from '../foundation/constants/serverCodes';
import { TIME_CONSTANTS } from '../foundation/constants/tableTimes';
import type { Failure } from './connection/failures';
import { EM_EVENTS, engineBus } from './eventBus';
import {
  GAME_TABLE_STATES,
  type GameTableStateName,
  NUMBER_OF_CARD_IN_PICK_STATE,
} from './protocol/enums';
import type { TableReply, TableReplyType } from './records/tableReplies';
import type { TableController } from './TableController';

const requestHealerDelay = 7000;
const responseHealerDelay = 3000;
const tableStuckReporterDelay = 5000;

/** How to find out what has become of a table. */
type Healing = 'refreshTable' | 'refreshJoinedGames';

/** What has to be heard again, and within how long; null when there is nothing to wait for. */
type Expectation = { ms: number | undefined; healing?: Healing } | null | undefined;

type Expectations = {
  readonly [Type in TableReplyType]?: (reply: TableReply<Type>) => Expectation;
};

interface Timed {
  baseTime?: number;
  currentTimer?: { baseTime: number };
}
const aTurn = ({ baseTime }: Timed): Expectation => ({ ms: baseTime });
const aTimer = ({ currentTimer }: Timed): Expectation => ({ ms: currentTimer?.baseTime });
const aMove = (ms: number): Expectation => ({ ms, healing: 'refreshJoinedGames' });

const inEveryState: Expectations = {
  table_data_response: aTimer,
  table_data_tournament_response: aTimer,
  join_game_response: aTimer,
  rejoin_response: aTurn,
  rematch_response: aTurn,
  show_reallocation_start_message: () =>
    aMove(TIME_CONSTANTS.START_TO_END_REALLOCATION_EVENT_DURATION),
  show_reallocation_end_message: ({ reallocationSuccess }) =>
    reallocationSuccess
      ? aMove(TIME_CONSTANTS.END_REALLOCATION_TO_JOIN_GAME_RESPONSE_EVENT_DURATION)
      : null,
  game_settlement_response: () => null,
};

/** By the state in which the news find the table. A new or completed table expects nothing. */
const inState: { readonly [State in GameTableStateName]?: Expectations } = {
  ready: {},
  timerRunning: {
    start_game_response: aTimer,
    start_game_tournament_response: aTimer,
    leaveb_response: (reply) =>
      reply.state === GAME_TABLE_STATES.timerRunning ? aTimer(reply) : undefined,
  },
  toss: {
    moveb_response: aTurn,
    start_game_response: aTimer,
    start_game_tournament_response: aTimer,
  },
  running: {
    moveb_response: aTurn,
    discard_card_response: aTurn,
    discardb_response: aTurn,
    dropb_response: aTurn,
    finish_response: aTurn,
    finishb_response: aTurn,
  },
  finish: {
    declare_response: (reply) => {
      if (reply.timerType === 'PLAYER_MOVE') return aTurn(reply);
      return reply.declare ? aTimer(reply) : undefined;
    },
    declareb_response: aTurn,
    moveb_response: aTurn,
    dropb_response: aTurn,
  },
  declare: {},
  settlement: {},
};

/** Refusals which show that this table is not the server's. */
const drifted: Readonly<Record<string, number>> = {
  requestPickCard: TARQUEL_ERROR_CODES.PICK_NOT_ALLOWED_ALREADY_PICKED,
  requestDiscardCard: TARQUEL_ERROR_CODES.DISCARD_NOT_ALLOWED_STATE,
  requestShowCards: TARQUEL_ERROR_CODES.FINISH_NOT_APPLICABLE_ON_CURRENT_STATE,
  requestSendDeclare: TARQUEL_ERROR_CODES.DECLARE_INVALID_CARD_SET,
};

type Timer = ReturnType<typeof setTimeout>;

/**
 * Keeps a table from hanging: asks the server again when an answer or the next news stay out, and
 * reports a table that stays stuck.
 */
export class TableControllerHealer {
  private tableId = 0;
  private isActive = true;
  private readonly requestHealer = new Map<string, Timer>();
  private responseHealer?: Timer;
  private tableStuckReporter?: Timer;

  constructor(private readonly table: TableController) {}

  init(tableId: number, data: TableReply) {
    this.tableId = tableId;
    this.processResponse({ tableId, data });
  }

  /** Nothing is asked any more until a whole table arrives. */
  stop() {
    this.isActive = false;
    for (const timer of this.requestHealer.values()) clearTimeout(timer);
    this.requestHealer.clear();
    this.expectNothing();
  }

  processRequest({ requestType }: { requestType: string }) {
    if (!this.isActive) return;
    clearTimeout(this.requestHealer.get(requestType));
    const timer = setTimeout(() => this.refresh('refreshTable'), requestHealerDelay);
    this.requestHealer.set(requestType, timer);
  }

  processRequestCallback({ requestType, error }: { requestType: string; error: Failure | null }) {
    if (!this.isActive) return;
    clearTimeout(this.requestHealer.get(requestType));
    this.requestHealer.delete(requestType);
    const { sdk } = this.table.roomController;
    if (error === null && !sdk.callback.getConnected()) sdk.callback.connected(true);
    if (this.hasDrifted(requestType, error)) {
      this.refresh('refreshTable', `refreshTable for error in ${requestType}`);
    }
  }

  processResponse({ tableId, data }: { tableId?: number; data: TableReply }) {
    if (data.type === 'leave_game_response') this.stop();
    else if (data.type.startsWith('table_data_')) this.isActive = true;
    if (tableId !== this.tableId || !this.isActive) return;

    const expectations = inState[this.table.getCurrentState()];
    if (!expectations) return;
    const read = (expectations[data.type] ?? inEveryState[data.type]) as
      | ((reply: TableReply) => Expectation)
      | undefined;
    const expected = read?.(data);
    if (expected === null) this.expectNothing();
    // News without a time limit are no sign of what comes next.
    else if (expected?.ms) this.expect(expected.ms, expected.healing);
  }

  private expect(ms: number, healing: Healing = 'refreshTable') {
    this.expectNothing();
    const late = ms + responseHealerDelay;
    this.responseHealer = setTimeout(() => this.refresh(healing), late);
    this.tableStuckReporter = setTimeout(() => this.reportStuck(), late + tableStuckReporterDelay);
  }

  private expectNothing() {
    clearTimeout(this.responseHealer);
    clearTimeout(this.tableStuckReporter);
  }

  private refresh(healing: Healing, reason = `${healing}:`) {
    const { roomController, tableLogger } = this.table;
    if (healing === 'refreshTable') roomController.updateTable(this.tableId);
    else void roomController.gamesController.refreshJoinedGamesConnection();
    tableLogger.logEvent(`Table healed with: ${reason}`, {});
  }

  private hasDrifted(requestType: string, error: Failure | null): boolean {
    const code = error !== null && typeof error === 'object' ? error.code : undefined;
    if (code === undefined || drifted[requestType] !== code) return false;
    const { myCards } = this.table.handDeckController.handDeckStateData;
    return (
      requestType !== 'requestPickCard' || myCards.flat().length === NUMBER_OF_CARD_IN_PICK_STATE
    );
  }

  /** On an unstable line, or when another window has the table, the player is told already. */
  private reportStuck() {
    const { url, roomStateData } = this.table.roomController;
    const { connectionError, networkState, doubleWindow } = roomStateData;
    if (doubleWindow.isValid) return;
    if (connectionError.hasConnectionError && networkState[url]) return;
    engineBus.emit(EM_EVENTS.reportAnomaly, {
      anomalyFeature: 'tableStuck',
      tableId: this.tableId,
    });
  }
}
