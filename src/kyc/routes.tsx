/*
 * Ties the KYC routes to their screens and to the parameters that each one takes.
 */
import { laterScreen } from '@/components/laterScreen';
import { type ScreenRoute, titled } from '@/components/routes';
import { ROUTES } from '@/constants/routes';
import type { PayoutRouteParameters } from './bank/payoutRoute';
import type { KycRouteParameters } from './kycRoute';
import type { PanRouteParameters } from './pan/panRoute';

/**
 * The `import` stands inside a function, so loading this list does not load the screen's module.
 * It yields the whole module, from which the named export is picked.
 */
const KycScreen = laterScreen(async () => (await import('./KYC')).KYC);
const PanScreen = laterScreen(async () => (await import('./pan/PanVerification')).PanVerification);
const UpiScreen = laterScreen(async () => (await import('./bank/UpiVerification')).UpiVerification);
const ImpsScreen = laterScreen(
  async () => (await import('./bank/ImpsVerification')).ImpsVerification,
);

/**
 * Merges into the interface of the routes module, so a route added below needs its parameters
 * declared here to be typed.
 */
declare module '@/constants/routes' {
  interface ScreenParameters {
    [ROUTES.KYC]: KycRouteParameters;
    [ROUTES.PanVerification]: PanRouteParameters;
    [ROUTES.UpiVerification]: PayoutRouteParameters;
    [ROUTES.ImpsVerification]: PayoutRouteParameters;
  }
}

export const kycRoutes: ScreenRoute[] = [
  titled(ROUTES.KYC, KycScreen, 'KYC.Text.KYCHeader'),
  { name: ROUTES.PanVerification, screen: PanScreen },
  { name: ROUTES.UpiVerification, screen: UpiScreen },
  { name: ROUTES.ImpsVerification, screen: ImpsScreen },
];
