import { comingNext } from '@/components/comingNext';
import { CloseHeader } from '@/components/header/CloseHeader';
import { type ScreenRoute, titled } from '@/components/routes';
import { HELP_CENTER_SOURCE } from '@/constants/helpCenter';
import { ROUTES } from '@/constants/routes';

const rules = comingNext('rules');
const help = comingNext('help');

export const helpRoutes: ScreenRoute[] = [
  titled(ROUTES.AboutUs, rules, 'AboutUs.Header.AboutUsHeader'),
  titled(ROUTES.TermsAndConditions, rules, 'AboutUs.Header.TermsConditionsHeader'),
  titled(ROUTES.PrivacyPolicy, rules, 'AboutUs.Header.PrivacyPolicyHeader'),
  titled(ROUTES.RNGCertificate, rules, 'AboutUs.Header.RNGCertificateHeader'),
  titled(ROUTES.FairPlayPolicy, rules, 'AboutUs.Header.FairPlayPolicyHeader'),
  titled(ROUTES.HowToPlay, rules, 'HowToPlay.Header.HowToPlayHeader'),
  titled(ROUTES.Support, help, 'Support.Header.SupportHeader'),
  titled(ROUTES.FAQ, help, 'Support.Header.FAQHeader'),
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
