/*
 * Flattens a deposit into one object of named properties, its mode found by looking up paymentMode
 * in a reverse map. Fields that a partial deposit lacks stay as keys with the value undefined.
 */
import { HELP_CENTER_ISSUE_TYPES } from '@/constants/helpCenter';
import { PAYMENT_MODES_REVERSE_MAP } from '@/constants/payments';
import { lookUp } from '@/utils/lookUp';
import type { AddCashHistoryEntry } from '@/wallet/walletRecords';

export const modeOfDeposit = ({ paymentMode }: Partial<AddCashHistoryEntry>) =>
  lookUp(PAYMENT_MODES_REVERSE_MAP, paymentMode);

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
