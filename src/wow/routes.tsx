import { laterScreen } from '@/components/laterScreen';
import type { ScreenRoute } from '@/components/routes';
import { ROUTES } from '@/constants/routes';
import { EventScreen } from './EarnMoneyWrap';

const HallOfFame = laterScreen(async () => (await import('./hallOfFame/HOF')).HOF);

export const wowRoutes: ScreenRoute[] = [
  { name: ROUTES.WOW, screen: EventScreen },
  { name: ROUTES.HOF, screen: HallOfFame },
];
