import { useState } from 'react';
import { ConfigController } from '../../../foundation/config/ConfigController';
import { SDK_FEATURE } from '../../../foundation/config/initParams';
import { NAVIGATION_ROUTES } from '../../../foundation/constants/host';
import { getSDKCallbacks } from '../../../foundation/hostCallbacks';
import { sdkLocale } from '../../../foundation/locale/sdkLocale';
import { sdkNavigation } from '../../../foundation/navigation';
import { useSdkSelector } from '../../../store/hooks';
import { NoticeModal } from './NoticeModal';
import { setVerifyKYCModalVisibility } from './notices';
import { useHasToWait } from './useHasToWait';

const close = () => setVerifyKYCModalVisibility(false);

function verify() {
  close();
  sdkNavigation.navigate(NAVIGATION_ROUTES.KYC, {});
}

/** Some tables are only for players who have proved who they are. The host may say so itself. */
export function VerifyKYCModal() {
  const [{ HostModal, canVerify }] = useState(() => ({
    HostModal: getSDKCallbacks()?.getKycVerificationModal?.(),
    canVerify: ConfigController.isFeatureEnabled(SDK_FEATURE.KYC),
  }));
  const { isVisible, message } = useSdkSelector((state) => state.sdkVerifyKYCModalReducer);
  const hasToWait = useHasToWait(isVisible);
  const isShown = isVisible && !hasToWait;
  if (HostModal) return <HostModal isVisible={isShown} handleClose={close} />;
  return (
    <NoticeModal
      isVisible={isShown}
      title={sdkLocale.get('Global.VerifyKYC')}
      message={message}
      buttonTitle={sdkLocale.get(canVerify ? 'Global.VerifyKYC' : 'Global.OK')}
      onPress={canVerify ? verify : close}
      onClose={close}
    />
  );
}
