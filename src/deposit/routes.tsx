/*
 * Ties the deposit route names to their screens, parameters and headers. Screen modules are
 * reached through dynamic imports inside callbacks, and the parameter types through type-only
 * imports, so loading this table does not itself load the screens. The merged `ScreenParameters`
 * entries and the `depositRoutes` list use the same `ROUTES` keys and have to change together.
 */
import { laterScreen } from '@/components/laterScreen';
import { measurePerformance } from '@/components/PerformanceBoundary';
import { type ScreenRoute, titled } from '@/components/routes';
import { ROUTES } from '@/constants/routes';
import { AddCashSuccessHeader } from './AddCashSuccessHeader';
import type { AddCashPack, PaymentMethod } from './depositRecords';
import type { Deposit } from './modes/deposit';
import type { PaidDeposit } from './success/paidDeposit';

/**
 * The wrapper is applied inside the loader, because the component to measure exists only after the
 * import resolves.
 */
export const PacksScreen = laterScreen(async () =>
  measurePerformance('Packs', (await import('./packs/Packs')).Packs),
);
const SuccessScreen = laterScreen(
  async () => (await import('./success/AddCashSuccess')).AddCashSuccess,
);
const CyberFraudScreen = laterScreen(
  async () => (await import('./cyberFraud/CyberFraudOverlay')).CyberFraudOverlay,
);
const WalletLinkScreen = laterScreen(
  async () => (await import('./walletLink/DirectDebitOtp')).DirectDebitOtp,
);
const SavedCardsScreen = laterScreen(
  async () => (await import('./savedCards/DeleteSavedCard')).DeleteSavedCard,
);
const NewCardScreen = laterScreen(
  async () => (await import('./newCard/CreditDebitForm')).CreditDebitForm,
);
const UpiIdScreen = laterScreen(async () => (await import('./upiId/PayByUPIForm')).PayByUPIForm);
const BanksScreen = laterScreen(
  async () => (await import('./banks/NetBankingListView')).NetBankingListView,
);
const TokenizationScreen = laterScreen(
  async () => (await import('./tokenization/Tokenization')).Tokenization,
);
const PaymentModes = laterScreen(async () =>
  measurePerformance('PaymentModes', (await import('./modes/AddCash')).AddCash),
);

/**
 * Declaration merging adds these entries to the shared interface. AddCashSuccess, for one, reads
 * its `PaidDeposit` by naming `ROUTES.PaymentSuccess`. Routes such as `DeleteSavedCard` and
 * `Tokenization` declare no parameters here.
 */
declare module '@/constants/routes' {
  interface ScreenParameters {
    [ROUTES.Packs]: {
      /** Where the deposit began, for the reports. */
      source?: string;
      /** What to add again, in rupees. */
      amount?: string;
      /** Of these rupees the player has too little for what they wanted. */
      minAmount?: number;
      isPrevScreenGamePlay?: boolean;
    };
    [ROUTES.AddCash]: { pack: AddCashPack };
    [ROUTES.CreditDebitForm]: Deposit;
    [ROUTES.PaymentUPI]: Deposit;
    /**
     * The bank list needs the payment methods handed over along with the deposit.
     */
    [ROUTES.NetBankingList]: Deposit & { data: PaymentMethod[] };
    [ROUTES.PaymentSuccess]: PaidDeposit;
  }
}

/**
 * `titled` entries pass a text key for their title. The success screen brings a header element of
 * its own, and the packs and cyber fraud entries set neither.
 */
export const depositRoutes: ScreenRoute[] = [
  { name: ROUTES.Packs, screen: PacksScreen },
  { name: ROUTES.CyberFraudOverlay, screen: CyberFraudScreen },
  titled(ROUTES.AddCash, PaymentModes, 'LobbyNavigator.Lobby.PaymentModes', { trustIcon: true }),
  titled(ROUTES.DirectDebitOtp, WalletLinkScreen, 'LobbyNavigator.Lobby.LinkWallet', {
    trustIcon: true,
  }),
  titled(ROUTES.PaymentUPI, UpiIdScreen, 'LobbyNavigator.Lobby.PaymentUPI', { trustIcon: true }),
  titled(ROUTES.CreditDebitForm, NewCardScreen, 'LobbyNavigator.Lobby.CardPayment'),
  titled(ROUTES.NetBankingList, BanksScreen, 'LobbyNavigator.Lobby.Netbanking', {
    trustIcon: true,
  }),
  {
    name: ROUTES.PaymentSuccess,
    screen: SuccessScreen,
    header: <AddCashSuccessHeader title="LobbyNavigator.Lobby.MoneyAdded" />,
  },
  titled(ROUTES.DeleteSavedCard, SavedCardsScreen, 'Preferences.Header.DeleteSavedCardHeader'),
  titled(ROUTES.Tokenization, TokenizationScreen, 'Tokenization.Header.SecurityUpgrade', {
    trustIcon: true,
  }),
];
