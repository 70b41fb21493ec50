import { laterScreen } from '@/components/laterScreen';
import { useAppSelector } from '@/store';
import { KYCVerification } from './hub/KYCVerification';

const OneScreenKyc = laterScreen(async () => (await import('./legacy/KYC')).KYC);

/** The server decides which players take the steps on screens of their own. */
export function KYC() {
  const hasScreens = useAppSelector((state) => state.appConfigReducer.appConfig.enableKYCNewUI);
  return hasScreens ? <KYCVerification /> : <OneScreenKyc />;
}
