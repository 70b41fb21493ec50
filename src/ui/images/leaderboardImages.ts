import { pictures } from './pictures';

/** Leaderboards and their prizes. */
export const leaderboardImages = pictures({
  thirdPrize: require('@/assets/img/thirdPrize.png'),
  secondPrize: require('@/assets/img/secondPrize.png'),
  firstPrize: require('@/assets/img/firstPrize.png'),
  closeIconBlackBg: require('@/assets/img/close-icon-black-bg.png'),
  gameplayLeaderboardBlue: require('@/assets/img/gameplay_Leaderboard_Blue.png'),
  gameplayLeaderboardLocked: require('@/assets/img/gameplay_Leaderboard_Locked.png'),
  leaderboardRankGrow: require('@/assets/img/leaderboard_rank_grow.png'),
  gameplayLeaderboardHeaderIcon: require('@/assets/img/gameplay-leaderboard-header-icon.png'),
  gameplayLeaderboardHeaderIconBlue: require('@/assets/img/gameplay-leaderboard-header-icon-blue.png'),
});
