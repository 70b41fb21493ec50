import { LeaderboardHeaderIcon } from './LeaderboardHeaderIcon';
import { LeaderboardTab } from './routes';

const TableLeaderboard = ({ handleAddTable }: { handleAddTable: () => void }) => (
  <LeaderboardTab isShown handleAddTable={handleAddTable} />
);

/** What a game table shows of the boards: an icon in its header, and a sheet. */
export const gameplayLeaderboardComponents = {
  getGameplayLeaderboardIconComponent: () => LeaderboardHeaderIcon,
  getGameplayLeaderboardComponent: () => TableLeaderboard,
};
