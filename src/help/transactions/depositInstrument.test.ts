/*
 * Checks which kind and name instrumentOf gives for various mixes of deposit fields, one row for
 * each mix.
 */
import type { AddCashHistoryEntry } from '@/wallet/walletRecords';
import { instrumentOf } from './depositInstrument';

// In the first row the stated method type beats the card type. In the last, a type that no case
// handles leaves the wallet field ignored.
test.each([
  [{ paymentMethodType: 'UPI', cardType: 'DEBIT', upiId: 'asha@upi' }, 'upi', 'asha@upi'],
  [{ packageName: 'com.phonepe.app' }, 'upi', 'PhonePe'],
  [{ cardType: 'CREDIT', last4digits: '1111' }, 'creditCard', 'XXXX-1111'],
  [{ paymentMethodType: 'CARD', last4digits: '1111' }, 'debitCard', 'XXXX-1111'],
  [{ nbBank: 'NB_SBI' }, 'netBanking', 'State Bank of India'],
  [{ nbBank: 'constructor' }, 'netBanking', 'constructor'],
  [{ wallet: 'PAYTM' }, 'wallet', 'PAYTM'],
  [{ paymentMethodType: 'BARTER', wallet: 'PAYTM' }, undefined, ''],
])('%j was paid with %s %s', (fields, kind, name) => {
  const instrument = instrumentOf(fields as AddCashHistoryEntry);
  expect([instrument.kind, instrument.name]).toEqual([kind, name]);
});
