import { comingNext } from '@/components/comingNext';
import { inCapitals, type ScreenRoute, titled } from '@/components/routes';
import { ROUTES } from '@/constants/routes';

export const questRoutes: ScreenRoute[] = [
  titled(
    ROUTES.EarnMoneyQuests,
    comingNext('earnMoney'),
    'Preferences.Header.EarnMoneyQuests',
    inCapitals,
  ),
];
