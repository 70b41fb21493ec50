import { comingNext } from '@/components/comingNext';
import { laterScreen } from '@/components/laterScreen';
import { type ScreenRoute, titled } from '@/components/routes';
import { ROUTES } from '@/constants/routes';

const KycScreen = laterScreen(async () => (await import('./KYC')).KYC);
const PanScreen = laterScreen(async () => (await import('./pan/PanVerification')).PanVerification);

export const kycRoutes: ScreenRoute[] = [
  titled(ROUTES.KYC, KycScreen, 'KYC.Text.KYCHeader'),
  { name: ROUTES.PanVerification, screen: PanScreen },
  { name: ROUTES.UpiVerification, screen: comingNext('kyc', 'KYC.Text.UpiVerificationHeader') },
  { name: ROUTES.ImpsVerification, screen: comingNext('kyc', 'KYC.Text.ImpsVerificationHeader') },
];
