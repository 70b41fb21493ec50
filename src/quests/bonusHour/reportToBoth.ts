import { tellCleverTap, tellMixPanel } from '@/core/analytics';

/** The bonus hour is followed by both services, under the same names; details are for one of them. */
export function reportToBoth(event: string, details?: Record<string, unknown>): void {
  tellCleverTap(event);
  tellMixPanel(event, details);
}
