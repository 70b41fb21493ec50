import { comingNext } from '@/components/comingNext';
import { type ScreenRoute, titled } from '@/components/routes';
import { ROUTES } from '@/constants/routes';

const kyc = comingNext('kyc');

export const kycRoutes: ScreenRoute[] = [
  titled(ROUTES.KYC, kyc, 'KYC.Text.KYCHeader'),
  titled(ROUTES.PanVerification, kyc, 'KYC.Text.PanVerificationHeader'),
  titled(ROUTES.UpiVerification, kyc, 'KYC.Text.UpiVerificationHeader'),
  titled(ROUTES.ImpsVerification, kyc, 'KYC.Text.ImpsVerificationHeader'),
];
