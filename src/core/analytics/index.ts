import { AppsFlyerEvents } from './appsFlyer';
import { CleverTapEvents, CleverTapInAppNotificationButtonTapped } from './cleverTap';
import { MixPanelEvents } from './mixPanel';

export { AF_EVENT_PARAMETERS, AF_EVENTS } from './appsFlyer';

/** Everything that the outside services learn about players goes through here. */
export const analyticManager = {
  AppsFlyerEvents,
  MixPanelEvents,
  CleverTapEvents,
  CleverTapInAppNotificationButtonTapped,
};

/** Reports what a player did or saw to the product analytics: see `ANALYTIC_EVENTS.MixPanel`. */
export const tellMixPanel: typeof MixPanelEvents.recordEventMixPanel = (event, properties) =>
  MixPanelEvents.recordEventMixPanel(event, properties);

/** Reports it to the service that speaks to players: see `ANALYTIC_EVENTS.CleverTap`. */
export const tellCleverTap: typeof CleverTapEvents.recordEvent = (event, properties) =>
  CleverTapEvents.recordEvent(event, properties);
