import { HELP_CENTER_ISSUE_TYPES } from '@/constants/helpCenter';
import { PAYMENT_MODES_REVERSE_MAP } from '@/constants/payments';
import { ADD_CASH_STATUS } from '@/constants/serverCodes';
import { lookUp } from '@/foundation/lookUp';
import type { AddCashHistoryEntry } from '@/wallet/walletRecords';

export const modeOfDeposit = ({ paymentMode }: Partial<AddCashHistoryEntry>) =>
  lookUp(PAYMENT_MODES_REVERSE_MAP, paymentMode);

export const progressOfDeposit = ({ status }: AddCashHistoryEntry) =>
  status === ADD_CASH_STATUS.paid ? 'completed' : 'failed';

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
