import { pictures } from './pictures';

/** The tabs above the games. */
export const GamesTabsImages = pictures({
  gamesSelected: require('@/assets/lobby/games_tabs/games_selected.png'),
  gamesUnselected: require('@/assets/lobby/games_tabs/games_unselected.png'),
  tournamentSelected: require('@/assets/lobby/games_tabs/tournament_selected.png'),
  tournamentUnselected: require('@/assets/lobby/games_tabs/tournament_unselected.png'),
  privateTablesSelected: require('@/assets/lobby/games_tabs/private_tables_selected.png'),
  privateTablesUnselected: require('@/assets/lobby/games_tabs/private_tables_unselected.png'),
  leaderboardSelected: require('@/assets/lobby/games_tabs/leaderboard_selected.png'),
  leaderboardUnselected: require('@/assets/lobby/games_tabs/leaderboard_unselected.png'),
});
