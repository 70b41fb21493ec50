import { laterScreen } from '@/components/laterScreen';
import { type ScreenRoute, titled } from '@/components/routes';
import { ROUTES } from '@/constants/routes';
import type { LobbyPromotions } from '@/lobby/promotionsRecords';

export const EarnMoneyScreen = laterScreen(
  async () => (await import('./OffersScreen')).OffersScreen,
);

const AllOffersScreen = laterScreen(async () => (await import('./AllOffers')).AllOffers);
const OfferScreen = laterScreen(async () => (await import('./terms/OffersTnc')).OffersTnc);

declare module '@/constants/routes' {
  interface ScreenParameters {
    [ROUTES.AllOffers]: { offersData: { promotionsData?: LobbyPromotions } };
    [ROUTES.OffersTnc]: { tncId?: number };
  }
}

export const earnMoneyRoutes: ScreenRoute[] = [
  titled(ROUTES.AllOffers, AllOffersScreen, 'OffersScreen.Header.Offers'),
  titled(ROUTES.OffersTnc, OfferScreen, 'OffersScreen.Title.OfferDetails'),
];
