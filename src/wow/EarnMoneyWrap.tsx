/*
 * Shows the event's page while the event is live and the screen of offers otherwise, and fetches
 * ahead whichever of the two is due.
 */
import { laterScreen } from '@/components/laterScreen';
import { WOW_STATES } from '@/constants/wow';
import { EarnMoneyScreen } from '@/offers/routes';
import { getWowStateDataFromStore } from '@/store/selectors';
import { useIsEventLive } from './eventState';

export const EventScreen = laterScreen(async () => (await import('./page/WOW')).WOW);

/** The ways to earn; while the weekend's event runs, its page. */
export const EarnMoneyWrap = () => (useIsEventLive() ? <EventScreen /> : <EarnMoneyScreen />);

EarnMoneyWrap.fetchAhead = () => {
  // Read straight from the store, since hooks cannot run outside a render.
  const isLive = getWowStateDataFromStore().wowState === WOW_STATES.live;
  (isLive ? EventScreen : EarnMoneyScreen).fetchAhead();
};
