/*
 * Sends the events of surprises to CleverTap and Mixpanel. General events carry the same
 * properties to both, with the user id added for CleverTap.
 */
import { tellCleverTap, tellMixPanel } from '@/core/analytics';
import type { SharedEvent } from '@/core/analytics/events';
import { UserInfo } from '@/core/identity/UserInfo';

type Properties = Record<string, unknown>;

export function reportToEngagement(name: string, properties?: Properties): void {
  const userId = UserInfo.getInstance().getUserId();
  // The id comes after the spread, so it wins over a userId among the caller's properties.
  tellCleverTap(name, { ...properties, userId });
}

/** Both services follow the surprises; only one of them knows the player. */
export function reportSurprise(event: SharedEvent, properties?: Properties): void {
  reportToEngagement(event, properties);
  tellMixPanel(event, properties);
}

/**
 * Each service gets the source under its own property name.
 */
export function reportFailure(event: SharedEvent, source: 'CLAIM' | 'DISBURSE'): void {
  reportToEngagement(event, { ErrorSource: source });
  tellMixPanel(event, {
    variableRewardErrorSource: source,
  });
}
