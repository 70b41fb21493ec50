import { sdkLocale } from '../../../foundation/locale/sdkLocale';
import { useSdkSelector } from '../../../store/hooks';
import { NoticeModal } from './NoticeModal';
import { setInformationModal } from './notices';

export function InformationModal() {
  const notice = useSdkSelector((state) => state.informationModalReducer);
  return (
    <NoticeModal
      isVisible={notice.isInformationModalVisible}
      title={notice.informationModalTitle}
      message={notice.informationModalMessage}
      buttonTitle={sdkLocale.get('Global.Text.Ok')}
      onPress={() => setInformationModal(false)}
    />
  );
}
