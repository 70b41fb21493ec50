/**
 * The names under which screens are registered, navigated to and compared. Code uses these values,
 * never the keys: the lobby's two differ.
 */
export const ROUTES = {
  Authenticate: '@ROUTES/Authenticate',
  AuthStack: '@ROUTES/AuthStack',
  AppStack: '@ROUTES/AppStack',
  LoginScreen: '@ROUTES/LoginScreen',
  OTPScreen: '@ROUTES/OTPScreen',
  WelcomeScreen: '@ROUTES/WelcomeScreen',
  InitProfileScreen: '@ROUTES/InitProfileScreen',
  LobbyNavigator: '@ROUTES/LobbyNavigator',
  Lobby: '@ROUTES/RummyGameLobby',
  AboutUs: '@ROUTES/AboutUs',
  RNGCertificate: '@ROUTES/RNGCertificate',
  FairPlayPolicy: '@ROUTES/FairPlayPolicy',
  PrivacyPolicy: '@ROUTES/PrivacyPolicy',
  TermsAndConditions: '@ROUTES/TermsAndConditions',
  Preferences: '@ROUTES/Preferences',
  MyProfileNavigator: '@ROUTES/MyProfileNavigator',
  MyProfile: '@ROUTES/MyProfile',
  EditProfile: '@ROUTES/EditProfile',
  KYC: '@ROUTES/KYC',
  PanVerification: '@ROUTES/PanVerification',
  UpiVerification: '@ROUTES/UpiVerification',
  ImpsVerification: '@ROUTES/ImpsVerification',
  VoterIdUpload: '@ROUTES/VoterIdUpload',
  VoterIdVerification: '@ROUTES/VoterIdVerification',
  AddressConfirm: '@ROUTES/AddressConfirm',
  AadharVerification: '@ROUTES/AadharVerification',
  HelpCenter: '@ROUTES/HelpCenter',
  OtherIssues: '@ROUTES/OtherIssues',
  OtherIssuesDetail: '@ROUTES/OtherIssuesDetail',
  HelpWithTxns: '@ROUTES/HelpWithTxns',
  AddCashTxnHelp: '@ROUTES/AddCashTxnHelp',
  WithdrawalTxnHelp: '@ROUTES/WithdrawalTxnHelp',
  HelpWithRecentGames: '@ROUTES/HelpWithRecentGames',
  GameHelp: '@ROUTES/GameHelp',
  Support: '@ROUTES/Support',
  FAQ: '@ROUTES/FAQ',
  HowToPlay: '@ROUTES/HowToPlay',
  EarnMoneyTab: '@ROUTES/EarnMoneyTab',
  TournamentTab: '@ROUTES/TournamentTab',
  TournamentFAQs: '@ROUTES/TournamentFAQs',
  CashGamesTab: '@ROUTES/CashGamesTab',
  WalletTab: '@ROUTES/WalletTab',
  ReferralTab: '@ROUTES/ReferralTab',
  ContactUsTab: '@ROUTES/ContactUsTab',
  SupportTab: '@ROUTES/SupportTab',
  GamePlayScreen: '@ROUTES/RummyGamePlayScreen',
  Packs: '@ROUTES/Packs',
  AddCash: '@ROUTES/AddCash',
  PaymentOverlay: '@ROUTES/PaymentOverlay',
  PaymentUPI: '@ROUTES/PaymentUPI',
  NetBankingList: '@ROUTES/NetBankingList',
  PaymentSuccess: '@ROUTES/PaymentSuccess',
  AddCashSuccess: '@ROUTES/AddCashSuccess',
  OffersTnc: '@ROUTES/OffersTnc',
  YourRewards: '@ROUTES/YourRewards',
  AllOffers: '@ROUTES/AllOffers',
  RewardsHistory: '@ROUTES/RewardsHistory',
  WalletHome: '@ROUTES/WalletHome',
  AccountStatement: '@ROUTES/AccountStatement',
  WithdrawOTP: '@ROUTES/WithdrawOTP',
  CreditDebitForm: '@ROUTES/CreditDebitForm',
  DirectDebitOtp: '@ROUTES/DirectDebitOtp',
  WithdrawCash: '@ROUTES/WithdrawCash',
  WithdrawalTxnDetails: '@ROUTES/WithdrawalTxnDetails',
  ScratchCardsHistory: '@ROUTES/ScratchCardsHistory',
  GameplayLeaderboardHistory: '@ROUTES/GameplayLeaderboardHistory',
  SpinTheWheelHistory: '@ROUTES/SpinTheWheelHistory',
  DeleteSavedCard: '@ROUTES/DeleteSavedCard',
  Tokenization: '@ROUTES/Tokenization',
  CyberFraudOverlay: '@ROUTES/CyberFraudOverlay',
  WOW: '@ROUTES/WOW',
  HOF: '@ROUTES/HOF',
  EarnMoneyQuests: '@ROUTES/EarnMoneyQuests',
  GeoStateSelection: '@ROUTES/GeoStateSelection',
  UploadAddressDocument: '@ROUTES/UploadAddressDocument',
  AddressVerificationStatus: '@ROUTES/AddressVerificationStatus',
} as const;

export type RouteName = (typeof ROUTES)[keyof typeof ROUTES];

/**
 * With what screens can be opened. Each feature adds its own screens, in its `routes.tsx`; one that is
 * missing here takes nothing. Links lead to screens as well, with whatever stands in them.
 */
// biome-ignore lint/suspicious/noEmptyInterface: the features fill it.
export interface ScreenParameters {}

/** What follows a screen's name where it is opened. It may be left out where nothing in it is needed. */
type Opening<Name extends RouteName> = Name extends keyof ScreenParameters
  ? Record<never, never> extends ScreenParameters[Name]
    ? [parameters?: ScreenParameters[Name]]
    : [parameters: ScreenParameters[Name]]
  : [];

export type OpenScreen = <Name extends RouteName>(route: Name, ...opening: Opening<Name>) => void;

type ParameterList = { [Name in RouteName]: Opening<Name>[0] };

declare global {
  namespace ReactNavigation {
    interface RootParamList extends ParameterList {}
  }
}
