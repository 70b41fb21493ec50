/*
 * Turns the gateway's flat list into groups by type, and derives from them which types exist and
 * which preferred wallets are offered.
 */
import { paymentTypes, prefferedWallets } from '@/constants/paymentModes';
import type { PaymentMethod, PaymentMethodGroups } from './depositRecords';

const preferred: readonly string[] = Object.values(prefferedWallets);

/** Sorts the gateway's flat list into the groups that the deposit screens show. */
export function groupPaymentsByType(paymentMethods: readonly PaymentMethod[]): PaymentMethodGroups {
  // Matches the type exactly and keeps the list's order; other types are left out.
  const ofType = (type: string) =>
    paymentMethods.filter(({ paymentMethodType }) => paymentMethodType === type);
  const response = {
    netBanking: ofType(paymentTypes.netBanking),
    wallets: ofType(paymentTypes.wallet),
    upi: ofType(paymentTypes.upi),
    card: ofType(paymentTypes.card),
  };
  // An empty group has no first entry and so adds no type.
  return {
    response,
    methods: Object.values(response).flatMap(([first]) => first?.paymentMethodType ?? []),
    prefferedWalletsList: response.wallets
      .map(({ paymentMethod }) => paymentMethod)
      .filter((wallet) => preferred.includes(wallet)),
  };
}
