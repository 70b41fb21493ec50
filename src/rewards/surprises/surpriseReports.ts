import { analyticManager } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { UserInfo } from '@/core/identity/userInfo';

const { CleverTap, MixPanel } = ANALYTIC_EVENTS;

type Event = keyof typeof CleverTap & keyof typeof MixPanel;
type Properties = Record<string, unknown>;

export function reportToEngagement(name: string, properties?: Properties): void {
  const userId = UserInfo.getInstance().getUserId();
  analyticManager.CleverTapEvents.recordEvent(name, { ...properties, userId });
}

/** Both services follow the surprises; only one of them knows the player. */
export function reportSurprise(event: Event, properties?: Properties): void {
  reportToEngagement(CleverTap[event], properties);
  analyticManager.MixPanelEvents.recordEventMixPanel(MixPanel[event], properties);
}

export function reportFailure(event: Event, source: 'CLAIM' | 'DISBURSE'): void {
  reportToEngagement(CleverTap[event], { ErrorSource: source });
  analyticManager.MixPanelEvents.recordEventMixPanel(MixPanel[event], {
    variableRewardErrorSource: source,
  });
}
