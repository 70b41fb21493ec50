import { BALANCE_TYPE } from '../../../foundation/constants/gameTypes';
import { NAVIGATION_ROUTES } from '../../../foundation/constants/host';
import { sdkNavigation } from '../../../foundation/navigation';
import { useSdkSelector } from '../../../store/hooks';
import { NoticeModal } from './NoticeModal';
import { setInsufficientBalance } from './notices';
import { useHasToWait } from './useHasToWait';

function addCash(minAmount: number) {
  setInsufficientBalance(false);
  sdkNavigation.navigate(NAVIGATION_ROUTES.ADD_CASH, { minAmount, isPrevScreenGamePlay: true });
}

/** The player lacks the money for a game, or the ticket for a tournament. */
export function InsufficientBalanceModal() {
  const notice = useSdkSelector((state) => state.insufficientBalanceReducer);
  const hasToWait = useHasToWait(notice.isInsufficientBalanceVisible);
  const needsTicket = notice.balanceType === BALANCE_TYPE.ticket;
  const close = () => setInsufficientBalance(false);
  return (
    <NoticeModal
      isVisible={notice.isInsufficientBalanceVisible && !hasToWait}
      title={needsTicket ? 'Ticket Required' : 'Insufficient Balance'}
      message={notice.insufficientBalanceMessage}
      buttonTitle={needsTicket ? 'OK' : 'Add Cash'}
      onPress={needsTicket ? close : () => addCash(notice.minAmount)}
      onClose={close}
    />
  );
}
