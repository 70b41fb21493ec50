/*
 * Works out the kind, the display name and the icon of whatever paid for a deposit. typeOf settles
 * on a single payment type first, and instrumentOf switches on it to pick the fields that matter.
 * A type that no case handles ends in an empty name, with neither kind nor icon.
 */
import {
  ACCEPTED_WALLETS,
  CARD_TYPES,
  NET_BANKING_NAMES,
  PAYMENT_METHOD_TYPE,
  PAYMENT_MODE_TYPES,
} from '@/constants/paymentModes';
import { readRemoteJson } from '@/core/remoteConfig';
import { lookUp } from '@/foundation/lookUp';
import type { AddCashHistoryEntry } from '@/wallet/walletRecords';

const { card, upi, netBanking, wallet } = PAYMENT_MODE_TYPES;

/** The names of what deposits are paid with. */
export const instrumentKeys = {
  creditCard: 'Global.CreditCard',
  debitCard: 'Global.DebitCard',
  upi: 'Global.UPI',
  netBanking: 'Global.NetBanking',
  wallet: 'Global.Wallet',
} as const;

interface DepositInstrument {
  kind?: keyof typeof instrumentKeys;
  /** The very card, account or app; empty if nothing tells it. */
  name: string;
  icon?: { paymentType: keyof typeof PAYMENT_METHOD_TYPE; paymentInstrumentName?: string };
}

/** Older deposits tell what they were paid with only by the fields that they have. */
function typeOf(deposit: AddCashHistoryEntry): string | undefined {
  // A stated type wins even if no case handles it: 'BARTER' with a wallet gives an empty name.
  if (deposit.paymentMethodType) return deposit.paymentMethodType;
  // The order decides for mixed records: without a stated type, one with both cardType and upiId
  // counts as a card.
  if (deposit.cardType) return card;
  if (deposit.nbBank) return netBanking;
  if (deposit.upiId || deposit.packageName) return upi;
  return deposit.wallet ? wallet : undefined;
}

export function instrumentOf(deposit: AddCashHistoryEntry): DepositInstrument {
  const { cardType, cardBrand, last4digits, upiId, packageName, nbBank = '' } = deposit;
  const { CARD, UPI, NETBANKING, WALLET } = PAYMENT_METHOD_TYPE;
  switch (typeOf(deposit)) {
    // Whatever is not CREDIT counts as debit, a missing cardType included.
    case card:
      return {
        kind: cardType === CARD_TYPES.CREDIT ? 'creditCard' : 'debitCard',
        name: last4digits ? `XXXX-${last4digits}` : '',
        icon: { paymentType: CARD, paymentInstrumentName: cardBrand },
      };
    case upi:
      return {
        kind: 'upi',
        name: upiId || (lookUp(readRemoteJson('upi_app_name_mapping'), packageName) ?? ''),
        icon: { paymentType: UPI, paymentInstrumentName: packageName },
      };
    // A bank code without a listed name is shown as it stands. The test expects this of
    // 'constructor' too, so the lookup must not find inherited properties.
    case netBanking:
      return {
        kind: 'netBanking',
        name: lookUp(NET_BANKING_NAMES, nbBank) ?? nbBank,
        icon: { paymentType: NETBANKING, paymentInstrumentName: nbBank },
      };
    case wallet: {
      const isKnown = deposit.wallet === ACCEPTED_WALLETS.paytm;
      return {
        kind: 'wallet',
        name: deposit.wallet ?? '',
        icon: isKnown ? { paymentType: WALLET, paymentInstrumentName: deposit.wallet } : undefined,
      };
    }
    default:
      return { name: '' };
  }
}
