/*
 * Lists the wallet's screens with their titles or headers, for the navigator to register. The
 * screens and the statement button are each wrapped around a dynamic import, so listing a route
 * here does not load its module. Parameters for the withdrawal details are declared here too, by
 * extending the shared `ScreenParameters`.
 */
import { CloseHeader } from '@/components/header/CloseHeader';
import { laterLayer } from '@/components/laterLayer';
import { laterScreen } from '@/components/laterScreen';
import { type ScreenRoute, titled } from '@/components/routes';
import { ROUTES } from '@/constants/routes';
import type { WithdrawalTransaction } from './walletRecords';
import { WalletBackHeader } from './withdrawal/WalletBackHeader';

/**
 * The import sits inside the function: a static import of `Wallet` at the top would load it
 * together with the routes.
 */
export const WalletScreen = laterScreen(async () => (await import('./Wallet')).Wallet);
const StatementScreen = laterScreen(
  async () => (await import('./statement/AccountStatement')).AccountStatement,
);
const WithdrawScreen = laterScreen(
  async () => (await import('./withdrawal/form/WithdrawalCash')).WithdrawalCash,
);
const WithdrawCodeScreen = laterScreen(
  async () => (await import('./withdrawal/code/WithdrawOTP')).WithdrawOTP,
);
const WithdrawalScreen = laterScreen(
  async () => (await import('./withdrawal/status/WithdrawalTxnDetails')).WithdrawalTxnDetails,
);
const StatementButton = laterLayer(
  async () => (await import('./weekly/StatementButton')).StatementButton,
);

/**
 * Both parameters are optional, so the screen has to cope with being opened without a transaction.
 */
declare module '@/constants/routes' {
  interface ScreenParameters {
    [ROUTES.WithdrawalTxnDetails]: { transactionDetails?: WithdrawalTransaction; source?: string };
  }
}

/**
 * `titled` takes a text key; a route that needs a header of its own is written out as an object
 * instead.
 */
export const walletRoutes: ScreenRoute[] = [
  titled(ROUTES.WalletHome, WalletScreen, 'Global.Wallet'),
  titled(ROUTES.AccountStatement, StatementScreen, 'LobbyNavigator.Lobby.AcctStmt', {
    buttons: <StatementButton />,
  }),
  {
    name: ROUTES.WithdrawCash,
    screen: WithdrawScreen,
    header: <WalletBackHeader title="LobbyNavigator.Lobby.WithdrawCash" />,
  },
  {
    name: ROUTES.WithdrawalTxnDetails,
    screen: WithdrawalScreen,
    header: <CloseHeader title="" source={ROUTES.WithdrawCash} />,
  },
  titled(ROUTES.WithdrawOTP, WithdrawCodeScreen, 'LobbyNavigator.Lobby.WdrawOtp'),
];
