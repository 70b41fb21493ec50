import type { MIXPANEL_EVENTS } from '../../foundation/analytics/names';
import { logMixpanelEvents } from '../../foundation/hostCallbacks';
import { createThread } from '../../foundation/utils/time';

/** Hands an event of the table to the host. The table itself goes on first. */
export const recordMixpanelEvent = (
  eventName: keyof typeof MIXPANEL_EVENTS,
  properties: Record<string, unknown> = {},
) => createThread(() => logMixpanelEvents(eventName, properties));
