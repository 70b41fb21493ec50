import { WOW_STATES } from '@/constants/wow';
import { getWowStateDataFromStore } from '@/store/selectors';
import { useIsEventLive } from '@/wow/eventState';
import { EventScreen } from '@/wow/routes';
import { EarnMoneyScreen } from './routes';

/** The ways to earn; while the weekend's event runs, its page. */
export const EarnMoneyWrap = () => (useIsEventLive() ? <EventScreen /> : <EarnMoneyScreen />);

EarnMoneyWrap.fetchAhead = () => {
  const isLive = getWowStateDataFromStore().wowState === WOW_STATES.live;
  (isLive ? EventScreen : EarnMoneyScreen).fetchAhead();
};
