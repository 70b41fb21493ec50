import { ROUTES } from './routes';

/** Website addresses that lead into the app. Addresses come from outside: read this with `lookUp`. */
export const AppDeepLinks = {
  '/dl/lobby': ROUTES.Lobby,
  '/dl/add-cash/packs': ROUTES.Packs,
  '/dl/profile': ROUTES.Lobby,
  '/dl/profile/edit': ROUTES.EditProfile,
  '/dl/profile/kyc': ROUTES.KYC,
  '/dl/support': ROUTES.Support,
  '/dl/rewards': ROUTES.RewardsHistory,
  '/dl/withdraw': ROUTES.WithdrawCash,
  '/dl/yourRewards': ROUTES.YourRewards,
  '/dl/preferences': ROUTES.Preferences,
  '/dl/scratchCard': ROUTES.ScratchCardsHistory,
  '/dl/spinTheWheel': ROUTES.SpinTheWheelHistory,
  '/dl/fairPlayPolicy': ROUTES.FairPlayPolicy,
  '/dl/wow': ROUTES.WOW,
  '/dl/hof': ROUTES.HOF,
  '/dl/helpCenter': ROUTES.HelpCenter,
  '/dl/helpCenter/withdrawals': ROUTES.HelpWithTxns,
  '/dl/helpCenter/addCash': ROUTES.HelpWithTxns,
  '/dl/helpCenter/games': ROUTES.HelpWithRecentGames,
  '/dl/helpCenter/others': ROUTES.OtherIssues,
} as const;

/**
 * Where the call to action of a promotion leads, by its number (`WIDGET_PROMOTIONS`). For the lobby's
 * tabs the caller chooses the tab first.
 */
export const OffersDeeplinkMap = {
  1: ROUTES.Packs,
  2: ROUTES.ReferralTab,
  3: ROUTES.EarnMoneyTab,
  4: ROUTES.OffersTnc,
  5: ROUTES.TournamentTab,
  6: ROUTES.RewardsHistory,
  7: ROUTES.WalletHome,
  8: ROUTES.WalletTab,
  9: ROUTES.RNGCertificate,
  10: ROUTES.MyProfile,
  11: ROUTES.Support,
  12: ROUTES.AccountStatement,
  13: ROUTES.Lobby,
  14: ROUTES.PrivacyPolicy,
  15: ROUTES.FAQ,
  16: ROUTES.WithdrawCash,
  17: ROUTES.Lobby,
  20: ROUTES.Lobby,
  21: ROUTES.Lobby,
  22: ROUTES.Lobby,
  23: ROUTES.Lobby,
  24: ROUTES.Lobby,
  25: ROUTES.RewardsHistory,
  26: ROUTES.Lobby,
  27: ROUTES.YourRewards,
  28: ROUTES.Lobby,
  29: ROUTES.Preferences,
  30: ROUTES.Lobby,
  31: ROUTES.Lobby,
  32: ROUTES.Lobby,
  34: ROUTES.Lobby,
  35: ROUTES.Lobby,
  36: ROUTES.Lobby,
  37: ROUTES.ScratchCardsHistory,
  38: ROUTES.SpinTheWheelHistory,
  39: ROUTES.Lobby,
  40: ROUTES.FairPlayPolicy,
  41: ROUTES.WOW,
  42: ROUTES.HOF,
} as const;

/** The banners of the practice wallet act on these calls alone. */
export const PRACTICE_WALLET_BANNER_REDIRECTION = {
  Referral: 17,
  Tournament: 20,
  MyInvitesInReferral: 28,
} as const;

export const DEEPLINKS_SOURCE = {
  tournamentGameStartsCalendarEvent: 'tournamentGameStartsCalendarEvent',
  tournamentRegStartsCalendarEvent: 'tournamentRegStartsCalendarEvent',
} as const;
