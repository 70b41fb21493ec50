import { laterScreen } from '@/components/laterScreen';
import { type ScreenRoute, titled } from '@/components/routes';
import { ROUTES } from '@/constants/routes';

/** In a sheet over the game table. */
export const GamePlayQuests = laterScreen(
  async () => (await import('./GamePlayQuests')).GamePlayQuests,
);

/** In a sheet over the game table, behind the tab of the bonus hour. */
export const BonusHourGameTableModal = laterScreen(
  async () => (await import('./BonusHourGameTableModal')).BonusHourGameTableModal,
);

const Missions = laterScreen(async () => (await import('./EarnMoneyQuests')).EarnMoneyQuests);

export const questRoutes: ScreenRoute[] = [
  titled(ROUTES.EarnMoneyQuests, Missions, 'Preferences.Header.EarnMoneyQuests'),
];
