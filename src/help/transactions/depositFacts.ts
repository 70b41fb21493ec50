import { HELP_CENTER_ISSUE_TYPES } from '@/constants/helpCenter';
import { UNDECIDED_PAYMENT_STATUSES } from '@/constants/paymentModes';
import { PAYMENT_MODES_REVERSE_MAP } from '@/constants/payments';
import { ADD_CASH_STATUS } from '@/constants/serverCodes';
import { lookUp } from '@/foundation/lookUp';
import { useAppSelector } from '@/store';
import type { AddCashHistoryEntry } from '@/wallet/walletRecords';

export const modeOfDeposit = ({ paymentMode }: Partial<AddCashHistoryEntry>) =>
  lookUp(PAYMENT_MODES_REVERSE_MAP, paymentMode);

export function progressOfDeposit({ status }: AddCashHistoryEntry) {
  if (status === ADD_CASH_STATUS.paid) return 'completed';
  return UNDECIDED_PAYMENT_STATUSES.includes(status) ? 'inProgress' : 'failed';
}

/** A deposit as the server lists it by now: its bank may have decided since its page was opened. */
export function useLatestDeposit(opened?: AddCashHistoryEntry): AddCashHistoryEntry | undefined {
  const { addCashStatment } = useAppSelector((state) => state.WalletReducer.addCashStatmentReducer);
  const listed = Object.values(addCashStatment ?? {});
  return listed.find(({ orderId }) => orderId === opened?.orderId) ?? opened;
}

/** What analytics get to know of a deposit that is asked about. */
export const reportOfDeposit = (deposit: Partial<AddCashHistoryEntry>) => ({
  issueType: HELP_CENTER_ISSUE_TYPES.addCash,
  txnId: deposit.orderId,
  status: deposit.status,
  amount: deposit.amount,
  mode: modeOfDeposit(deposit),
  createdDate: deposit.createdAt,
  updatedDate: deposit.updatedAt,
});
