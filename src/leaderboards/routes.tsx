/*
 * Defines the leaderboard tab and the history screen, each behind a function with a dynamic
 * import, so that its module is asked for only when that function runs.
 */
import { laterScreen } from '@/components/laterScreen';
import { type ScreenRoute, titled } from '@/components/routes';
import { ROUTES } from '@/constants/routes';

/** A tab of the lobby's games. */
export const LeaderboardTab = laterScreen(
  async () => (await import('./GameplayLeaderboard')).GameplayLeaderboard,
);

export const leaderboardRoutes: ScreenRoute[] = [
  titled(
    ROUTES.GameplayLeaderboardHistory,
    laterScreen(async () => (await import('./PastLeaderboards')).PastLeaderboards),
    'GameplayLB.Header.GameplayLeaderboardHistoryHeader',
  ),
];
