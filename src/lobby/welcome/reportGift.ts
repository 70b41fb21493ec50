/*
 * Sends the gift's steps as one CleverTap event, told apart by action.
 */
import { tellCleverTap } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';

export const reportGift = (action: string): void =>
  tellCleverTap(ANALYTIC_EVENTS.CleverTap.registrationGift, {
    action,
  });
