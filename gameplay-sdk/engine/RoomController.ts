import { cashGamesPlayedCounter } from '../foundation/cashGamesPlayed';
import { REQUESTS_TO_IGNORE_FOR_NETWORK_CONNECTIVITY } from '../foundation/constants/network';
import { Logger } from '../foundation/logger';
import type { Outcome } from '../foundation/refusal';
import { UserInfo } from '../foundation/UserInfo';
import { getJoinedGamesList } from '../store/selectors/lobby';
import { getCurrentTableId, getTableStateData } from '../store/selectors/tables';
import { updateCurrentTableId, updateGamePlay } from '../store/updateGamePlay';
import { announceTable } from './announceTable';
import {
  type Callback,
  callBack,
  type Failure,
  isConnectionError,
  isCutOff,
  type RequestError,
} from './connection/failures';
import type { GameSettings, TableSnapshot } from './connection/messages';
import { SdkInitializer } from './connection/SdkInitializer';
import type { TarquelClient } from './connection/TarquelClient';
import { EM_EVENTS, engineBus, type RoomEvent, type RoomRequest } from './eventBus';
import { foldRoom, type RoomNews } from './folds/foldRoom';
import type { GamesController } from './GamesController';
import { isAnythingAsked } from './openQuestions';
import { GAME_TYPE, isDealUnderWay, USER_STATUS } from './protocol/enums';
import { UI_REQUEST_RESPONSE_EVENTS } from './protocol/names';
import { getNormalizedTableState } from './protocol/tableStateNormalization';
import { initialRoomState, type RoomStateData } from './records/roomState';
import { type FirstTable, TableController, toSnapshot } from './TableController';
import { nameOfEvent } from './TableLogger';

const connectionCheckInterval = 100;
const connectionChecks = 100;
const askAgainAfter = 1000;

/** Told once whether a seat was taken, with the table or the refusal; without either when the line is down. */
type SeatCallback = (...outcome: Outcome<FirstTable, RequestError | null>) => void;

interface PrivateTableRequest {
  isViewerAllowed: boolean;
  groupId: number;
  tableId: number;
  tableToken: string;
  joinPrivateTableCallback?: SeatCallback;
}

type SettingsUpdate = Extract<RoomRequest, { requestType: 'requestUpdateMySettings' }>;

interface SettingsQuestion {
  requestType: 'requestGetMySettings' | 'requestUpdateMySettings';
  callback?: Callback<GameSettings>;
}

const understand = (record: TableSnapshot): FirstTable => {
  const { normalizedState: state, runningSubState } = getNormalizedTableState(record);
  return { ...record, state, runningSubState };
};

/** One game server: the line to it, and every table that the player has there. */
export class RoomController {
  /** A failure of these says nothing about the connection. */
  static ignoreUnstableNetworkError = (requestType?: string): boolean =>
    requestType !== undefined && REQUESTS_TO_IGNORE_FOR_NETWORK_CONNECTIVITY.includes(requestType);

  readonly sdk: TarquelClient;
  /** In the order in which they were added. */
  readonly tables = new Map<number, TableController>();
  roomStateData: RoomStateData;
  private isDisposed = false;
  /** Asked for until they are answered, each with what follows once it is shown. */
  private readonly awaitedTables = new Map<number, (() => void) | undefined>();
  /** Settled when the latest change of the player's settings has its answer. */
  private settingsChange = Promise.resolve();

  constructor(
    readonly gamesController: typeof GamesController,
    readonly url: string,
    isWatching = false,
  ) {
    this.sdk = SdkInitializer(url, isWatching, () => gamesController.seekTables());
    this.roomStateData = initialRoomState(url);
    engineBus.on(EM_EVENTS.processRoomResponse, this.processUIRoomResponse);
    engineBus.on(EM_EVENTS.processRoomRequest, this.processUIRoomRequests);
  }

  get myUserId(): number {
    return UserInfo.getInstance().getUserId();
  }

  /** Waits for the line. Rejects when it does not come up in time. */
  init(): Promise<void> {
    void this.sdk.connect();
    return new Promise((resolve, reject) => {
      let failures = 0;
      const timer = setInterval(() => {
        if (this.sdk.callback.getInitialized()) {
          this.logEvent('init', 'Tarquel SDK initialized');
          clearInterval(timer);
          return resolve();
        }
        failures++;
        this.logEvent('init', `Tarquel SDK not initialized, reconnecting count: ${failures}`);
        if (failures <= connectionChecks) return;
        clearInterval(timer);
        reject(new Error('Connection Timeout'));
      }, connectionCheckInterval);
    });
  }

  /** The player is in this window now: any other one has to give way. */
  claim() {
    void this.sdk.claim();
  }

  dispose() {
    this.isDisposed = true;
    this.sdk.close();
    engineBus.removeListener(EM_EVENTS.processRoomResponse, this.processUIRoomResponse);
    engineBus.removeListener(EM_EVENTS.processRoomRequest, this.processUIRoomRequests);
  }

  getTableController = (tableId: number): TableController | undefined => this.tables.get(tableId);

  /** Seats the player at a table of this kind. */
  joinTable({
    variantId,
    joinTableCallback,
  }: {
    variantId: number;
    joinTableCallback?: SeatCallback;
  }) {
    const callback: SeatCallback | undefined =
      joinTableCallback &&
      ((...outcome) => {
        callBack(joinTableCallback, ...outcome);
        if (outcome[1]) announceTable(outcome[0]);
      });
    this.whenConnected(
      () => this.sdk.join('joinTable', { variantId }, this.takeSeat(callback)),
      (error) => {
        this.logEvent('Join Game', `Failed to join game with error: ${error.message}`);
        callback?.(false, null);
      },
    );
  }

  /** Watches a private table or takes a seat at it. */
  joinPrivateTable({ isViewerAllowed, joinPrivateTableCallback, ...table }: PrivateTableRequest) {
    const { groupId, tableId, tableToken } = table;
    const question = isViewerAllowed ? 'viewTable' : 'takeSeat';
    const key = { groupId, tableId, tableToken };
    this.whenConnected(
      () => this.sdk.join(question, key, this.takeSeat(joinPrivateTableCallback)),
      () => callBack(joinPrivateTableCallback, false, null),
    );
  }

  /**
   * Fetches a table that this room does not hold yet, and shows it unless the player has something to
   * do elsewhere; one that it holds is left alone.
   * The player sits there and may be on turn, so what the line cuts off is asked until it is answered.
   */
  reconnectRoom(tableId: number, whenShown?: () => void) {
    const isAwaited = this.awaitedTables.has(tableId);
    if (whenShown || !isAwaited) this.awaitedTables.set(tableId, whenShown);
    // All news of a table ask for it.
    if (!isAwaited) this.seekTable(tableId);
  }

  private seekTable(tableId: number) {
    if (this.isDisposed || this.tables.has(tableId)) {
      this.awaitedTables.delete(tableId);
      return;
    }
    this.askForTable(tableId, (failure, record) => {
      if (isCutOff(failure)) {
        setTimeout(() => this.seekTable(tableId), askAgainAfter);
        return;
      }
      const whenShown = this.awaitedTables.get(tableId);
      this.awaitedTables.delete(tableId);
      if (!record) return;
      this.adoptOrFeed(understand(record));
      if (!this.isPlaying(getCurrentTableId())) updateCurrentTableId(tableId);
      if (!whenShown) return;
      whenShown();
      announceTable();
    });
  }

  /** Brings a table up to date, whether or not this room holds it. The screen stays as it is. */
  updateTable(tableId: number, callback?: Callback<TableSnapshot>) {
    this.askForTable(tableId, (failure, record) => {
      if (failure !== false) this.handleConnectionError(failure);
      if (record) this.adoptOrFeed(understand(record));
      callBack(callback, failure, record);
    });
  }

  /** Keeps only these tables. */
  deleteTableInstance(aliveTables: readonly number[]) {
    for (const [tableId, table] of this.tables) {
      if (aliveTables.includes(tableId)) continue;
      table.removeListeners();
      this.tables.delete(tableId);
      this.sdk.forgetTable(tableId);
      // Nothing more is asked there that would tell that the line is well.
      if (tableId === getCurrentTableId()) this.handleConnectionError(null);
    }
  }

  /** After each answer: a line that fails is shown to the player until something is answered. */
  handleConnectionError(failure: Failure | null | undefined, requestType?: string) {
    const { hasConnectionError } = this.roomStateData.connectionError;
    // A refusal is an answer, too.
    if (!failure || !isConnectionError(failure)) {
      if (hasConnectionError) this.update({ type: 'clearConnectionError' });
    } else if (!RoomController.ignoreUnstableNetworkError(requestType)) {
      this.update({ type: 'connectionError', message: failure.message });
    }
  }

  updateRoomStateData(news: RoomNews) {
    this.roomStateData = foldRoom(this.roomStateData, news);
    this.logEvent(nameOfEvent(news.type), news);
    this.logEvent('Updated roomStateData', this.roomStateData);
  }

  /** Writes into the trail of the table on screen, if it is one of this room. */
  logEvent(event: string, data?: unknown) {
    this.tables.get(this.gamesController.currentTableId)?.tableLogger.logEvent(event, data);
  }

  private update(news: RoomNews) {
    this.updateRoomStateData(news);
    updateGamePlay('updateRoom', this.roomStateData);
  }

  private whenConnected(ask: () => void, fail: (error: Error) => void) {
    if (this.sdk.callback.getInitialized()) ask();
    else this.init().then(ask, fail);
  }

  /** Whether the player still sits at this table, and has cards to play there or a question to answer. */
  private isPlaying(tableId: number): boolean {
    const table = getTableStateData(tableId);
    const { currentState = 'new', common } = table;
    const me = common?.playerList.find(({ id }) => id === this.myUserId);
    const sitsThere = getJoinedGamesList().includes(`${tableId}`);
    const hasCards = isDealUnderWay(currentState) && me?.state === USER_STATUS.Playing;
    return sitsThere && (hasCards || isAnythingAsked(table));
  }

  /** Gives false when the line is down. */
  private askForTable(tableId: number, callback: Callback<TableSnapshot>) {
    this.whenConnected(
      () => this.sdk.fetchTable(tableId, callback),
      () => callback(false),
    );
  }

  private takeSeat =
    (callback?: SeatCallback) => (failure: RequestError | null, record?: TableSnapshot) => {
      if (!record) return callBack(callback, false, failure);
      const table = understand(record);
      if (table.winType === GAME_TYPE.cash) {
        cashGamesPlayedCounter
          .incrementCashGamesPlayed()
          .catch((error) => Logger.write('RoomController', 'Could not count a cash game', error));
      }
      this.tables.get(table.tableId)?.resetPreviousDealData();
      this.adoptOrFeed(table);
      // The lobby may have heard of the table first, and taken it up without showing it.
      updateCurrentTableId(table.tableId);
      callBack(callback, true, table);
    };

  private adoptOrFeed(table: FirstTable) {
    const { tableId } = table;
    const known = this.tables.get(tableId);
    if (known) {
      return known.processUIResponse({ responseType: '', tableId, data: toSnapshot(table) });
    }
    const controller = new TableController(this);
    this.tables.set(tableId, controller);
    controller.initialize(table);
  }

  private processUIRoomResponse = ({ responseType, url, data }: RoomEvent) => {
    if (url !== this.url) return;
    this.update({ ...data, type: data.type || responseType } as RoomNews);
  };

  private processUIRoomRequests = (request: RoomRequest) => {
    if (request.WSUrl !== this.url) return;
    const { WSUrl: _url, requestType, callback: _callback, ...fields } = request;
    this.logEvent(nameOfEvent(requestType), fields);
    switch (request.requestType) {
      case 'requestJoinTable':
        return this.sdk.join('joinTable', { variantId: request.variantId }, (failure, reply) =>
          callBack(request.callback, failure, reply),
        );
      case 'requestGetMySettings':
        return this.sdk.ask('getMySettings', {}, this.takeSettings(request));
      case 'requestUpdateMySettings':
        // A change that fails must not hold up those after it.
        this.settingsChange = this.settingsChange
          .then(() => this.changeSettings(request))
          .catch((error) => Logger.write('RoomController', 'A setting was not changed', error));
        return;
    }
  };

  /**
   * The server takes all settings at once. So a change waits for the one before, and for the settings
   * themselves if they are not known yet: otherwise it would undo what stands on the server.
   */
  private async changeSettings(request: SettingsUpdate) {
    if (!this.roomStateData.settings) {
      const failure = await new Promise<Failure | null>((callback) =>
        this.sdk.ask(
          'getMySettings',
          {},
          this.takeSettings({ requestType: 'requestGetMySettings', callback }),
        ),
      );
      if (failure) return callBack(request.callback, failure);
    }
    const { chatConfig: _chat, ...settings } = {
      ...(this.roomStateData.settings as GameSettings),
      ...request.data,
    };
    await new Promise<void>((resolve) =>
      this.sdk.ask('updateMySettings', settings, (...answer) => {
        this.takeSettings(request)(...answer);
        resolve();
      }),
    );
  }

  private takeSettings =
    ({ requestType, callback }: SettingsQuestion): Callback<GameSettings> =>
    (failure, reply) => {
      if (reply) this.update({ ...reply, type: UI_REQUEST_RESPONSE_EVENTS[requestType] });
      callBack(callback, failure, reply);
    };
}
