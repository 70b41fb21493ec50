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
