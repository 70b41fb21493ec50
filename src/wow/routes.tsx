import { laterScreen } from '@/components/laterScreen';
import type { ScreenRoute } from '@/components/routes';
import { ROUTES } from '@/constants/routes';

export const EventScreen = laterScreen(async () => (await import('./page/WOW')).WOW);

const HallOfFame = laterScreen(async () => (await import('./hallOfFame/HOF')).HOF);

declare module '@/constants/routes' {
  interface ScreenParameters {
    [ROUTES.WOW]: { source?: string; showHof?: boolean | string };
    [ROUTES.HOF]: { source?: string };
  }
}

export const wowRoutes: ScreenRoute[] = [
  { name: ROUTES.WOW, screen: EventScreen },
  { name: ROUTES.HOF, screen: HallOfFame },
];
