import { comingNext } from '@/components/comingNext';
import { ROUTES } from '@/constants/routes';
import { CashGames } from '@/lobby/games/CashGames';
import type { TabScreens } from '@/lobby/tabs/LobbyTabs';
import { MyProfile } from '@/profile/MyProfile';
import { Wallet } from '@/wallet/Wallet';

/** What each tab of the lobby opens. */
export const lobbyTabScreens: TabScreens = {
  [ROUTES.CashGamesTab]: CashGames,
  [ROUTES.WalletTab]: Wallet,
  [ROUTES.EarnMoneyTab]: comingNext('earnMoney'),
  [ROUTES.ReferralTab]: comingNext('referral'),
  [ROUTES.ContactUsTab]: comingNext('help'),
  [ROUTES.SupportTab]: MyProfile,
};
