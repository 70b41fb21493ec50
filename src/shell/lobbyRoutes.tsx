/*
 * Lists the lobby's routes as plain data: each entry ties a route name to the component that fills
 * the screen and to the header above it. Everything here is built once, when the module loads, so
 * the headers are ready-made elements with fixed props, and whatever changes later has to come
 * from hooks inside them. Routes of one area share a single component from comingNext and differ
 * only in name and header. Wallet, AccountStatement, EditProfile and LobbyScreen are imported as
 * screens of their own.
 */
import type { ComponentType, ReactElement } from 'react';
import { comingNext } from '@/components/comingNext';
import { CloseHeader } from '@/components/header/CloseHeader';
import { Header } from '@/components/header/Header';
import { AppFlavor } from '@/constants/common';
import { HELP_CENTER_SOURCE } from '@/constants/helpCenter';
import { ROUTES, type RouteName } from '@/constants/routes';
import { buildConfig } from '@/platform/build';
import { EditProfile } from '@/profile/EditProfile';
import { AccountStatement } from '@/wallet/statement/AccountStatement';
import { Wallet } from '@/wallet/Wallet';
import { AddCashSuccessHeader } from './headers/AddCashSuccessHeader';
import { AppHeader } from './headers/AppHeader';
import { PracticeHeader } from './headers/PracticeHeader';
import { WalletBackHeader } from './headers/WalletBackHeader';
import { LobbyScreen } from './LobbyScreen';

/**
 * One entry of the list. The name is what callers pass to navigate, as both lobby headers do with
 * RewardsHistory, so an entry that is removed also takes away the target of such calls.
 */
interface LobbyRoute {
  /**
   * Limited to the known route names, so a misspelt one fails at type checking. Nothing in the
   * type prevents the same name from being listed twice.
   */
  name: RouteName;
  /**
   * A component and not an element, unlike the header: whoever renders the list creates the
   * screen. The type asks for no props, so a component with required ones does not fit here.
   */
  screen: ComponentType;
  /** Screens without one draw their own. */
  header?: ReactElement;
}

/**
 * Chosen once for the life of the process, since the flavor is part of the build config. Only the
 * cash flavor gets AppHeader with its add-cash button; any other value falls to PracticeHeader.
 * The element is only a description until it is rendered, so the hooks in either header run on
 * mounting and not here.
 */
const lobbyHeader = buildConfig.FLAVOR === AppFlavor.cash ? <AppHeader /> : <PracticeHeader />;
/**
 * Shared by the four headers that want capitals: GameplayLeaderboardHistory, DeleteSavedCard,
 * Tokenization and EarnMoneyQuests. As one constant it gives them all the same object. The literal
 * type matters too, because a plain string would not fit React Native's textTransform.
 */
const titleStyles = { textTransform: 'uppercase' } as const;

/**
 * Serves nine routes, from Packs to PaymentSuccess and also DeleteSavedCard and Tokenization
 * further down the list. Replacing this constant changes all nine at once; to give one of them its
 * own screen, change its entry instead. The trust icon is set entry by entry, and Packs,
 * CreditDebitForm, PaymentSuccess and DeleteSavedCard go without it.
 */
const addCash = comingNext('addCash');
/**
 * Serves three routes with three different headers: WithdrawCash has WalletBackHeader, WithdrawOTP
 * has the ordinary Header, and WithdrawalTxnDetails has CloseHeader, which is told that its source
 * is WithdrawCash.
 */
const withdraw = comingNext('withdraw');
/**
 * Serves seven routes: offers, rewards and the histories. RewardsHistory is the one that the
 * tickets button opens, with rewardsType as a parameter, so a screen that takes over this route
 * has to expect that parameter.
 */
const rewards = comingNext('rewards');
/**
 * Serves EarnMoneyQuests alone; the lobby tab of the same name is part of the Lobby route and has
 * no entry here.
 */
const earnMoney = comingNext('earnMoney');
/**
 * Serves both WOW and HOF, whose headers carry the same title, so the header does not tell the two
 * apart.
 */
const event = comingNext('event');
/**
 * Serves the Preferences route only. DeleteSavedCard and EarnMoneyQuests take their titles from
 * the same group of texts but belong to other components.
 */
const preferences = comingNext('preferences');
/**
 * Serves KYC itself and the PAN, UPI and IMPS verifications. The voter ID and Aadhar routes belong
 * to the address component below.
 */
const kyc = comingNext('kyc');
/**
 * Serves seven routes, GeoStateSelection among them, although that one asks for a state and not
 * for a document.
 */
const address = comingNext('address');
/**
 * Serves six routes of reading matter: AboutUs, the terms, the two policies, the RNG certificate
 * and HowToPlay. The FAQ is not among them but belongs to help.
 */
const rules = comingNext('rules');
/**
 * Serves twelve routes, more than any other component here. HelpWithRecentGames and OtherIssues
 * also hand HELP_CENTER_SOURCE to their headers, while the two transaction helps have a
 * CloseHeader with an empty title.
 */
const help = comingNext('help');

/** Every screen that a player can reach from the lobby, which is the first and lies under the others. */
export const lobbyRoutes: readonly LobbyRoute[] = [
  { name: ROUTES.Lobby, screen: LobbyScreen, header: lobbyHeader },
  { name: ROUTES.Packs, screen: addCash, header: <Header title="LobbyNavigator.Lobby.AddCash" /> },
  {
    name: ROUTES.AddCash,
    screen: addCash,
    header: <Header title="LobbyNavigator.Lobby.PaymentModes" trustIcon />,
  },
  {
    name: ROUTES.DirectDebitOtp,
    screen: addCash,
    header: <Header title="LobbyNavigator.Lobby.LinkWallet" trustIcon />,
  },
  {
    name: ROUTES.PaymentUPI,
    screen: addCash,
    header: <Header title="LobbyNavigator.Lobby.PaymentUPI" trustIcon />,
  },
  {
    name: ROUTES.CreditDebitForm,
    screen: addCash,
    header: <Header title="LobbyNavigator.Lobby.CardPayment" />,
  },
  {
    name: ROUTES.NetBankingList,
    screen: addCash,
    header: <Header title="LobbyNavigator.Lobby.Netbanking" trustIcon />,
  },
  {
    name: ROUTES.PaymentSuccess,
    screen: addCash,
    header: <AddCashSuccessHeader title="LobbyNavigator.Lobby.MoneyAdded" />,
  },
  { name: ROUTES.WalletHome, screen: Wallet, header: <Header title="Global.Wallet" /> },
  {
    name: ROUTES.AccountStatement,
    screen: AccountStatement,
    header: <Header title="LobbyNavigator.Lobby.AcctStmt" userStatement />,
  },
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
  {
    name: ROUTES.WithdrawOTP,
    screen: withdraw,
    header: <Header title="LobbyNavigator.Lobby.WdrawOtp" />,
  },
  {
    name: ROUTES.AllOffers,
    screen: rewards,
    header: <Header title="OffersScreen.Header.Offers" />,
  },
  {
    name: ROUTES.OffersTnc,
    screen: rewards,
    header: <Header title="OffersScreen.Title.OfferDetails" />,
  },
  {
    name: ROUTES.YourRewards,
    screen: rewards,
    header: <Header title="YourRewards.Header.YourRewards" />,
  },
  {
    name: ROUTES.RewardsHistory,
    screen: rewards,
    header: <Header title="YourRewards.Header.YourRewards" />,
  },
  {
    name: ROUTES.EditProfile,
    screen: EditProfile,
    header: <Header title="EditProfile.Header.EditProfileHeader" />,
  },
  { name: ROUTES.KYC, screen: kyc, header: <Header title="KYC.Text.KYCHeader" /> },
  {
    name: ROUTES.PanVerification,
    screen: kyc,
    header: <Header title="KYC.Text.PanVerificationHeader" />,
  },
  {
    name: ROUTES.UpiVerification,
    screen: kyc,
    header: <Header title="KYC.Text.UpiVerificationHeader" />,
  },
  {
    name: ROUTES.ImpsVerification,
    screen: kyc,
    header: <Header title="KYC.Text.ImpsVerificationHeader" />,
  },
  {
    name: ROUTES.VoterIdVerification,
    screen: address,
    header: <Header title="AddressVerification.VoterId.Verification.Header" />,
  },
  {
    name: ROUTES.VoterIdUpload,
    screen: address,
    header: <Header title="AddressVerification.VoterId.Upload.Header" />,
  },
  {
    name: ROUTES.AddressConfirm,
    screen: address,
    header: <Header title="AddressVerification.VoterId.ConfirmDetails.Header" />,
  },
  {
    name: ROUTES.AadharVerification,
    screen: address,
    header: <Header title="AddressVerification.Status.AadharHeader" />,
  },
  {
    name: ROUTES.UploadAddressDocument,
    screen: address,
    header: <Header title="AddressVerification.DocumentUpload.Header" />,
  },
  {
    name: ROUTES.AddressVerificationStatus,
    screen: address,
    header: <Header title="AddressVerification.Status.VoterIdHeader" />,
  },
  {
    name: ROUTES.GeoStateSelection,
    screen: address,
    header: <Header title="AddressVerification.GeoStateSelection.Header" />,
  },
  { name: ROUTES.AboutUs, screen: rules, header: <Header title="AboutUs.Header.AboutUsHeader" /> },
  {
    name: ROUTES.TermsAndConditions,
    screen: rules,
    header: <Header title="AboutUs.Header.TermsConditionsHeader" />,
  },
  {
    name: ROUTES.PrivacyPolicy,
    screen: rules,
    header: <Header title="AboutUs.Header.PrivacyPolicyHeader" />,
  },
  { name: ROUTES.Support, screen: help, header: <Header title="Support.Header.SupportHeader" /> },
  {
    name: ROUTES.Preferences,
    screen: preferences,
    header: <Header title="Preferences.Header.PreferencesHeader" />,
  },
  { name: ROUTES.FAQ, screen: help, header: <Header title="Support.Header.FAQHeader" /> },
  {
    name: ROUTES.RNGCertificate,
    screen: rules,
    header: <Header title="AboutUs.Header.RNGCertificateHeader" />,
  },
  {
    name: ROUTES.FairPlayPolicy,
    screen: rules,
    header: <Header title="AboutUs.Header.FairPlayPolicyHeader" />,
  },
  {
    name: ROUTES.HowToPlay,
    screen: rules,
    header: <Header title="HowToPlay.Header.HowToPlayHeader" />,
  },
  {
    name: ROUTES.ScratchCardsHistory,
    screen: rewards,
    header: <Header title="ScratchCards.Header.ScratchCardsHistory" />,
  },
  {
    name: ROUTES.GameplayLeaderboardHistory,
    screen: rewards,
    header: (
      <Header
        title="GameplayLB.Header.GameplayLeaderboardHistoryHeader"
        titleStyles={titleStyles}
      />
    ),
  },
  {
    name: ROUTES.SpinTheWheelHistory,
    screen: rewards,
    header: <Header title="VariableRewards.Header.SpinTheWheelHistory" />,
  },
  {
    name: ROUTES.DeleteSavedCard,
    screen: addCash,
    header: <Header title="Preferences.Header.DeleteSavedCardHeader" titleStyles={titleStyles} />,
  },
  {
    name: ROUTES.CyberFraudOverlay,
    screen: help,
    header: <Header title="Support.Header.SupportHeader" />,
  },
  {
    name: ROUTES.Tokenization,
    screen: addCash,
    header: (
      <Header title="Tokenization.Header.SecurityUpgrade" titleStyles={titleStyles} trustIcon />
    ),
  },
  { name: ROUTES.WOW, screen: event, header: <Header title="HOF.Text.EarnMoney" /> },
  { name: ROUTES.HOF, screen: event, header: <Header title="HOF.Text.EarnMoney" /> },
  {
    name: ROUTES.EarnMoneyQuests,
    screen: earnMoney,
    header: <Header title="Preferences.Header.EarnMoneyQuests" titleStyles={titleStyles} />,
  },
  {
    name: ROUTES.TournamentFAQs,
    screen: help,
    header: <Header title="Support.Header.FAQHeader" />,
  },
  { name: ROUTES.HelpCenter, screen: help, header: <Header title="AboutUs.Header.HelpCenter" /> },
  { name: ROUTES.HelpWithTxns, screen: help, header: <Header title="AboutUs.Header.HelpCenter" /> },
  { name: ROUTES.AddCashTxnHelp, screen: help, header: <CloseHeader title="" /> },
  { name: ROUTES.WithdrawalTxnHelp, screen: help, header: <CloseHeader title="" /> },
  {
    name: ROUTES.HelpWithRecentGames,
    screen: help,
    header: <Header title="HelpCenter.HelpWithRecentGames.Header" source={HELP_CENTER_SOURCE} />,
  },
  { name: ROUTES.GameHelp, screen: help, header: <Header title="HelpCenter.GameHelp.Header" /> },
  {
    name: ROUTES.OtherIssues,
    screen: help,
    header: <Header title="HelpCenter.Header.OtherIssues" source={HELP_CENTER_SOURCE} />,
  },
  {
    name: ROUTES.OtherIssuesDetail,
    screen: help,
    header: <Header title="HelpCenter.Header.OtherIssues" />,
  },
];
