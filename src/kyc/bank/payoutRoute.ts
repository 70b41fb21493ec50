import { useRoute } from '@react-navigation/native';
import { NAVIGATION_SOURCE } from '@/constants/payments';

/** With what a screen is opened that takes a new way to be paid. */
interface PayoutRouteParameters {
  /** A step of KYC, or one more account for withdrawals. */
  source?: string;
  /** From where the player came to KYC. */
  kycMainSource?: string;
  /** Of a saved account that is to be verified again. */
  accountNumber?: string;
  ifsc?: string;
}

const none: PayoutRouteParameters = {};

export const usePayoutRoute = (): PayoutRouteParameters =>
  (useRoute().params as PayoutRouteParameters | undefined) ?? none;

export const isForWithdrawals = ({ source }: PayoutRouteParameters): boolean =>
  source === NAVIGATION_SOURCE.withdrawal;
