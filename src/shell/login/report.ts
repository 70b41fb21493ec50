import { tellCleverTap, tellMixPanel } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';

type Properties = Record<string, unknown>;

export const reportToProduct = (
  event: keyof typeof ANALYTIC_EVENTS.MixPanel,
  properties: Properties = {},
): void => tellMixPanel(ANALYTIC_EVENTS.MixPanel[event], properties);

/** Some of these events have no name of their own: they are named after the screen. */
export const reportToEngagement = (event: string, properties?: Properties): void =>
  tellCleverTap(event, properties);
