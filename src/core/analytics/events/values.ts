/** Values of the "action" property, for each service. */
export const ANALYTIC_EVENTS_ACTIONS = {
  CleverTap: {
    resendOTP: 'Resend OTP',
    otpVerified: 'OTP Verified',
    otpMismatch: 'OTP Mismatch',
    goBack: 'Go Back',
    addCashContinue: 'Add Cash Continue',
    invalidCardDetails: 'Invalid Card Details',
    invalidWalletOTP: 'Invalid Wallet OTP',
    walletLinked: 'Wallet Linked',
    addCash: 'Add cash',
    extraCashHelp: 'Packs extra cash help',
    bonusHelp: 'Packs bonus help',
    promotionBannerClick: 'Promotion ID',
    gameVariant: 'Game Variant',
    privateGameVariant: 'Private Game Variant',
    referralMode: 'Referral Mode',
    giftInAppPopUp: 'Gift In App Popup shown',
    giftInAppPopUpReferral: 'Referral Gift In App Popup shown',
    giftClaimed: 'Gift Claim clicked',
    claimLater: 'Gift Claim Later clicked',
    giftRewarded: 'Gift Rewarded',
    claimGiftKycReq: 'Kyc required popup',
    claimBlockedFromBannedState: 'Banned state',
    withdrawalVerifyOtpSuccess: 'Verification success',
    sharePromotion: 'Share Promotion',
    UpiSuccess: 'UPI Success',
    UpiFailure: 'UPI Failure',
    vpaValidationError: 'vpa validation error',
    success: 'success',
    failed: 'failed',
    getPrivateTableDetails: 'Get Private Table Details',
    createPrivateTableTab: 'Create Private Table Tab',
    joinPrivateTableTab: 'Join Private Table Tab',
    DlcDay: 'Day',
    DlcCardClicked: 'DlcCardClicked',
    DlcPlayNow: 'Play Now',
    AddCashPreDLC: 'Add Cash Pre DLC',
    DlcShareWithFriends: 'DLC Share With Friends',
    QuestId: 'Quest Id',
    GameTable: 'GameTable',
    EarnMoney: 'EarnMoney',
    ActionRewardId: 'Action Reward Id',
    MobileNumberSelected: 'Mobile Number Selected',
    NoMobileNumberSelected: 'No Mobile Number Selected',
    ClickTotalRewards: 'Click Total rewards',
    TicketsCard: 'Tickets Card',
    ExtraCashCard: 'Extra Cash Card',
    BonusCard: 'Bonus Card',
    ViewAllGames: 'View All Games',
    BonusCta: 'Bonus CTA',
    ExtraCashCta: 'Extra Cash CTA',
    TicketsCta: 'Tickets CTA',
    GamesSortTooltipSeen: 'GamesSortTooltipSeen',
    WalletRedeemNow: 'Redeem Now',
    ReferralBanner: 'Referral banner pressed',
    TourneyBanner: 'Tournament banner pressed',
    ClickedTicketEarnMoney: 'ClickedTicketEarnMoney',
    ClickViewAllOffersEarnMoney: 'ClickViewAllOffersEarnMoney',
    TournamentFromTicketDetails: 'TournamentFromTicketDetails',
    newAddCashFailure: 'newAddCashFailure',
    oldAddCashFailure: 'oldAddCashFailure',
    AddCashSuccessNewUI: 'AddCashSuccessNewUI',
    CloseAddCashSuccess: 'Close addcash success',
    numberSelected: 'NumberSelected',
    noneOfTheAbove: 'NoneOfTheAbove',
    mobilePickerClosed: 'MobilePickerClosed',
    nullPointerExceptionDetected: 'NullPointerExceptionDetected',
    otpAutoRead: 'OtpAutoRead',
    otpReadFromClipboard: 'OtpReadFromClipboard',
    recommendationGameList: 'recommendationGameList',
    lobbyGames: 'lobbyGames',
    playTournament: 'Play tournament',
    playAgain: 'Play again',
    playAgainAndWin: 'Play again and win',
    okay: 'Okay',
    userRecentCardClicked: 'Recent Card Clicked',
    addCashLimitBreachVerifyKyc: 'addCashLimitBreachVerifyKycClick',
    addCashWithRemainingAmount: 'addCashWithRemainingAmount',
    ExitAppPopupActionNo: 'ExitAppPopupActionNo',
    ExitAppPopupActionYes: 'ExitAppPopupActionYes',
    UpdateSuccessful: 'UpdateSuccessful',
    UpdateRollback: 'UpdateRollback',
    UpdateUnavailable: 'UpdateUnavailable',
    CheckForUpdateFailed: 'CheckForUpdateFailed',
    newDLCBanner: 'New DLC Banner',
    oldDLCBanner: 'Old DLC Banner',
    newPromotionBannerClick: 'New Promotion ID',
    tokenizationFlowA: 'tokenizationFlowA',
    tokenizationFlowB: 'tokenizationFlowB',
    tokenizationFlowC: 'tokenizationFlowC',
  },
  MixPanel: {
    tokenizationFlowA: 'tokenizationFlowA',
    tokenizationFlowB: 'tokenizationFlowB',
    tokenizationFlowC: 'tokenizationFlowC',
    mandatory: 'mandatory',
    optional: 'optional',
    GameTable: 'GameTable',
    EarnMoney: 'EarnMoney',
    close: 'close',
    continue: 'continue',
    retake: 'retake',
    useImage: 'useImage',
    editDetails: 'editDetails',
  },
} as const;

/**
 * The same text as the profile key for displayName in cleverTap.ts, but defined separately, so
 * changing one leaves the other as it was.
 */
export const MIX_PANEL_CONSTANTS = { Name: 'Name' } as const;

/**
 * The texts follow no single pattern: upiId gives 'UPI ID', edit gives 'Edit' and ocrTimeout gives
 * 'OCR-timeout', so a text cannot be worked out from its key. Close pairs such as failed and
 * failure are separate values. The tests in analytics.test.ts spell out 'hvp', 'NA' and
 * 'miniLobby' themselves, so a change to one of those here may need a change there.
 */
export const MIX_PANEL_ACTION_VALUE_CONSTANTS = {
  netBanking: 'netBanking',
  wallet: 'wallet',
  card: 'card',
  upi: 'upi',
  hvp: 'hvp',
  nHvp: 'nHvp',
  new: 'new',
  savedCard: 'savedCard',
  tourneyCard: 'Tourney Card',
  tourneyModal: 'Tourneyt Modal',
  lobby: 'lobby',
  unknown: 'UNKOWN',
  miniLobby: 'miniLobby',
  yes: 'yes',
  no: 'no',
  na: 'NA',
  deal: 'deal',
  practice: 'practice',
  LobbyHeader: 'LobbyHeader',
  Deposit: 'Deposit',
  playGame: 'play game',
  mobileNumberSelected: 'mobileNumberSelected',
  noMobileNumberSelected: 'noMobileNumberSelected',
  later: 'later',
  upgrade: 'upgrade',
  upiId: 'UPI ID',
  autoCaptured: 'Auto captured',
  manually: 'Manually',
  default: 'default',
  upload: 'upload',
  reupload: 'reupload',
  noPermission: 'no permission',
  unableToInitialize: 'unable to initialize',
  pending: 'pending',
  failed: 'failed',
  verified: 'verified',
  notVerified: 'Not Verified',
  notAdded: 'Not Added',
  kycLandingPage: 'kycLandingPage',
  cancel: 'cancel',
  continue: 'continue',
  success: 'success',
  failure: 'failure',
  goToSettings: 'goToSettings',
  callCsTeam: 'callCsTeam',
  stateBHBefore: 'stateBHBefore',
  stateBHDuring: 'stateBHDuring',
  stateBHAfter: 'stateBHAfter',
  Change: 'Change',
  Select: 'Select',
  None: 'None',
  edit: 'Edit',
  ocrTimeout: 'OCR-timeout',
  manualEntry: 'Manual Entry',
  minorPan: 'Minor PAN',
  businessPan: 'Business PAN',
  changeMethod: 'changeMethod',
  continueWithExisting: 'continueWithExisting',
  tryLater: 'tryLater',
  bankDown: 'bankDown',
  impsDown: 'impsDown',
  upiDown: 'upiDown',
  impsUpiDown: 'impsUpiDown',
  granted: 'Granted',
  denied: 'Denied',
  notSelected: 'Not Selected',
} as const;

/**
 * Two of the texts begin with View and extraCash does not, so take them from here instead of
 * composing them from the kind of reward.
 */
export const RewardHistoryTypes = {
  bonus: 'View bonus',
  extraCash: 'Extra Cash',
  tickets: 'View Tickets',
} as const;

/**
 * The lifetime and the add-cash limit each come in two forms, with and without a remaining amount;
 * the transaction limit has one form only. Each text equals its key, so a new kind should keep the
 * two the same.
 */
export const CLEVERTAP_BOTTOM_SHEET_TYPE = {
  transactionLimitExceeded: 'transactionLimitExceeded',
  lifetimeLimitExceeded: 'lifetimeLimitExceeded',
  lifetimeLimitExceededWithRemainingAmount: 'lifetimeLimitExceededWithRemainingAmount',
  addCashLimitExceededWithRemainingAmount: 'addCashLimitExceededWithRemainingAmount',
  addCashLimitExceeded: 'addCashLimitExceeded',
} as const;

/**
 * Both texts also occur in CLEVERTAP_BOTTOM_SHEET_TYPE, so a breach type can be used directly as a
 * sheet type. The reverse does not hold, since three of the sheet types have no counterpart here.
 */
export const ADD_CASH_LIMIT_BREACH_TYPE = {
  transactionLimitExceeded: 'transactionLimitExceeded',
  lifetimeLimitExceeded: 'lifetimeLimitExceeded',
} as const;

/**
 * UPI has a plain value and one each for intent and collect, so comparing with 'UPI' alone misses
 * 'UPI INTENT' and 'UPI COLLECT'. Upper and lower case matter too: 'Card' and 'Wallet' here are
 * 'card' and 'wallet' in MIX_PANEL_ACTION_VALUE_CONSTANTS, so the two sets cannot be swapped.
 */
export const PAYMENT_MODES = {
  CARD: 'Card',
  NB: 'NB',
  WALLET: 'Wallet',
  UPI: 'UPI',
  UPI_INTENT: 'UPI INTENT',
  UPI_COLLECT: 'UPI COLLECT',
} as const;

/**
 * The keys are in capitals but the texts are not: DEEPLINK gives 'deepLink' and APPRELAUNCH gives
 * 'appRelaunch'. Lower-casing a key would not produce either of them.
 */
export const ANALYTIC_EVENTS_SOURCES = {
  REGISTRATION: 'registration',
  LOGIN: 'login',
  DEEPLINK: 'deepLink',
  APPRELAUNCH: 'appRelaunch',
} as const;

/** By tab index. */
export const LOBBY_TABS = ['GAMES', 'WALLET', 'EARN MONEY', 'REFERRAL', 'SUPPORT'] as const;

/** By tab index. */
export const PRACTICE_LOBBY_TABS = [
  'GAMES',
  'CONTACT US',
  'WALLET',
  'REFERRAL',
  'SUPPORT',
] as const;

/**
 * Tells whether something happened on the tournament's card in the lobby or on its details screen.
 */
export const CLEVERTAP_TOURNAMENT_SCREENS = {
  lobbyTournamentCard: 'lobbyTournamentCard',
  lobbyTournamentDetailsScreen: 'lobbyTournamentDetailsScreen',
} as const;

/**
 * These are worded with spaces, unlike the tournament screens above, whose texts repeat their
 * keys.
 */
export const CLEVERTAP_YOUR_REWARDS_TABS = {
  lifetimeBonus: 'Lifetime Bonus',
  lifetimeExtraCash: 'Lifetime Extra Cash',
} as const;

/**
 * Mixes three tabs with one screen. The text of leaderBoardTab lacks the word Tab that the other
 * two tabs carry, so the ending of a text does not tell which kind it is.
 */
export const REFERRAL_TABS_SCREENS = {
  referFriendsTab: 'Refer Friends Tab',
  myInvitesTab: 'My Invites Tab',
  inviteDetailsScreen: 'Invite Details Screen',
  leaderBoardTab: 'Referral LeaderBoard',
} as const;

/**
 * Names the popup only. The player's answer has its own values, ExitAppPopupActionNo and
 * ExitAppPopupActionYes, among the CleverTap actions.
 */
export const EXIT_APP_POPUP = {
  GameplayPopup: 'GameplayPopup',
  DefaultPopup: 'DefaultPopup',
} as const;

/**
 * Names the step an error came from, so that failures of a claim can be counted apart from those
 * of a disbursal.
 */
export const VARIABLE_REWARDS_ERROR_SOURCE = {
  CLAIM: 'CLAIM',
  DISBURSE: 'DISBURSE',
} as const;

/**
 * 'Widget' is also a value of WOW_NAVIGATION_SOURCES, so the source alone does not show which
 * feature was opened; that has to come from the event it is sent with.
 */
export const CLEVERTAP_GAMESPLAY_LEADERBOARD_SOURCES = {
  widget: 'Widget',
  works: 'Works',
  moreDetails: 'MoreDetails',
} as const;

/**
 * 'EarnMoney' is the same text as the EarnMoney action of both services, but it is defined
 * separately here, so a rename has to be made in each place.
 */
export const WOW_NAVIGATION_SOURCES = {
  widget: 'Widget',
  earnMoney: 'EarnMoney',
} as const;

/**
 * Three of these stand for buttons, while firstTime marks an occasion. languageCTA reads 'Language
 * Options', without the ending that the other two buttons have.
 */
export const HELP_CENTER_VALUES = {
  cta: 'CTA',
  firstTime: 'First Time',
  getHelpCTA: 'Get Help CTA',
  languageCTA: 'Language Options',
} as const;
