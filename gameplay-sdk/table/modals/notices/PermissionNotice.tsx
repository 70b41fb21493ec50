import { useEffect, useState } from 'react';
import { explainPermissionsBy } from '../../../host/permissions';
import { useSdkSelector } from '../../../store/hooks';
import { NoticeModal } from './NoticeModal';
import { useHasToWait } from './useHasToWait';

interface Explanation {
  title: string;
  message: string;
  goOn: () => void;
  decline: () => void;
}

/**
 * Says why a permission is needed, for a seat at another table or to see and hear friends. A turn that
 * begins meanwhile comes first, unless the player looks for a seat again.
 */
export function PermissionNotice() {
  const [shown, show] = useState<Explanation>();
  const hasToWait = useHasToWait(!!shown);
  const isSheetOpen = useSdkSelector((state) => state.addTableModalReducer.isAddTableModalVisible);
  useEffect(
    () =>
      explainPermissionsBy(
        (title, message) =>
          new Promise<void>((goOn, reject) => {
            const decline = () => reject(new Error('Declined'));
            show({ title, message, goOn, decline });
          }),
      ),
    [],
  );
  // Who has read it has answered already, and an answer counts once.
  useEffect(() => shown?.decline, [shown]);

  const close = () => show(undefined);
  return (
    <NoticeModal
      isVisible={!!shown && (isSheetOpen || !hasToWait)}
      title={shown?.title}
      message={shown?.message ?? ''}
      buttonTitle="Proceed"
      onPress={() => {
        shown?.goOn();
        close();
      }}
      onClose={close}
    />
  );
}
