/*
 * Lists the screens of the address flow for navigation and declares the parameters that two of
 * them accept. The screen modules are named only in dynamic imports inside functions, so loading
 * this list does not load them. A new screen needs a laterScreen constant and an entry in
 * addressRoutes, plus a parameter type if it takes any.
 */
import { laterScreen } from '@/components/laterScreen';
import { type ScreenRoute, titled } from '@/components/routes';
import { ROUTES } from '@/constants/routes';

/**
 * The module has a named export, so the loader awaits it and hands over the component itself.
 */
const StateScreen = laterScreen(
  async () => (await import('./choice/GeoStateSelection')).GeoStateSelection,
);
const DocumentScreen = laterScreen(
  async () => (await import('./choice/UploadAddressDocument')).UploadAddressDocument,
);
const StatusScreen = laterScreen(
  async () => (await import('./status/AddressVerificationStatus')).AddressVerificationStatus,
);

const VoterIdScreen = laterScreen(
  async () => (await import('./voterId/VoterIdUpload')).VoterIdUpload,
);
const VoterIdDetailsScreen = laterScreen(
  async () => (await import('./voterId/VoterIdVerification')).VoterIdVerification,
);
const AadhaarScreen = laterScreen(
  async () => (await import('./aadhaar/AadharVerification')).AadharVerification,
);
const ConfirmScreen = laterScreen(
  async () => (await import('./confirmation/AddressConfirm')).AddressConfirm,
);

/**
 * Merged into the shared ScreenParameters, keyed by route; `source` may be left out.
 */
declare module '@/constants/routes' {
  interface ScreenParameters {
    [ROUTES.GeoStateSelection]: { source?: string };
    [ROUTES.AddressVerificationStatus]: { source?: string };
  }
}

export const addressRoutes: ScreenRoute[] = [
  titled(ROUTES.GeoStateSelection, StateScreen, 'AddressVerification.GeoStateSelection.Header'),
  { name: ROUTES.UploadAddressDocument, screen: DocumentScreen },
  { name: ROUTES.AddressVerificationStatus, screen: StatusScreen },
  { name: ROUTES.VoterIdUpload, screen: VoterIdScreen },
  { name: ROUTES.VoterIdVerification, screen: VoterIdDetailsScreen },
  { name: ROUTES.AddressConfirm, screen: ConfirmScreen },
  { name: ROUTES.AadharVerification, screen: AadhaarScreen },
];
