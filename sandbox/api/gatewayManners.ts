import { keep } from '../world/world';

export type Downtimes = Record<string, { isDisabled: boolean; message: string }>;

/** How the payment gateway behaves, for testers to change. */
export const gatewayManners = keep(() => ({
  /** Payments wait for the banks' decision. */
  holdsPayments: false,
  /** Cards that pay to be secured are. */
  securesCards: true,
  downtimes: { upi: {}, wallets: {}, netBanking: {} } as Record<
    'upi' | 'wallets' | 'netBanking',
    Downtimes
  >,
}));
