import { MIX_PANEL_ACTION_VALUE_CONSTANTS } from '@/core/analytics/events';
import type { WithdrawalDowntimeSummary } from '../../walletRecords';

const { bankDown, impsDown, upiDown, impsUpiDown } = MIX_PANEL_ACTION_VALUE_CONSTANTS;

/** What makes a payout slow, for who is paid to a UPI id and for who is paid to a bank account. */
export function getPayoutIssue(
  { isUpiDown, isImpsDown }: Pick<WithdrawalDowntimeSummary, 'isUpiDown' | 'isImpsDown'>,
  isUpi: boolean,
) {
  if (isUpiDown && isImpsDown) return impsUpiDown;
  if (isUpiDown && isUpi) return upiDown;
  return isImpsDown ? impsDown : bankDown;
}
