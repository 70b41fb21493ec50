import { comingNext } from '@/components/comingNext';
import { type ScreenRoute, titled } from '@/components/routes';
import { ROUTES } from '@/constants/routes';

const rewards = comingNext('rewards');

export const rewardRoutes: ScreenRoute[] = [
  titled(ROUTES.AllOffers, rewards, 'OffersScreen.Header.Offers'),
  titled(ROUTES.OffersTnc, rewards, 'OffersScreen.Title.OfferDetails'),
  titled(ROUTES.YourRewards, rewards, 'YourRewards.Header.YourRewards'),
  titled(ROUTES.RewardsHistory, rewards, 'YourRewards.Header.YourRewards'),
  titled(ROUTES.ScratchCardsHistory, rewards, 'ScratchCards.Header.ScratchCardsHistory'),
  titled(ROUTES.SpinTheWheelHistory, rewards, 'VariableRewards.Header.SpinTheWheelHistory'),
];
