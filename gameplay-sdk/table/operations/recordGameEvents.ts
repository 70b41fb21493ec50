/*
 * Turns one engine event into at most one product event. The checks run in order: a launch is
 * recorded first and needs no table id, while whatever follows is dropped without one. A declare
 * response is told by its event name, the toss and the settled game by the state that the event
 * carries.
 */
import type { GameAnalyticsEvent } from '../../engine/eventBus';
import { MIXPANEL_EVENTS_VALUE_CONSTANTS as VALUES } from '../../foundation/analytics/names';
import { getIsLastGame } from '../../store/selectors/tables';
import { recordMixpanelEvent } from '../analytics/gameplayAnalytics';
import { isGameOver } from '../stages';

/** Tells the host's product analytics how the games go that the engine reports. */
export function handleGameAnalyticsEvent(event: GameAnalyticsEvent) {
  if (event.eventName === 'gameTableLaunched') return recordMixpanelEvent('GametableLaunched');
  const { tableId, currentState, variantType, isDeclareValid } = event;
  if (!tableId) return;
  // Returning here keeps a declare response from also counting as a toss or a settled game,
  // whatever state it carries.
  if (event.eventName === 'declareResponse') {
    return recordMixpanelEvent('DeclareButtonClickConfirmed', { tableId, isDeclareValid });
  }
  if (currentState === 'toss') recordMixpanelEvent('GameToss', { tableId });
  else if (isGameOver(currentState, variantType)) {
    const { markedLastGameOn, markedLastGameOff } = VALUES;
    const markedLastGame = getIsLastGame(tableId) ? markedLastGameOn : markedLastGameOff;
    recordMixpanelEvent('GameTableSettled', { tableId, markedLastGame });
  }
}
