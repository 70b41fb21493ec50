import { laterScreen } from '@/components/laterScreen';
import { EarnMoneyScreen } from '@/offers/routes';
import { useIsEventLive } from './eventState';

export const EventScreen = laterScreen(async () => (await import('./page/WOW')).WOW);

/** The ways to earn; while the weekend's event runs, its page. */
export const EarnMoneyWrap = () => (useIsEventLive() ? <EventScreen /> : <EarnMoneyScreen />);

EarnMoneyWrap.fetchAhead = EarnMoneyScreen.fetchAhead;
