import { analyticManager } from '@/core/analytics';

/** The bonus hour is followed by both services, under the same names. */
export function reportToBoth(event: string): void {
  analyticManager.CleverTapEvents.recordEvent(event);
  analyticManager.MixPanelEvents.recordEventMixPanel(event);
}
