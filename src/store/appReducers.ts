import * as address from '@/address/addressReducer';
import * as deposit from '@/deposit/depositReducer';
import * as recentGames from '@/help/recentGamesReducer';
import * as kyc from '@/kyc/kycReducer';
import * as leaderboards from '@/leaderboards/leaderboardsReducer';
import * as animation from '@/lobby/animations/animationReducer';
import * as lobby from '@/lobby/lobbyReducer';
import * as overlays from '@/overlays/overlaysReducer';
import * as dailyLoginCash from '@/quests/dailyLoginCashReducer';
import * as quests from '@/quests/questsReducer';
import * as referral from '@/referral/referralReducer';
import * as rewards from '@/rewards/rewardsReducer';
import * as variableRewards from '@/rewards/variableRewardsReducer';
import * as practiceWallet from '@/wallet/practice/practiceWalletReducer';
import * as wallet from '@/wallet/walletReducer';
import * as wow from '@/wow/wowReducer';
import * as appConfig from './slices/appConfig';
import * as login from './slices/login';
import * as players from './slices/players';
import * as user from './slices/user';

/** All slices of the app, by their names: these files export nothing else. */
export const appReducers = {
  ...address,
  ...animation,
  ...appConfig,
  ...dailyLoginCash,
  ...deposit,
  ...kyc,
  ...leaderboards,
  ...lobby,
  ...login,
  ...overlays,
  ...players,
  ...practiceWallet,
  ...quests,
  ...recentGames,
  ...referral,
  ...rewards,
  ...user,
  ...variableRewards,
  ...wallet,
  ...wow,
};
