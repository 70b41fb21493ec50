import { comingNext } from '@/components/comingNext';
import { type ScreenRoute, titled } from '@/components/routes';
import { ROUTES } from '@/constants/routes';

const address = comingNext('address');

export const addressRoutes: ScreenRoute[] = [
  titled(ROUTES.VoterIdVerification, address, 'AddressVerification.VoterId.Verification.Header'),
  titled(ROUTES.VoterIdUpload, address, 'AddressVerification.VoterId.Upload.Header'),
  titled(ROUTES.AddressConfirm, address, 'AddressVerification.VoterId.ConfirmDetails.Header'),
  titled(ROUTES.AadharVerification, address, 'AddressVerification.Status.AadharHeader'),
  titled(ROUTES.UploadAddressDocument, address, 'AddressVerification.DocumentUpload.Header'),
  titled(ROUTES.AddressVerificationStatus, address, 'AddressVerification.Status.VoterIdHeader'),
  titled(ROUTES.GeoStateSelection, address, 'AddressVerification.GeoStateSelection.Header'),
];
