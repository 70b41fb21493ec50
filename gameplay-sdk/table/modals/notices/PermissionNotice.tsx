import { useEffect, useState } from 'react';
import { explainPermissionsBy } from '../../../host/permissions';
import { useCurrentTable } from '../../../store/hooks';
import { isPlayerAwaited } from '../../stages';
import { NoticeModal } from './NoticeModal';

interface Explanation {
  title: string;
  message: string;
  goOn: () => void;
  decline: () => void;
}

/** Says why a seat at another table needs a permission. A move of the player's comes before it. */
export function PermissionNotice() {
  const [shown, show] = useState<Explanation>();
  const isAwaited = useCurrentTable(isPlayerAwaited);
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
  if (shown && isAwaited) show(undefined);

  const close = () => show(undefined);
  return (
    <NoticeModal
      isVisible={!!shown}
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
