import { comingNext } from '@/components/comingNext';
import { inCapitals, type ScreenRoute, titled } from '@/components/routes';
import { ROUTES } from '@/constants/routes';

export const leaderboardRoutes: ScreenRoute[] = [
  titled(
    ROUTES.GameplayLeaderboardHistory,
    comingNext('rewards'),
    'GameplayLB.Header.GameplayLeaderboardHistoryHeader',
    inCapitals,
  ),
];
