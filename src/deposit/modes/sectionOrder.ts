import { PAYMENT_MODE_TYPES, PAYMENT_MODES_ORDER } from '@/constants/paymentModes';
import { lookUp } from '@/foundation/lookUp';

export type PaymentSection = (typeof PAYMENT_MODES_ORDER)[number];

/** The sections that an offer brings to the top, in their order there. */
const offeredSections: readonly (readonly [PaymentSection, readonly string[]])[] = [
  [PAYMENT_MODE_TYPES.card, ['creditCards', 'debitCards']],
  [PAYMENT_MODE_TYPES.wallet, ['wallet']],
  [PAYMENT_MODE_TYPES.upi, ['upiIntent']],
  [PAYMENT_MODE_TYPES.netBanking, ['netBanking']],
];

/** Ways to pay with an offer that this deposit reaches come first. */
export function sectionOrder(
  offers: Readonly<Record<string, readonly { minAmount: number | string }[]>>,
  amount: number,
): PaymentSection[] {
  const isReached = (mode: string) => {
    const [offer] = lookUp(offers, mode) ?? [];
    return offer !== undefined && Number(offer.minAmount) <= amount;
  };
  const first = offeredSections.flatMap(([section, modes]) =>
    modes.some(isReached) ? [section] : [],
  );
  return [...new Set([...first, ...PAYMENT_MODES_ORDER])];
}
