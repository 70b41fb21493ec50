import { useState } from 'react';
import { unknownUser } from './unknownUser';

/**
 * Whether the paid tables stand above the free ones, with which whoever has never added cash begins. Where
 * they stood before that was known they stay: no thumb on a free table may find itself on a paid one.
 */
export function useCashFirst(summary: { realChips: { addCashCount: number } }): boolean {
  const [wasUnknown] = useState(summary === unknownUser);
  return wasUnknown || summary.realChips.addCashCount > 0;
}
