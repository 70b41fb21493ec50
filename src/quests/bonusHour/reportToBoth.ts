import { analyticManager } from '@/core/analytics';

/** The bonus hour is followed by both services, under the same names; details are for one of them. */
export function reportToBoth(event: string, details?: Record<string, unknown>): void {
  analyticManager.CleverTapEvents.recordEvent(event);
  analyticManager.MixPanelEvents.recordEventMixPanel(event, details);
}
