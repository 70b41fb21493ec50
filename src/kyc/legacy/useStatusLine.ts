/*
 * Picks the line by status: a check in process gets a fixed text, a rejected one its reason while
 * the step is open and a fixed text otherwise, a verified one its date. Any other status yields
 * undefined, meaning no line.
 */
import { useState } from 'react';
import { dateFormats } from '@/constants/dates';
import { KYC_STATUS } from '@/constants/serverCodes';
import { readRemoteJson } from '@/core/remoteConfig';
import { lookUp } from '@/foundation/lookUp';
import { useResourceController } from '@/locale';
import { isInProcess } from '@/utils/kycStatusHelpers';
import { modifyToFormat } from '@/utils/time';

const textKeys = { inProgress: 'KYC.Text.InProgress', rejected: 'KYC.Text.Rejected' } as const;

interface Check {
  status: number;
  updatedAt: string;
  /** The server's code for why it was refused. */
  reason: number | string;
  verifiedOn: string;
}

export interface StatusLine {
  status: number;
  text: string;
}

/** How the check of a document stands, in one line under the title of its step. */
export function useStatusLine(check: Check, isOpen: boolean): StatusLine | undefined {
  const { inProgress, rejected } = useResourceController(textKeys);
  // Read once on mount, so the same list serves later renders.
  const [reasons] = useState(() => readRemoteJson('kyc_rejection_reason'));
  const { status, updatedAt, reason, verifiedOn } = check;
  if (isInProcess(status)) return { status, text: inProgress };
  if (status === KYC_STATUS.rejected) {
    // A code missing from the list gives an empty text, not a missing line.
    return { status, text: isOpen ? (lookUp(reasons, reason) ?? '') : rejected };
  }
  if (status !== KYC_STATUS.verified) return undefined;
  // Without updatedAt the date is left off and verifiedOn stands alone.
  const date = updatedAt ? modifyToFormat(updatedAt, dateFormats.DDMMMYYYY) : '';
  return { status, text: verifiedOn + date };
}
