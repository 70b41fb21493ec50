import { comingNext } from '@/components/comingNext';
import { laterScreen } from '@/components/laterScreen';
import { inCapitals, type ScreenRoute, titled } from '@/components/routes';
import { ROUTES } from '@/constants/routes';

export const EarnMoneyScreen = laterScreen(
  async () => (await import('./EarnMoneyTab')).EarnMoneyTab,
);

/** In a sheet over the game table. */
export const GamePlayQuests = laterScreen(
  async () => (await import('./GamePlayQuests')).GamePlayQuests,
);

/** In a sheet over the game table, behind the tab of the bonus hour. */
export const BonusHourGameTableModal = laterScreen(
  async () => (await import('./BonusHourGameTableModal')).BonusHourGameTableModal,
);

export const questRoutes: ScreenRoute[] = [
  titled(
    ROUTES.EarnMoneyQuests,
    comingNext('earnMoney'),
    'Preferences.Header.EarnMoneyQuests',
    inCapitals,
  ),
];
