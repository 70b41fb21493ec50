import type { ComponentProps } from 'react';
import { LeaderboardHeaderIcon } from './LeaderboardHeaderIcon';
import { LeaderboardTab } from './routes';

const TableLeaderboard = (props: Omit<ComponentProps<typeof LeaderboardTab>, 'isShown'>) => (
  <LeaderboardTab isShown {...props} />
);

/** What a game table shows of the boards: an icon in its header, and a sheet. */
export const gameplayLeaderboardComponents = {
  getGameplayLeaderboardIconComponent: () => LeaderboardHeaderIcon,
  getGameplayLeaderboardComponent: () => TableLeaderboard,
};
