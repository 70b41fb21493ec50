import { noop } from '@/utils/callbacks';
import { readOpenPayments } from './payment/openPayments';

/** The player hears how payments ended that were open when the app was closed. */
export async function resumePayments(): Promise<void> {
  const payments = await readOpenPayments();
  if (payments.length === 0) return;
  const { followInBackground } = await import('./payment/followInBackground');
  for (const payment of payments) followInBackground(payment).catch(noop);
}
