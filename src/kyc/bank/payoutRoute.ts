import { useScreenParameters } from '@/components/useScreenParameters';
import { NAVIGATION_SOURCE } from '@/constants/payments';
import type { ROUTES } from '@/constants/routes';

/** With what a screen is opened that takes a new way to be paid. */
export interface PayoutRouteParameters {
  /** A step of KYC, or one more account for withdrawals. */
  source?: string;
  /** From where the player came to KYC. */
  kycMainSource?: string;
  /** Of a saved account that is to be verified again. */
  accountNumber?: string;
  ifsc?: string;
}

/** The screen for a bank account and the one for a UPI id are opened alike. */
export const usePayoutRoute = () =>
  useScreenParameters<typeof ROUTES.ImpsVerification | typeof ROUTES.UpiVerification>();

export const isForWithdrawals = ({ source }: PayoutRouteParameters): boolean =>
  source === NAVIGATION_SOURCE.withdrawal;
