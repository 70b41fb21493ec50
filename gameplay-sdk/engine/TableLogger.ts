import { namesOf } from '@/foundation/namesOf';
import { Logger } from '../foundation/logger';
import { SERVER_RESPONSE_TYPE, UI_REQUEST_EVENTS } from './protocol/names';
import type { TableStateData } from './records/tableState';

const NAMELESS: readonly string[] = [
  'initiate_game_response',
  'take_seat_response',
  'best_historical_declaration_response',
  'invalid_declare_reason_response',
  'social_event_response',
  'nextplayer_meta_broadcast_response',
  'mark_as_last_game_response',
  'requestGetLatency',
  'requestGetBestHistoricalDeclaration',
  'requestGetHistoricalCardsToMelds',
  'requestInitiateGame',
  'requestMarkAsLastGame',
];

/** The events that have a name in the log. */
export const EventIdToNameMapping: Readonly<Record<string, string>> = namesOf(
  [
    ...Object.values(SERVER_RESPONSE_TYPE),
    ...Object.values(UI_REQUEST_EVENTS),
    'get_settings',
    'sync_user_preferences',
    'connectionError',
    'clearConnectionError',
  ].filter((id) => !NAMELESS.includes(id)),
);

/** The name under which an event is logged. */
export const nameOfEvent = (id: string | undefined): string =>
  id !== undefined && Object.hasOwn(EventIdToNameMapping, id) ? id : '(unnamed event)';

/** What would tell a reader of the log the player's hand while the deal still runs. */
const HAND_FIELDS = [
  'card',
  'cards',
  'discardedCard',
  'myCards',
  'playerCards',
  'cardsToMelds',
  'melds',
];

function withoutHand(data: unknown): unknown {
  if (typeof data !== 'object' || !data || data instanceof Error) return data || null;
  return Object.fromEntries(Object.entries(data).filter(([name]) => !HAND_FIELDS.includes(name)));
}

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

function changesIn(before: object, after: object): object {
  const known = before as Record<string, unknown>;
  const changes: Record<string, unknown> = {};
  for (const [name, value] of Object.entries(after)) {
    const old = known[name];
    if (old === value) continue;
    const change = isRecord(old) && isRecord(value) ? changesIn(old, value) : value;
    if (!isRecord(change) || Object.keys(change).length > 0) changes[name] = change;
  }
  return changes;
}

/** The trail of what happened to one table, in the SDK's log. */
export class TableLogger {
  private tableId = 0;
  private gameId = 0;
  private isEnabled = true;
  private loggedTable?: TableStateData;

  setTableId(tableId: number) {
    this.tableId = tableId;
  }

  setGameId(gameId: number) {
    this.gameId = gameId;
  }

  /** Practice tables leave no trail. */
  setIsEnabled(isEnabled: boolean) {
    this.isEnabled = isEnabled;
  }

  /** The player's cards enter the log with the results of the deal. */
  logEvent(event: string, data?: unknown) {
    if (!this.isEnabled) return;
    Logger.write(this.tableId, this.gameId, event, withoutHand(data));
  }

  /** The whole record when the table enters a new state, and only what has changed in between. */
  logTable(table: TableStateData) {
    const before = this.loggedTable;
    this.loggedTable = table;
    const isSameState = before?.currentState === table.currentState;
    this.logEvent('Updated tableStateData', isSameState ? changesIn(before, table) : table);
  }
}
