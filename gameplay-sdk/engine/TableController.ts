import { lookUp } from '@/foundation/lookUp';
import { generateNanoId } from '@/platform/random/generateNanoId';
import { GAME_ANALYTICS_EVENTS } from '../foundation/constants/gameplayEvents';
import { REQUEST_CALLBACK_ERROR_LOGGER_MAP } from '../foundation/constants/network';
import { GamePlayMessages } from '../foundation/locale/GamePlayMessages';
import { sdkLocale } from '../foundation/locale/sdkLocale';
import { updateGamePlay } from '../store/updateGamePlay';
import {
  type Answer,
  type Callback,
  callBack,
  connectionError,
  type Failure,
  isCutOff,
  isGone,
} from './connection/failures';
import type { TableSnapshot } from './connection/messages';
import type { Sending } from './connection/TarquelClient';
import { EM_EVENTS, engineBus, type TableEvent } from './eventBus';
import { change } from './folds/change';
import { beginsDeal, handleCommonStateData, rememberMove } from './folds/inEveryState';
import { handleStateData, isAutoDrop, isPlayGoingOn } from './folds/inState';
import { resetPreviousDealData } from './folds/tableData';
import { HandDeckController } from './HandDeckController';
import { isMissed, isStillDue, LASTING_MOVES, longestWaitFor } from './lastingMoves';
import { GAME_TYPE, type GameTableStateName, isPool, VARIANT_TYPE } from './protocol/enums';
import { CUSTOM_REQUEST_RESPONSE_TYPE, UI_REQUEST_RESPONSE_EVENTS } from './protocol/names';
import { getNormalizedTableState } from './protocol/tableStateNormalization';
import type { RoomController } from './RoomController';
import type { TableReply } from './records/tableReplies';
import { initialTableState, type TableStateData } from './records/tableState';
import { SplitController } from './SplitController';
import { TableChaosMonkey } from './TableChaosMonkey';
import { TableControllerHealer } from './TableControllerHealer';
import { nameOfEvent, TableLogger } from './TableLogger';
import { TABLE_REQUESTS, type TableRequest, type TableRequestType } from './tableRequests';

/** A whole table, its state already one of the engine's own. */
export type FirstTable = Omit<TableSnapshot, 'state' | 'type'> &
  Pick<TableReply, 'state' | 'runningSubState'>;

/** The table as news that put right whatever was missed. */
export const toSnapshot = (table: FirstTable): TableReply => ({
  ...table,
  type:
    table.variantType === VARIANT_TYPE.Tournament
      ? 'table_data_tournament_response'
      : 'table_data_response',
});

/**
 * One live table. Everything that the game server says about it is folded into one record, which
 * then goes to the store; what the screens ask of it goes to the game server.
 */
export class TableController {
  tableStateData: TableStateData;

  readonly tableLogger = new TableLogger();
  readonly handDeckController = new HandDeckController(this);
  readonly splitController = new SplitController(this);
  readonly tableChaosMonkey = new TableChaosMonkey(this);
  readonly tableControllerHealer = new TableControllerHealer(this);
  private isDisposed = false;

  constructor(readonly roomController: RoomController) {
    this.tableStateData = initialTableState(roomController.url);
    engineBus.on(EM_EVENTS.processUIResponse, this.processUIResponse);
    engineBus.on(EM_EVENTS.processUIRequest, this.processUIRequest);
  }

  initialize(table: FirstTable) {
    const { tableId, variantType, maxPlayers, winType } = table;
    const data = toSnapshot(table);
    this.handDeckController.init(tableId);
    this.tableLogger.setTableId(tableId);
    this.tableLogger.setIsEnabled(winType !== GAME_TYPE.practice);
    if (isPool(variantType) && maxPlayers === 6) this.splitController.init(tableId);
    void this.tableChaosMonkey.init(tableId, table);
    this.tableControllerHealer.init(tableId, data);
    this.processUIResponse({ responseType: 'initializeTable', tableId, data });
  }

  /** The table is held no more: nothing that was planned for it may happen. */
  removeListeners() {
    engineBus.removeListener(EM_EVENTS.processUIResponse, this.processUIResponse);
    engineBus.removeListener(EM_EVENTS.processUIRequest, this.processUIRequest);
    this.handDeckController.removeListeners();
    this.splitController.removeListeners();
    this.tableControllerHealer.stop();
  }

  dispose() {
    this.isDisposed = true;
    this.splitController.dispose();
  }

  unDispose() {
    this.isDisposed = false;
    this.splitController.unDispose();
  }

  getIsDisposed = (): boolean => this.isDisposed;

  getCurrentState = (): GameTableStateName => this.tableStateData.currentState;

  resetPreviousDealData() {
    this.tableStateData = resetPreviousDealData(this.tableStateData);
    this.splitController.resetSplitData();
  }

  processUIResponse = (event: TableEvent) => {
    const { responseType, tableId, data } = this.tableChaosMonkey.responseBWithChaos(event);
    if (!tableId || !data || this.isDisposed) return;
    this.handDeckController.processUIResponse({ tableId, data });
    this.tableControllerHealer.processResponse({ tableId, data });

    const { common, currentState } = this.tableStateData;
    const isFirst = responseType === 'initializeTable';
    if (!isFirst && data.prevTableId === common.tableId) this.updateNewTableState(data);
    else if (isFirst || tableId === common.tableId) this.updateTableStateData(data);
    else return;
    updateGamePlay(responseType, this.tableStateData);

    const { currentState: newState } = this.tableStateData;
    if (isFirst || newState === currentState) return;
    engineBus.emit(EM_EVENTS.processGameAnalyticsEvent, {
      eventName: GAME_ANALYTICS_EVENTS.gameStateChange,
      tableId,
      currentState: newState,
      variantType: common.variantType,
    });
  };

  updateTableStateData(reply: TableReply) {
    const before = this.tableStateData;
    const moment = { now: Date.now(), myUserId: this.roomController.myUserId };
    const known = handleCommonStateData(before, reply, moment);
    this.tableStateData = handleStateData(known, reply, moment);
    this.tableLogger.setGameId(this.tableStateData.common.gameId);
    this.log(reply);
    // Who was away as a deal began hears of it by its number alone.
    const isOtherDeal = before.common.dealId !== this.tableStateData.common.dealId;
    if (isOtherDeal || beginsDeal(before, reply)) this.splitController.resetSplitData();
    this.tellOthers(before, reply, moment.myUserId);
  }

  private processUIRequest = (request: TableRequest) => {
    const { tableId, requestType, callback, ...fields } = request;
    if (tableId !== this.tableStateData.common.tableId) return;
    this.tableControllerHealer.processRequest({ requestType });
    this.tableLogger.logEvent(nameOfEvent(requestType), fields);
    if (!Object.hasOwn(TABLE_REQUESTS, requestType)) return;
    const answered = (...answer: Answer<object>) =>
      this.sdkCallback(requestType, callback as Callback<unknown>, answer);
    const ask: Ask = (taken, sending) =>
      this.roomController.sdk.ask(
        TABLE_REQUESTS[requestType],
        { tableId, ...(requestType === 'requestAutoDrop' && stayFlag), ...fields } as never,
        taken,
        sending,
      );
    if (LASTING_MOVES.includes(requestType)) this.askUntilHeard(request, ask, answered);
    else ask(answered);
  };

  /**
   * A move that the line cut off is sent again when the line is back, if the table still waits for it.
   * It keeps its name, under which the server makes it only once.
   */
  private askUntilHeard(move: TableRequest, ask: Ask, answered: Callback<object>) {
    const { roomController, tableStateData: before } = this;
    const { tableId } = before.common;
    const givenUpAt = Date.now() + longestWaitFor(before);
    const id = generateNanoId();
    const send = (isRepeated: boolean) =>
      ask(
        (...answer) => {
          if (isCutOff(answer[0])) awaitLine();
          else answered(...answer);
        },
        { id, isRepeated },
      );
    const awaitLine = () =>
      roomController.updateTable(tableId, (failure) => {
        const isHeld = roomController.getTableController(tableId) === this;
        const isInTime = isHeld && Date.now() <= givenUpAt;
        if (isInTime && isCutOff(failure)) return awaitLine();
        const { tableStateData: now } = this;
        if (isInTime && isStillDue(before, now, roomController.myUserId)) return send(true);
        answered(isHeld ? this.giveUp(move, before, failure) : connectionError('ANSWER_LOST'));
        // That came of a line which is back by now.
        if (!isCutOff(failure)) roomController.handleConnectionError(null);
      });
    send(false);
  }

  /** What the player is told of a move that is not sent again. */
  private giveUp(move: TableRequest, before: TableStateData, failure: Failure | null) {
    if (isCutOff(failure)) {
      return { name: 'NOT_CONNECTED', message: sdkLocale.get('Global.Text.NotKnownYet') };
    }
    const hand = this.handDeckController.handDeckStateData.myCards.flat();
    const { myUserId } = this.roomController;
    return !isGone(failure) && isMissed(move, before, this.tableStateData, hand, myUserId)
      ? { name: 'REQUEST_TIMEOUT', message: sdkLocale.get('Global.Text.NotDone') }
      : connectionError('ANSWER_LOST');
  }

  private sdkCallback(
    requestType: TableRequestType,
    callback: Callback<unknown> | undefined,
    given: Answer<object>,
  ) {
    const [error, reply] = this.tableChaosMonkey.responseWithChaos(
      withType(requestType, given) as Answer<TableReply>,
    );
    callBack(callback, error, reply);
    if (!error && reply && !this.isDisposed) this.takeReply(reply);
    else if (error && !this.isDisposed) this.logRefusal(requestType, error);
    this.roomController.handleConnectionError(error, requestType);
    this.tableControllerHealer.processRequestCallback({ requestType, error });
  }

  private takeReply(reply: TableReply) {
    const { tableId } = this.tableStateData.common;
    const { normalizedState: state, runningSubState } = getNormalizedTableState(reply);
    const data: TableReply = { ...reply, state, runningSubState };
    this.tableControllerHealer.processResponse({ tableId, data });
    this.updateTableStateData(data);
    updateGamePlay('', this.tableStateData);
    this.handDeckController.processUIResponse({ tableId, data: reply });
  }

  private logRefusal(requestType: TableRequestType, error: Failure) {
    if (!Object.hasOwn(REQUEST_CALLBACK_ERROR_LOGGER_MAP, requestType)) return;
    this.tableLogger.logEvent(`Error_${nameOfEvent(requestType)}`, error);
  }

  /** What follows from a change of the table outside of it. */
  private tellOthers(before: TableStateData, reply: TableReply, myUserId: number) {
    const { currentState, common } = before;
    if (reply.type === 'declare_response' && currentState === 'finish') {
      engineBus.emit(EM_EVENTS.processGameAnalyticsEvent, {
        eventName: GAME_ANALYTICS_EVENTS.declareResponse,
        tableId: common.tableId,
        currentState,
        variantType: common.variantType,
        isDeclareValid: !isPlayGoingOn(reply) && !!reply.declare,
      });
    }
    if (
      reply.type === 'dropb_response' &&
      currentState === 'running' &&
      isAutoDrop(before, reply, myUserId)
    ) {
      this.refreshJoinedGames();
    }
  }

  /** News of a table that follows this one: a rematch, or one with more players. */
  private updateNewTableState(reply: TableReply) {
    if (reply.type === 'show_reallocation_end_message') {
      this.tableStateData = rememberMove(this.tableStateData, reply);
    } else if (reply.type === 'take_seat_response' || reply.type === 'join_game_response') {
      this.goToTable(reply);
    }
    this.log(reply);
  }

  private goToTable({
    tableId,
    prevTableId = 0,
  }: TableReply<'take_seat_response' | 'join_game_response'>) {
    const table = change(this.tableStateData, { complete: { isNewGameAcknowledged: true } });
    this.tableStateData = table.common.isReallocationInProgress
      ? rememberMove(table, {
          reallocationSuccess: true,
          prevTableId,
          newTableId: tableId,
          successMessage: '',
          tableBalanceMessage: GamePlayMessages.reallocationSuccessfulDefaultMessage,
        })
      : table;
    this.roomController.reconnectRoom(tableId, () => this.announceMove(tableId));
    this.refreshJoinedGames();
  }

  /** The new table tells the player how they came there. */
  private announceMove(tableId: number) {
    const { reallocationState } = this.tableStateData.common;
    if (!reallocationState.reallocationSuccess) return;
    const type = CUSTOM_REQUEST_RESPONSE_TYPE.showReallocationMessage;
    this.roomController.gamesController.getTableController(tableId)?.processUIResponse({
      responseType: type,
      tableId: reallocationState.newTableId,
      data: { type, ...reallocationState },
    });
  }

  private refreshJoinedGames() {
    // The games controller has logged the failure.
    this.roomController.gamesController.getJoinedGames().catch(() => {});
  }

  private log(reply: TableReply) {
    this.tableLogger.logEvent(nameOfEvent(reply.type), reply);
    this.tableLogger.logTable(this.tableStateData);
  }
}

const stayFlag = { stayOnCurrentGame: false };

type Ask = (taken: Callback<object>, sending?: Sending) => void;

/** A reply without a type gets that of its request. */
function withType(requestType: string, [failure, reply]: Answer<object>): Answer<object> {
  const given = reply as { type?: string } | undefined;
  if (!given || given.type) return [failure, reply];
  return [failure, { ...given, type: lookUp(UI_REQUEST_RESPONSE_EVENTS, requestType) }];
}
