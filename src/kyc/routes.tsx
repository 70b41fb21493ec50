import { comingNext } from '@/components/comingNext';
import { laterScreen } from '@/components/laterScreen';
import { type ScreenRoute, titled } from '@/components/routes';
import { ROUTES } from '@/constants/routes';

const KycScreen = laterScreen(async () => (await import('./KYC')).KYC);
const kyc = comingNext('kyc');

export const kycRoutes: ScreenRoute[] = [
  titled(ROUTES.KYC, KycScreen, 'KYC.Text.KYCHeader'),
  titled(ROUTES.PanVerification, kyc, 'KYC.Text.PanVerificationHeader'),
  titled(ROUTES.UpiVerification, kyc, 'KYC.Text.UpiVerificationHeader'),
  titled(ROUTES.ImpsVerification, kyc, 'KYC.Text.ImpsVerificationHeader'),
];
