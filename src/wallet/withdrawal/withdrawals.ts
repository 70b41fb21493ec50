import {
  type WITHDRAWAL_SIMPLE_STATUS,
  WITHDRAWAL_SIMPLE_STATUS_REVERSE,
} from '@/constants/serverCodes';
import { lookUp } from '@/foundation/lookUp';
import type { WithdrawalTransaction } from '../walletRecords';

export type Withdrawals = Readonly<Record<string, WithdrawalTransaction>>;

/** Newest first: the server's keys are texts in the order of time. */
export const newestFirst = (withdrawals: Withdrawals): WithdrawalTransaction[] =>
  Object.entries(withdrawals)
    .sort(([one], [other]) => (one < other ? 1 : -1))
    .map(([, withdrawal]) => withdrawal);

/** What players care about; empty for a status that this app does not know. */
export type SimpleStatus = keyof typeof WITHDRAWAL_SIMPLE_STATUS | '';

export const getSimpleStatus = (status: number | undefined): SimpleStatus =>
  lookUp(WITHDRAWAL_SIMPLE_STATUS_REVERSE, status) ?? '';
