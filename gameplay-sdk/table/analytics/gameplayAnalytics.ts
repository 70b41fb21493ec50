import type { TableStateData } from '../../engine/records/tableState';
import {
  type MIXPANEL_EVENTS,
  MIXPANEL_EVENTS_VALUE_CONSTANTS,
} from '../../foundation/analytics/names';
import { getSDKCallbacks, logMixpanelEvents } from '../../foundation/hostCallbacks';
import { createThread } from '../../foundation/utils/time';
import { getCurrentTableId, getTableStateData } from '../../store/selectors/tables';
import { getGametablePropertiesForMixpanelEvents } from './tableProperties';
import { getUserPropertiesInGameForMixpanelEvents } from './userProperties';

export type GameEvent = keyof typeof MIXPANEL_EVENTS;

/** What the caller knows of an event. */
export interface EventDetails extends Record<string, unknown> {
  /** The table it is about, if not the one on screen. */
  tableId?: number;
  isDeclareValid?: boolean;
  /** What a setting has been changed to. */
  value?: unknown;
}

const isKnown = (table: Partial<TableStateData>): table is TableStateData => !!table.common;

/** Tells the host of an event, with the state of the game. The table itself goes on first. */
export function recordMixpanelEvent(eventName: GameEvent, extra: EventDetails = {}) {
  if (!getSDKCallbacks()?.logMixpanelEvent) return;
  createThread(() => {
    const table = getTableStateData(extra.tableId || getCurrentTableId());
    logMixpanelEvents(eventName, {
      ...(isKnown(table) && getGametablePropertiesForMixpanelEvents(table, eventName, extra)),
      ...(isKnown(table) && getUserPropertiesInGameForMixpanelEvents(table, eventName, extra)),
      ...extra,
    });
  });
}

/** The games offered after a game, and the one that the player took: "10 Deals|20 Deals". */
export const getUpsellOptionsShown = (
  playerWinStatus: unknown,
  upsellOption: { value: number | string } | null | undefined,
  gameValue: number | string,
  shortName: string,
): string =>
  playerWinStatus && upsellOption
    ? `${gameValue} ${shortName}|${upsellOption.value} ${shortName}`
    : `${MIXPANEL_EVENTS_VALUE_CONSTANTS.no}|${gameValue} ${shortName}`;
