import type { ComponentType, ReactElement } from 'react';
import { comingNext } from '@/components/comingNext';
import { CloseHeader } from '@/components/header/CloseHeader';
import { Header, type HeaderProps } from '@/components/header/Header';
import { AppFlavor } from '@/constants/appIdentity';
import { HELP_CENTER_SOURCE } from '@/constants/helpCenter';
import { ROUTES, type RouteName } from '@/constants/routes';
import { buildConfig } from '@/platform/build';
import { EditProfile } from '@/profile/edit/EditProfile';
import { AccountStatement } from '@/wallet/statement/AccountStatement';
import { Wallet } from '@/wallet/Wallet';
import { StatementButton } from '@/wallet/weekly/StatementButton';
import { AddCashSuccessHeader } from '../headers/AddCashSuccessHeader';
import { AppHeader } from '../headers/AppHeader';
import { PracticeHeader } from '../headers/PracticeHeader';
import { WalletBackHeader } from '../headers/WalletBackHeader';
import { LobbyScreen } from './LobbyScreen';

interface LobbyRoute {
  name: RouteName;
  screen: ComponentType;
  /** Screens without one draw their own. */
  header?: ReactElement;
}

const lobbyHeader = buildConfig.FLAVOR === AppFlavor.cash ? <AppHeader /> : <PracticeHeader />;
const titleStyles = { textTransform: 'uppercase' } as const;

const addCash = comingNext('addCash');
const withdraw = comingNext('withdraw');
const rewards = comingNext('rewards');
const earnMoney = comingNext('earnMoney');
const event = comingNext('event');
const preferences = comingNext('preferences');
const kyc = comingNext('kyc');
const address = comingNext('address');
const rules = comingNext('rules');
const help = comingNext('help');

/** A screen under the usual title bar. */
const titled = (
  name: RouteName,
  screen: ComponentType,
  title: string,
  options?: HeaderProps,
): LobbyRoute => ({ name, screen, header: <Header title={title} {...options} /> });

/** Every screen that a player can reach from the lobby, which is the first and lies under the others. */
export const lobbyRoutes: readonly LobbyRoute[] = [
  { name: ROUTES.Lobby, screen: LobbyScreen, header: lobbyHeader },
  titled(ROUTES.Packs, addCash, 'LobbyNavigator.Lobby.AddCash'),
  titled(ROUTES.AddCash, addCash, 'LobbyNavigator.Lobby.PaymentModes', { trustIcon: true }),
  titled(ROUTES.DirectDebitOtp, addCash, 'LobbyNavigator.Lobby.LinkWallet', { trustIcon: true }),
  titled(ROUTES.PaymentUPI, addCash, 'LobbyNavigator.Lobby.PaymentUPI', { trustIcon: true }),
  titled(ROUTES.CreditDebitForm, addCash, 'LobbyNavigator.Lobby.CardPayment'),
  titled(ROUTES.NetBankingList, addCash, 'LobbyNavigator.Lobby.Netbanking', { trustIcon: true }),
  {
    name: ROUTES.PaymentSuccess,
    screen: addCash,
    header: <AddCashSuccessHeader title="LobbyNavigator.Lobby.MoneyAdded" />,
  },
  titled(ROUTES.WalletHome, Wallet, 'Global.Wallet'),
  titled(ROUTES.AccountStatement, AccountStatement, 'LobbyNavigator.Lobby.AcctStmt', {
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
  titled(ROUTES.AllOffers, rewards, 'OffersScreen.Header.Offers'),
  titled(ROUTES.OffersTnc, rewards, 'OffersScreen.Title.OfferDetails'),
  titled(ROUTES.YourRewards, rewards, 'YourRewards.Header.YourRewards'),
  titled(ROUTES.RewardsHistory, rewards, 'YourRewards.Header.YourRewards'),
  titled(ROUTES.EditProfile, EditProfile, 'EditProfile.Header.EditProfileHeader'),
  titled(ROUTES.KYC, kyc, 'KYC.Text.KYCHeader'),
  titled(ROUTES.PanVerification, kyc, 'KYC.Text.PanVerificationHeader'),
  titled(ROUTES.UpiVerification, kyc, 'KYC.Text.UpiVerificationHeader'),
  titled(ROUTES.ImpsVerification, kyc, 'KYC.Text.ImpsVerificationHeader'),
  titled(ROUTES.VoterIdVerification, address, 'AddressVerification.VoterId.Verification.Header'),
  titled(ROUTES.VoterIdUpload, address, 'AddressVerification.VoterId.Upload.Header'),
  titled(ROUTES.AddressConfirm, address, 'AddressVerification.VoterId.ConfirmDetails.Header'),
  titled(ROUTES.AadharVerification, address, 'AddressVerification.Status.AadharHeader'),
  titled(ROUTES.UploadAddressDocument, address, 'AddressVerification.DocumentUpload.Header'),
  titled(ROUTES.AddressVerificationStatus, address, 'AddressVerification.Status.VoterIdHeader'),
  titled(ROUTES.GeoStateSelection, address, 'AddressVerification.GeoStateSelection.Header'),
  titled(ROUTES.AboutUs, rules, 'AboutUs.Header.AboutUsHeader'),
  titled(ROUTES.TermsAndConditions, rules, 'AboutUs.Header.TermsConditionsHeader'),
  titled(ROUTES.PrivacyPolicy, rules, 'AboutUs.Header.PrivacyPolicyHeader'),
  titled(ROUTES.Support, help, 'Support.Header.SupportHeader'),
  titled(ROUTES.Preferences, preferences, 'Preferences.Header.PreferencesHeader'),
  titled(ROUTES.FAQ, help, 'Support.Header.FAQHeader'),
  titled(ROUTES.RNGCertificate, rules, 'AboutUs.Header.RNGCertificateHeader'),
  titled(ROUTES.FairPlayPolicy, rules, 'AboutUs.Header.FairPlayPolicyHeader'),
  titled(ROUTES.HowToPlay, rules, 'HowToPlay.Header.HowToPlayHeader'),
  titled(ROUTES.ScratchCardsHistory, rewards, 'ScratchCards.Header.ScratchCardsHistory'),
  titled(
    ROUTES.GameplayLeaderboardHistory,
    rewards,
    'GameplayLB.Header.GameplayLeaderboardHistoryHeader',
    { titleStyles },
  ),
  titled(ROUTES.SpinTheWheelHistory, rewards, 'VariableRewards.Header.SpinTheWheelHistory'),
  titled(ROUTES.DeleteSavedCard, addCash, 'Preferences.Header.DeleteSavedCardHeader', {
    titleStyles,
  }),
  titled(ROUTES.CyberFraudOverlay, help, 'Support.Header.SupportHeader'),
  titled(ROUTES.Tokenization, addCash, 'Tokenization.Header.SecurityUpgrade', {
    titleStyles,
    trustIcon: true,
  }),
  titled(ROUTES.WOW, event, 'HOF.Text.EarnMoney'),
  titled(ROUTES.HOF, event, 'HOF.Text.EarnMoney'),
  titled(ROUTES.EarnMoneyQuests, earnMoney, 'Preferences.Header.EarnMoneyQuests', { titleStyles }),
  titled(ROUTES.TournamentFAQs, help, 'Support.Header.FAQHeader'),
  titled(ROUTES.HelpCenter, help, 'AboutUs.Header.HelpCenter'),
  titled(ROUTES.HelpWithTxns, help, 'AboutUs.Header.HelpCenter'),
  { name: ROUTES.AddCashTxnHelp, screen: help, header: <CloseHeader title="" /> },
  { name: ROUTES.WithdrawalTxnHelp, screen: help, header: <CloseHeader title="" /> },
  titled(ROUTES.HelpWithRecentGames, help, 'HelpCenter.HelpWithRecentGames.Header', {
    source: HELP_CENTER_SOURCE,
  }),
  titled(ROUTES.GameHelp, help, 'HelpCenter.GameHelp.Header'),
  titled(ROUTES.OtherIssues, help, 'HelpCenter.Header.OtherIssues', { source: HELP_CENTER_SOURCE }),
  titled(ROUTES.OtherIssuesDetail, help, 'HelpCenter.Header.OtherIssues'),
];
