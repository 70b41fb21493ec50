/*
 * Registers the help screens with the navigation and declares the parameters they take. Each
 * screen is wrapped in a loader around a dynamic import, and the list at the end joins it to its
 * route name and header. The bare import of the texts module is there for what it does when it
 * runs, as no name is taken from it. The type imports vanish at build time, so they do not pull
 * the screens' code in here.
 */
import { CloseHeader } from '@/components/header/CloseHeader';
import { laterScreen } from '@/components/laterScreen';
import { measurePerformance } from '@/components/PerformanceBoundary';
import { type ScreenRoute, titled } from '@/components/routes';
import { HELP_CENTER_SOURCE } from '@/constants/helpCenter';
import { ROUTES } from '@/constants/routes';
import './texts/ResourceControllerClasssHC';
import type { AddCashHistoryEntry, WithdrawalTransaction } from '@/wallet/walletRecords';
import type { TournamentFAQsData } from './faq/TournamentFAQs';
import type { ChosenIssue } from './otherIssues/OtherIssuesDetail';
import type { MyGamesItem } from './recentGamesRecords';

/**
 * The import stands inside a function, so evaluating this line does not load the screen by itself;
 * laterScreen decides when to call it. The loader must resolve to the component, not to the
 * module, which is why the named export is picked out.
 */
const AboutUsScreen = laterScreen(async () =>
  measurePerformance('AboutUs', (await import('./about/AboutUs')).AboutUs),
);
const HowToPlayScreen = laterScreen(async () => (await import('./about/HowToPlay')).HowToPlay);
/**
 * Shared by four screens that live in one module. It is a function and not a stored promise, since
 * a promise would start the import right here. Repeated calls are cheap, as a loaded module is not
 * evaluated again.
 */
const legalPages = () => import('./about/legalPages');
/**
 * The measuring wrapper goes around the component after it has loaded, and the string is the label
 * it is given.
 */
const CertificateScreen = laterScreen(async () =>
  measurePerformance('RNGCertificate', (await legalPages()).RNGCertificate),
);
const FairPlayScreen = laterScreen(async () => (await legalPages()).FairPlayPolicy);
const TermsScreen = laterScreen(async () =>
  measurePerformance('TermsAndConditions', (await legalPages()).TermsAndConditions),
);
const PrivacyScreen = laterScreen(async () => (await legalPages()).PrivacyPolicy);
const FAQPage = laterScreen(async () => (await import('./faq/FAQScreen')).FAQScreen);
const TournamentFAQsScreen = laterScreen(
  async () => (await import('./faq/TournamentFAQs')).TournamentFAQs,
);
/**
 * The only screen constant here that is exported, so renaming it or changing its type can reach
 * beyond the route list.
 */
export const SupportScreen = laterScreen(async () => (await import('./support/Support')).Support);
const HelpCenterScreen = laterScreen(async () => (await import('./landing/HelpCenter')).HelpCenter);
const OtherIssuesScreen = laterScreen(
  async () => (await import('./otherIssues/OtherIssues')).OtherIssues,
);
const OtherIssuesDetailScreen = laterScreen(
  async () => (await import('./otherIssues/OtherIssuesDetail')).OtherIssuesDetail,
);
const TransactionsScreen = laterScreen(
  async () => (await import('./transactions/HelpWithTxns')).HelpWithTxns,
);
const DepositHelpScreen = laterScreen(
  async () => (await import('./transactions/AddCashTxnHelp')).AddCashTxnHelp,
);
const WithdrawalHelpScreen = laterScreen(
  async () => (await import('./transactions/WithdrawalTxnHelp')).WithdrawalTxnHelp,
);
const RecentGamesScreen = laterScreen(
  async () => (await import('./games/HelpWithRecentGames')).HelpWithRecentGames,
);
const GameHelpScreen = laterScreen(async () => (await import('./games/GameHelp')).GameHelp);

/**
 * Adds these screens' parameters to the shared interface by declaration merging, so the types of
 * each route stand beside its registration. This has no effect at run time: nothing checks the
 * values a caller passes.
 */
declare module '@/constants/routes' {
  interface ScreenParameters {
    [ROUTES.TournamentFAQs]: { data?: TournamentFAQsData };
    [ROUTES.HelpCenter]: { source?: string };
    [ROUTES.HelpWithTxns]: { txnType?: string; source?: string };
    [ROUTES.HelpWithRecentGames]: { source?: string };
    /**
     * The details are optional here and in the two entries below, so those screens must cope with
     * being opened without them.
     */
    [ROUTES.AddCashTxnHelp]: { transactionDetails?: AddCashHistoryEntry };
    [ROUTES.WithdrawalTxnHelp]: { transactionDetails?: WithdrawalTransaction; source?: string };
    [ROUTES.GameHelp]: { gameItem?: MyGamesItem };
    /**
     * Unlike the entries above, this one has required fields. A caller has to pass the full topic
     * along with a subtopic, which may be an empty string.
     */
    [ROUTES.OtherIssuesDetail]: ChosenIssue;
  }
}

/**
 * A titled entry gets its header from a text key, and two of them name the help center as the
 * source of that text. The two transaction screens bring a close header instead. Entries with
 * neither get no header from this list; the issue detail screen, for one, draws its own with the
 * topic as title. A new screen needs its loader above and an entry here, and one that takes
 * parameters also needs a type in the interface.
 */
export const helpRoutes: ScreenRoute[] = [
  titled(ROUTES.AboutUs, AboutUsScreen, 'AboutUs.Header.AboutUsHeader'),
  titled(ROUTES.TermsAndConditions, TermsScreen, 'AboutUs.Header.TermsConditionsHeader'),
  titled(ROUTES.PrivacyPolicy, PrivacyScreen, 'AboutUs.Header.PrivacyPolicyHeader'),
  titled(ROUTES.RNGCertificate, CertificateScreen, 'AboutUs.Header.RNGCertificateHeader'),
  titled(ROUTES.FairPlayPolicy, FairPlayScreen, 'AboutUs.Header.FairPlayPolicyHeader'),
  titled(ROUTES.HowToPlay, HowToPlayScreen, 'HowToPlay.Header.HowToPlayHeader'),
  titled(ROUTES.Support, SupportScreen, 'Support.Header.SupportHeader'),
  titled(ROUTES.FAQ, FAQPage, 'Support.Header.FAQHeader'),
  { name: ROUTES.TournamentFAQs, screen: TournamentFAQsScreen },
  { name: ROUTES.HelpCenter, screen: HelpCenterScreen },
  { name: ROUTES.HelpWithTxns, screen: TransactionsScreen },
  { name: ROUTES.AddCashTxnHelp, screen: DepositHelpScreen, header: <CloseHeader title="" /> },
  {
    name: ROUTES.WithdrawalTxnHelp,
    screen: WithdrawalHelpScreen,
    header: <CloseHeader title="" />,
  },
  titled(ROUTES.HelpWithRecentGames, RecentGamesScreen, 'HelpCenter.HelpWithRecentGames.Header', {
    source: HELP_CENTER_SOURCE,
  }),
  { name: ROUTES.GameHelp, screen: GameHelpScreen },
  titled(ROUTES.OtherIssues, OtherIssuesScreen, 'HelpCenter.Header.OtherIssues', {
    source: HELP_CENTER_SOURCE,
  }),
  { name: ROUTES.OtherIssuesDetail, screen: OtherIssuesDetailScreen },
];
