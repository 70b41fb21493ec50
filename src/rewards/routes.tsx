import { comingNext } from '@/components/comingNext';
import { laterScreen } from '@/components/laterScreen';
import { type ScreenRoute, titled } from '@/components/routes';
import { ROUTES } from '@/constants/routes';

const rewards = comingNext('rewards');
const OfferScreen = laterScreen(async () => (await import('./offers/OffersTnc')).OffersTnc);

export const rewardRoutes: ScreenRoute[] = [
  titled(ROUTES.AllOffers, rewards, 'OffersScreen.Header.Offers'),
  titled(ROUTES.OffersTnc, OfferScreen, 'OffersScreen.Title.OfferDetails'),
  titled(ROUTES.YourRewards, rewards, 'YourRewards.Header.YourRewards'),
  titled(ROUTES.RewardsHistory, rewards, 'YourRewards.Header.YourRewards'),
  titled(ROUTES.ScratchCardsHistory, rewards, 'ScratchCards.Header.ScratchCardsHistory'),
  titled(ROUTES.SpinTheWheelHistory, rewards, 'VariableRewards.Header.SpinTheWheelHistory'),
];
