/*
 * Sums up downtimes as one line of text and counts the instruments across preferred groups.
 */
import { NA } from '@/constants/common';
import type { Downtime, PaymentDowntimes, PreferredModeGroup } from '../depositRecords';

/**
 * `isDisabled` wins over a message: an entry with both is DOWN.
 */
const statusOf = ({ isDisabled, message }: Downtime): string => {
  if (isDisabled) return 'DOWN';
  return message ? 'FLUCTUATE' : 'UP';
};

/** How all instruments with a downtime stand, in one line. */
export function getDowntimeStatusString(downtimes: PaymentDowntimes): string {
  // A disabled PAYTM under `wallets` becomes `DOWN-wallets-PAYTM`.
  const items = Object.entries(downtimes).flatMap(([group, entries]) =>
    Object.entries(entries).map(([key, entry]) => `${statusOf(entry)}-${group}-${key}`),
  );
  return items.join(' | ') || NA;
}

export const getPreferredPaymentModesDataCount = (groups: readonly PreferredModeGroup[]): number =>
  groups.reduce((count, { data }) => count + (data?.length ?? 0), 0);
