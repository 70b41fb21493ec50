import { comingNext } from '@/components/comingNext';
import { laterScreen } from '@/components/laterScreen';
import { type ScreenRoute, titled } from '@/components/routes';
import { ROUTES } from '@/constants/routes';

const address = comingNext('address');

const StateScreen = laterScreen(
  async () => (await import('./choice/GeoStateSelection')).GeoStateSelection,
);
const DocumentScreen = laterScreen(
  async () => (await import('./choice/UploadAddressDocument')).UploadAddressDocument,
);
const StatusScreen = laterScreen(
  async () => (await import('./status/AddressVerificationStatus')).AddressVerificationStatus,
);

export const addressRoutes: ScreenRoute[] = [
  titled(ROUTES.GeoStateSelection, StateScreen, 'AddressVerification.GeoStateSelection.Header'),
  { name: ROUTES.UploadAddressDocument, screen: DocumentScreen },
  { name: ROUTES.AddressVerificationStatus, screen: StatusScreen },
  titled(ROUTES.VoterIdVerification, address, 'AddressVerification.VoterId.Verification.Header'),
  titled(ROUTES.VoterIdUpload, address, 'AddressVerification.VoterId.Upload.Header'),
  titled(ROUTES.AddressConfirm, address, 'AddressVerification.VoterId.ConfirmDetails.Header'),
  titled(ROUTES.AadharVerification, address, 'AddressVerification.Status.AadharHeader'),
];
