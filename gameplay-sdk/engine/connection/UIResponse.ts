/*
 * Turns the pushes of a game server into events on the engine's bus, in the words that the screens
 * know. Two kinds of push go out with their record untouched; the others are looked up in
 * `MEANINGS`, which names the event, and `toReply` builds the data from the record and that entry.
 * The class also keeps two flags that its owner sets, whether requests are taken and whether the
 * line is up, and announces changes of the second on the bus.
 */
import { EM_EVENTS, engineBus } from '../eventBus';
import { GAME_TABLE_STATES } from '../protocol/enums';
import type { UiResponseEvent } from '../protocol/names';
import { getNormalizedTableState } from '../protocol/tableStateNormalization';
import type { TableReply, TableReplyType } from '../records/tableReplies';
import type { GamePush, GamePushes, PushName } from './messages';

const { running, finish, declare, settlement, complete } = GAME_TABLE_STATES;

interface Meaning<Name extends PushName> {
  /** What the screens call the push. */
  event: UiResponseEvent;
  /**
   * Where it is left out, a `type` in the record itself passes through, as with closeTable.
   */
  type?: TableReplyType;
  /** Where the push moves the table. The server's own number of a state never passes. */
  state?: number;
  /** Fields that the engine needs besides. */
  add?: (record: GamePushes[Name]) => object;
}

/**
 * The two names left out have their own cases in `push`. For any other name the compiler demands
 * an entry in `MEANINGS`.
 */
type TablePush = Exclude<PushName, 'showDoubleWindow' | 'updateSplitWindow'>;

const MEANINGS: { readonly [Name in TablePush]: Meaning<Name> } = {
  updateTable: {
    event: 'updateTable',
    // A record without a state is normalized as an empty one. The result fills `state`, which this
    // entry leaves undefined, because `add` is spread after it.
    add: (record) => {
      const { normalizedState, runningSubState } = getNormalizedTableState(
        'state' in record ? record : {},
      );
      return { state: normalizedState, runningSubState };
    },
  },
  startMoveTimer: { event: 'startMoveTimer', type: 'moveb_response', state: running },
  pickCard: { event: 'pickCard', type: 'pickb_response', state: running },
  discardCard: { event: 'discardCard', type: 'discardb_response', state: running },
  show: { event: 'playerShow', type: 'finishb_response', state: finish },
  drop: { event: 'playerDrop', type: 'dropb_response', state: running },
  declare: { event: 'playerDeclare', type: 'declareb_response', state: declare },
  updateResultWindow: {
    event: 'updateResultWindow',
    type: 'game_settlement_response',
    state: settlement,
  },
  updateTableBalance: { event: 'updateTableBalance', type: 'update_table_balance_response' },
  showGameResult: { event: 'showGameResult', type: 'table_settlement_response', state: complete },
  updatePlayerMeta: { event: 'playerMetaData', type: 'player_meta_data_response' },
  updateNextPlayerMeta: { event: 'updateNextPlayerMetaResponse' },
  autoDrop: { event: 'autoDrop' },
  askForRebuy: { event: 'showRebuy', type: 'rebuy_response' },
  askForRejoin: { event: 'askForRejoin', type: 'rejoin_response' },
  playersEligibleToRejoin: {
    event: 'playersEligibleToRejoin',
    type: 'players_eligible_to_rejoin',
    // `toReply` does not spread an array, so a list has to be put under a name of its own to get
    // through.
    add: (playersEligible) => ({ playersEligible }),
  },
  askForRematch: {
    event: 'askForRematch',
    state: complete,
    // The offer has a time limit, the answer to it has none.
    add: (record) => ({
      type:
        'timerType' in record && record.timerType ? 'rematch_response' : 'game_rematch_response',
    }),
  },
  tieBreakerIndication: { event: 'tieBreakerIndication', type: 'tie_breaker_indication' },
  showReallocationStartMessage: {
    event: 'showReallocationStartMessage',
    type: 'show_reallocation_start_message',
  },
  showReallocationEndMessage: {
    event: 'showReallocationEndMessage',
    type: 'show_reallocation_end_message',
    // The flag is compared as text, since the text 'false' would count as true. A missing table id
    // becomes 0.
    add: ({ reallocationSuccess, prevTableId, newTableId }) => ({
      reallocationSuccess: reallocationSuccess === 'true',
      prevTableId: prevTableId || 0,
      newTableId: newTableId || 0,
    }),
  },
  closeTable: { event: 'tableCloseResponse' },
  showBonusReleaseMessage: { event: 'bonusReleaseResponse', type: 'bonus_release_response' },
  handleSocialEventResponse: { event: 'socialEventMessage', type: 'social_event_response' },
  roundCompletionInfo: {
    event: 'roundCompletionInfo',
    type: 'round_completion_response',
    // Saves the record's own `type` under another name before the fixed one overwrites it.
    add: ({ type }) => ({ playerTournamentStatus: type }),
  },
  displayMessage: { event: 'displayMessage' },
};

/**
 * Later spreads win: record, then state, then `add`, then type. A discardCard record { tableId: 7,
 * state: 3 } becomes { tableId: 7, state: running, type: 'discardb_response' }. Where an entry has
 * no state, `undefined` still covers the record's own.
 */
function toReply({ name, record }: Extract<GamePush, { name: TablePush }>): TableReply {
  const { type, state, add } = MEANINGS[name] as Meaning<TablePush>;
  return {
    ...(!Array.isArray(record) && record),
    state,
    ...add?.(record as never),
    ...(type && { type }),
  } as TableReply;
}

/** Takes what a game server says without being asked, and puts it on the engine's bus. */
export class UIResponse {
  private isInitialized = false;
  private isConnected = false;

  constructor(private readonly url: string) {}

  /** Whether requests are taken. */
  initialized(isInitialized: boolean) {
    // Tells nobody, unlike `connected`. The client sets this flag first, so it is already up to
    // date when the 'connected' event goes out.
    this.isInitialized = isInitialized;
  }

  /**
   * An arrow property, so it keeps its `this` when handed on as a bare function.
   */
  getInitialized = (): boolean => this.isInitialized;

  /** Whether the line is up. */
  connected(isConnected: boolean) {
    this.isConnected = isConnected;
    // The field `isInitialized` carries whether the line is up, not the flag of that name in this
    // class.
    engineBus.emit(EM_EVENTS.processRoomResponse, {
      responseType: 'connected',
      url: this.url,
      data: { isInitialized: isConnected },
    });
  }

  getConnected = (): boolean => this.isConnected;

  push(push: GamePush) {
    const { url } = this;
    const { tableId } = push;
    switch (push.name) {
      case 'showDoubleWindow': {
        const { name: responseType, record: data } = push;
        return engineBus.emit(EM_EVENTS.processRoomResponse, { responseType, url, data });
      }
      case 'updateSplitWindow':
        return engineBus.emit(EM_EVENTS.processSplitResponse, { url, tableId, data: push.record });
      default: {
        // The cases above narrow the name to a `TablePush`, so the lookup finds an entry.
        const { event: responseType } = MEANINGS[push.name];
        const data = toReply(push);
        return engineBus.emit(EM_EVENTS.processUIResponse, { responseType, url, tableId, data });
      }
    }
  }
}
