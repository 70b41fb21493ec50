import { laterScreen } from '@/components/laterScreen';
import { inCapitals, type ScreenRoute, titled } from '@/components/routes';
import { ROUTES } from '@/constants/routes';

/** A tab of the lobby's games. */
export const LeaderboardTab = laterScreen(
  async () => (await import('./GameplayLeaderboard')).GameplayLeaderboard,
);

const LeaderboardIcon = laterScreen(
  async () => (await import('./LeaderboardHeaderIcon')).LeaderboardHeaderIcon,
);

/** What the game table shows of the boards: an icon in its header, and a sheet. */
export const gameplayLeaderboardComponents = {
  getGameplayLeaderboardIconComponent: () => LeaderboardIcon,
  getGameplayLeaderboardComponent: () => TableLeaderboard,
};

const TableLeaderboard = ({ handleAddTable }: { handleAddTable: () => void }) => (
  <LeaderboardTab isShown handleAddTable={handleAddTable} />
);

export const leaderboardRoutes: ScreenRoute[] = [
  titled(
    ROUTES.GameplayLeaderboardHistory,
    laterScreen(async () => (await import('./PastLeaderboards')).PastLeaderboards),
    'GameplayLB.Header.GameplayLeaderboardHistoryHeader',
    inCapitals,
  ),
];
