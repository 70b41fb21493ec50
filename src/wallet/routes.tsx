import { comingNext } from '@/components/comingNext';
import { CloseHeader } from '@/components/header/CloseHeader';
import { laterScreen } from '@/components/laterScreen';
import { type ScreenRoute, titled } from '@/components/routes';
import { ROUTES } from '@/constants/routes';
import { StatementButton } from './weekly/StatementButton';
import { WalletBackHeader } from './withdrawal/WalletBackHeader';

export const WalletScreen = laterScreen(async () => (await import('./Wallet')).Wallet);
const StatementScreen = laterScreen(
  async () => (await import('./statement/AccountStatement')).AccountStatement,
);
const withdraw = comingNext('withdraw');

export const walletRoutes: ScreenRoute[] = [
  titled(ROUTES.WalletHome, WalletScreen, 'Global.Wallet'),
  titled(ROUTES.AccountStatement, StatementScreen, 'LobbyNavigator.Lobby.AcctStmt', {
    buttons: <StatementButton />,
  }),
  {
    name: ROUTES.WithdrawCash,
    screen: withdraw,
    header: <WalletBackHeader title="LobbyNavigator.Lobby.WithdrawCash" />,
  },
  {
    name: ROUTES.WithdrawalTxnDetails,
    screen: withdraw,
    header: <CloseHeader title="" source={ROUTES.WithdrawCash} />,
  },
  titled(ROUTES.WithdrawOTP, withdraw, 'LobbyNavigator.Lobby.WdrawOtp'),
];
