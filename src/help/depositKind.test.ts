/*
 * Checks the failure text for deposits that name their payment method, that reveal it only by
 * another field, and that give none or an unknown one.
 */
import ResourceController, { loadWholeDefaultTable } from '@/locale';
import type { AddCashHistoryEntry } from '@/wallet/walletRecords';
import { failedDepositText } from './depositKind';

// The cases expect real texts, so the table must be there first.
beforeAll(loadWholeDefaultTable);

test.each([
  [{ paymentMethodType: 'UPI' }, 'Add Cash via UPI failed'],
  [{ cardType: 'CREDIT' }, 'Add Cash via credit card failed'],
  [{ nbBank: 'HDFC' }, 'Add Cash via net banking failed'],
  [{}, 'Add Cash failed'],
  [{ paymentMethodType: 'BARTER' }, 'Add Cash failed'],
])('%j: %s', (fields, expected) => {
  const text = (key: string) => ResourceController.get(key);
  expect(failedDepositText(fields as AddCashHistoryEntry, text)).toBe(expected);
});
