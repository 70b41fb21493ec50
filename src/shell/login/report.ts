import { tellMixPanel } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';

/** By the event's key: the first screen, which reports through the backstage, lacks the table of names. */
export const reportToProduct = (
  event: keyof typeof ANALYTIC_EVENTS.MixPanel,
  properties?: Record<string, unknown>,
): void => tellMixPanel(ANALYTIC_EVENTS.MixPanel[event], properties);
