import { comingNext } from '@/components/comingNext';
import { laterScreen } from '@/components/laterScreen';
import { inCapitals, type ScreenRoute, titled } from '@/components/routes';
import { ROUTES } from '@/constants/routes';
import { AddCashSuccessHeader } from './AddCashSuccessHeader';

const PacksScreen = laterScreen(async () => (await import('./packs/Packs')).Packs);
const SuccessScreen = laterScreen(
  async () => (await import('./success/AddCashSuccess')).AddCashSuccess,
);
const addCash = comingNext('addCash');

export const depositRoutes: ScreenRoute[] = [
  { name: ROUTES.Packs, screen: PacksScreen },
  titled(ROUTES.AddCash, addCash, 'LobbyNavigator.Lobby.PaymentModes', { trustIcon: true }),
  titled(ROUTES.DirectDebitOtp, addCash, 'LobbyNavigator.Lobby.LinkWallet', { trustIcon: true }),
  titled(ROUTES.PaymentUPI, addCash, 'LobbyNavigator.Lobby.PaymentUPI', { trustIcon: true }),
  titled(ROUTES.CreditDebitForm, addCash, 'LobbyNavigator.Lobby.CardPayment'),
  titled(ROUTES.NetBankingList, addCash, 'LobbyNavigator.Lobby.Netbanking', { trustIcon: true }),
  {
    name: ROUTES.PaymentSuccess,
    screen: SuccessScreen,
    header: <AddCashSuccessHeader title="LobbyNavigator.Lobby.MoneyAdded" />,
  },
  titled(ROUTES.DeleteSavedCard, addCash, 'Preferences.Header.DeleteSavedCardHeader', inCapitals),
  titled(ROUTES.Tokenization, addCash, 'Tokenization.Header.SecurityUpgrade', {
    ...inCapitals,
    trustIcon: true,
  }),
];
