/*
 * Builds the function that takes the player back one screen. Each call looks the current route up
 * in two tables and sends a CleverTap or Mixpanel event where it finds an entry. It then signals
 * the screen beneath through the app's emitter, and asks the navigator to go back last.
 */
import { useNavigation, useRoute } from '@react-navigation/native';
import { NAVIGATION_SOURCE } from '@/constants/payments';
import { ROUTES } from '@/constants/routes';
import { tellCleverTap, tellMixPanel } from '@/core/analytics';
import {
  ANALYTIC_EVENTS,
  ANALYTIC_EVENTS_ACTIONS,
  HEADER_TO_SCREEN,
} from '@/core/analytics/events';
import { appEventEmitter } from '@/core/appEventEmitter';
import { lookUp } from '@/foundation/lookUp';

const { addCashScreenBackButton, paymentModeBack, CardScreenback } = ANALYTIC_EVENTS.MixPanel;

const productEvents = {
  [ROUTES.Packs]: addCashScreenBackButton,
  [ROUTES.AddCash]: paymentModeBack,
  [ROUTES.CreditDebitForm]: CardScreenback,
} as const;

interface ReadParams {
  source?: unknown;
  data?: { tournamentId?: unknown };
}

/** Some screens underneath have to know that the player comes back to them. */
function tellScreenBeneath(route: string, { source, data }: ReadParams): void {
  const isPayoutAccount = route === ROUTES.ImpsVerification || route === ROUTES.UpiVerification;
  if (isPayoutAccount && source === NAVIGATION_SOURCE.withdrawal) {
    appEventEmitter.emit('goingBackToWithdrawal');
  }
  // Route params are untyped here, so the id is checked first: 42 is passed on, while the string
  // '42' or a missing id emits nothing.
  if (route === ROUTES.TournamentFAQs && typeof data?.tournamentId === 'number') {
    appEventEmitter.emit('showTournamentCardDetails', data.tournamentId);
  }
}

/** Goes back one screen, and reports it where reports ask for it. */
export function useGoBackWithEvents(): () => void {
  const navigation = useNavigation();
  const { name, params } = useRoute();
  return () => {
    const screen = lookUp(HEADER_TO_SCREEN, name);
    if (screen) {
      const action = ANALYTIC_EVENTS_ACTIONS.CleverTap.goBack;
      tellCleverTap(screen, { action });
    }
    const event = lookUp(productEvents, name);
    if (event) tellMixPanel(event);
    tellScreenBeneath(name, params ?? {});
    // With nowhere to go back to, the call ends here, though the reports and signals above have
    // already gone out.
    if (navigation.canGoBack()) navigation.goBack();
  };
}
