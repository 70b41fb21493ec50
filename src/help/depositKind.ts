import { PAYMENT_MODE_TYPES } from '@/constants/paymentModes';
import { formatText } from '@/locale';
import type { AddCashHistoryEntry } from '@/wallet/walletRecords';

const { card, upi, netBanking, wallet } = PAYMENT_MODE_TYPES;

/** With what a deposit was paid. Older ones tell it only by the fields that they have. */
function kindOf(deposit: AddCashHistoryEntry): string | undefined {
  if (deposit.paymentMethodType) return deposit.paymentMethodType;
  if (deposit.cardType) return card;
  if (deposit.nbBank) return netBanking;
  if (deposit.upiId || deposit.packageName) return upi;
  return deposit.wallet ? wallet : undefined;
}

function nameOf(deposit: AddCashHistoryEntry, text: (key: string) => string): string | undefined {
  switch (kindOf(deposit)) {
    case card:
      return text(
        deposit.cardType === 'CREDIT' ? 'Global.CreditCard' : 'Global.DebitCard',
      ).toLowerCase();
    case netBanking:
      return text('Global.NetBanking').toLowerCase();
    case wallet:
      return text('Global.Wallet').toLowerCase();
    case upi:
      return text('Global.UPI');
    default:
      return undefined;
  }
}

/** Says that a deposit failed, and with what it was to be paid if that is known. */
export function failedDepositText(
  deposit: AddCashHistoryEntry,
  text: (key: string) => string,
): string {
  const name = nameOf(deposit, text);
  return name
    ? formatText(text('AddCashTxnDetailsScreen.Text.PaymentFailedVia'), name)
    : text('AddCashTxnDetailsScreen.Text.AddCashFailed');
}
