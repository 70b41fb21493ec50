import { tellCleverTap, tellMixPanel } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { UserInfo } from '@/core/identity/UserInfo';

const { CleverTap, MixPanel } = ANALYTIC_EVENTS;

type Event = keyof typeof CleverTap & keyof typeof MixPanel;
type Properties = Record<string, unknown>;

export function reportToEngagement(name: string, properties?: Properties): void {
  const userId = UserInfo.getInstance().getUserId();
  tellCleverTap(name, { ...properties, userId });
}

/** Both services follow the surprises; only one of them knows the player. */
export function reportSurprise(event: Event, properties?: Properties): void {
  reportToEngagement(CleverTap[event], properties);
  tellMixPanel(MixPanel[event], properties);
}

export function reportFailure(event: Event, source: 'CLAIM' | 'DISBURSE'): void {
  reportToEngagement(CleverTap[event], { ErrorSource: source });
  tellMixPanel(MixPanel[event], {
    variableRewardErrorSource: source,
  });
}
