/*
 * Keeps the state of one table's split offer and copies it to the store after each change. News
 * from the server and requests from the UI both arrive over engineBus, and the answer to a request
 * takes the same path as pushed news. A tableId of 0 means that init() has not run, and until then
 * the controller neither listens nor resets.
 */
import { maskPlayerDisplayName } from '../foundation/utils/displayNames';
import { updateGamePlay } from '../store/updateGamePlay';
import { callBack } from './connection/failures';
import type { SplitRecord } from './connection/messages';
import { EM_EVENTS, engineBus, type SplitEvent, type SplitRequest } from './eventBus';
import { initialSplitState } from './records/splitState';
import type { TableController } from './TableController';
import { nameOfEvent } from './TableLogger';

/** The offer to share the prize, at pool tables for six. */
export class SplitController {
  splitStateData = initialSplitState();
  private tableId = 0;

  constructor(private readonly table: TableController) {}

  init(tableId: number) {
    this.tableId = tableId;
    // Needs the tableId set just before, as it does nothing while that is 0.
    this.unDispose();
    this.publish();
  }

  removeListeners() {
    engineBus.removeListener(EM_EVENTS.processSplitResponse, this.processSplitResponse);
    engineBus.removeListener(EM_EVENTS.processSplitRequest, this.processSplitRequest);
  }

  dispose() {
    this.removeListeners();
  }

  /** Only tables that may be shared listen. */
  unDispose() {
    if (this.tableId === 0) return;
    // Removing first keeps one listener per event however often this is called; a second would
    // send each request twice.
    this.removeListeners();
    engineBus.on(EM_EVENTS.processSplitResponse, this.processSplitResponse);
    engineBus.on(EM_EVENTS.processSplitRequest, this.processSplitRequest);
  }

  resetSplitData() {
    if (this.tableId === 0) return;
    this.splitStateData = initialSplitState();
    this.publish();
  }

  private processSplitResponse = (event: SplitEvent) => {
    // The chaos may blank the tableId of the event, which then fails the check below and is lost
    // like news that never came.
    const { tableId, data } = this.table.tableChaosMonkey.responseBWithChaos(event);
    if (tableId === this.tableId && data.success) this.update(data);
  };

  private processSplitRequest = ({ tableId, accept, viewOnly, ...request }: SplitRequest) => {
    if (tableId !== this.tableId) return;
    const { requestType, callback } = request;
    const { roomController, tableLogger, tableChaosMonkey } = this.table;
    tableLogger.logEvent(nameOfEvent(requestType), { accept, viewOnly });
    roomController.sdk.ask('split', { tableId, accept, viewOnly }, (...answer) => {
      const [failure, data] = tableChaosMonkey.responseWithChaos(answer);
      // The state is updated before the callback runs, so a caller that looks at it there finds
      // the new offer.
      if (!failure && data) this.processSplitResponse({ tableId, data });
      callBack(callback, failure, data);
      roomController.handleConnectionError(failure, requestType);
    });
  };

  private update(record: SplitRecord) {
    const { splitRejected, splitRejectedMessage } = record;
    // A record without split data gives an empty list, so the state never holds null here.
    const splitData = maskPlayerDisplayName(record.splitData) ?? [];
    this.splitStateData = { splitRejected, splitRejectedMessage, splitData };
    this.publish();
    this.table.tableLogger.logEvent(nameOfEvent(record.type), record);
    this.table.tableLogger.logEvent('Updated splitStateData', this.splitStateData);
  }

  private publish() {
    updateGamePlay('updateSplit', { tableId: this.tableId, data: this.splitStateData });
  }
}
