import { sdkLocale } from '../../../foundation/locale/sdkLocale';
import { useSdkSelector } from '../../../store/hooks';
import { NoticeModal } from './NoticeModal';
import { setInformationModal } from './notices';
import { useHasToWait } from './useHasToWait';

export function InformationModal() {
  const notice = useSdkSelector((state) => state.informationModalReducer);
  const hasToWait = useHasToWait(notice.isInformationModalVisible);
  return (
    <NoticeModal
      isVisible={notice.isInformationModalVisible && !hasToWait}
      title={notice.informationModalTitle}
      message={notice.informationModalMessage}
      buttonTitle={sdkLocale.get('Global.Text.Ok')}
      onPress={() => setInformationModal(false)}
    />
  );
}
