import * as address from '@/address/addressReducer';
import * as addressPrompts from '@/address/promptReducer';
import * as deposit from '@/deposit/depositReducer';
import * as depositPrompts from '@/deposit/promptReducer';
import * as recentGames from '@/help/recentGamesReducer';
import * as kyc from '@/kyc/kycReducer';
import * as kycPrompts from '@/kyc/promptReducer';
import * as leaderboards from '@/leaderboards/leaderboardsReducer';
import * as animation from '@/lobby/animations/animationReducer';
import * as lobby from '@/lobby/lobbyReducer';
import * as location from '@/location/locationReducer';
import * as overlays from '@/overlays/overlaysReducer';
import * as players from '@/players/playersReducer';
import * as profilePrompts from '@/profile/promptReducer';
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
import * as user from './slices/user';

/** All slices of the app, by their names: these files export nothing else. */
export const appReducers = {
  ...address,
  ...addressPrompts,
  ...animation,
  ...appConfig,
  ...dailyLoginCash,
  ...deposit,
  ...depositPrompts,
  ...kyc,
  ...kycPrompts,
  ...leaderboards,
  ...lobby,
  ...location,
  ...login,
  ...overlays,
  ...players,
  ...practiceWallet,
  ...profilePrompts,
  ...quests,
  ...recentGames,
  ...referral,
  ...rewards,
  ...user,
  ...variableRewards,
  ...wallet,
  ...wow,
};
