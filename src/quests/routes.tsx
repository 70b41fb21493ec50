import { laterScreen } from '@/components/laterScreen';
import { inCapitals, type ScreenRoute, titled } from '@/components/routes';
import { ROUTES } from '@/constants/routes';

/** In a sheet over the game table. */
export const GamePlayQuests = laterScreen(
  async () => (await import('./GamePlayQuests')).GamePlayQuests,
);

const Missions = laterScreen(async () => (await import('./EarnMoneyQuests')).EarnMoneyQuests);

export const questRoutes: ScreenRoute[] = [
  titled(ROUTES.EarnMoneyQuests, Missions, 'Preferences.Header.EarnMoneyQuests', inCapitals),
];
