import { analyticManager } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';

export const reportGift = (action: string): void =>
  analyticManager.CleverTapEvents.recordEvent(ANALYTIC_EVENTS.CleverTap.registrationGift, {
    action,
  });
