import { useEffect, useState } from 'react';
import { explainPermissionsBy } from '../../../host/permissions';
import { useCurrentTable, useSdkSelector } from '../../../store/hooks';
import { isPlayerAwaited } from '../../stages';
import { NoticeModal } from './NoticeModal';

interface Explanation {
  title: string;
  message: string;
  goOn: () => void;
  decline: () => void;
}

/**
 * Says why a seat at another table needs a permission. It waits while the player has a move to make,
 * unless they look for that seat meanwhile.
 */
export function PermissionNotice() {
  const [shown, show] = useState<Explanation>();
  const isAwaited = useCurrentTable(isPlayerAwaited);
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
      isVisible={!!shown && (isSheetOpen || !isAwaited)}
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
