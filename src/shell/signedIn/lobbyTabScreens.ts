import { ROUTES } from '@/constants/routes';
import { EarnMoneyWrap } from '@/earn-money/EarnMoneyWrap';
import { SupportScreen } from '@/help/routes';
import { CashGames } from '@/lobby/games/CashGames';
import type { TabScreens } from '@/lobby/tabs/LobbyTabs';
import { MyProfileScreen } from '@/profile/routes';
import { ReferralScreen } from '@/referral/routes';
import { WalletScreen } from '@/wallet/routes';

/** What each tab of the lobby opens. */
export const lobbyTabScreens: TabScreens = {
  [ROUTES.CashGamesTab]: CashGames,
  [ROUTES.WalletTab]: WalletScreen,
  [ROUTES.EarnMoneyTab]: EarnMoneyWrap,
  [ROUTES.ReferralTab]: ReferralScreen,
  [ROUTES.ContactUsTab]: SupportScreen,
  [ROUTES.SupportTab]: MyProfileScreen,
};
