/*
 * Lays out the facts of one withdrawal: the recipient, the payout account, the time of the last
 * update and the withdrawal's own number. Whether the account is a UPI one decides how the payout
 * row reads, and both the row's texts and its icon come from the account number and IFSC. It keeps
 * no state and reports nothing.
 */
import { dateFormats } from '@/constants/dates';
import { HELP_CENTER_SOURCE } from '@/constants/helpCenter';
import { UNICODE_SYMBOLS } from '@/constants/layout';
import { useResourceController } from '@/locale';
import { FactRow, FactsCard } from '@/ui/FactsCard';
import { modifyToFormat } from '@/utils/time';
import type { WithdrawalTransaction } from './walletRecords';
import { PayoutIcon } from './withdrawal/PayoutIcon';
import { getBankNameFromIfsc, isUpiAccount } from './withdrawal/payoutAccounts';

const textKeys = {
  heading: 'WithdrawTxnDetailsScreen.Text.WithdrawalDetails',
  name: 'Global.Text.Name',
  upiId: 'KYC.Text.UpiId',
  bank: 'Global.Bank',
  imps: 'Global.IMPS',
  account: 'WithdrawTxnDetailsScreen.Text.Account#',
  on: 'Global.Text.On',
  id: 'WithdrawTxnDetailsScreen.Text.WithdrawalID',
} as const;

interface WithdrawalTxnDetailsCardProps {
  transactionDetails: Partial<WithdrawalTransaction>;
}

/** To whom and where a withdrawal goes, and the number that support asks for. */
export function WithdrawalTxnDetailsCard({ transactionDetails }: WithdrawalTxnDetailsCardProps) {
  const texts = useResourceController(textKeys, HELP_CENTER_SOURCE);
  // The fields may all be missing. The empty default keeps accountNumber a string, so the checks
  // below can hide the icon and the account line by its truthiness alone.
  const { fullName, accountNumber = '', ifsc, updatedAt, id } = transactionDetails;
  const isUpi = isUpiAccount(accountNumber);
  // A UPI id is its own value and needs no second line. Any other account shows the bank name
  // found from the IFSC, with the account number beneath it. The guards on updatedAt and id keep a
  // missing time from being formatted and a missing id from reading "#undefined".
  return (
    <FactsCard heading={texts.heading}>
      <FactRow label={texts.name} value={fullName} />
      <FactRow
        label={isUpi ? texts.upiId : `${texts.bank} ${UNICODE_SYMBOLS.interpunct} ${texts.imps}`}
        value={isUpi ? accountNumber : getBankNameFromIfsc(ifsc)}
        icon={accountNumber ? <PayoutIcon accountNumber={accountNumber} ifsc={ifsc} /> : null}
        more={accountNumber && !isUpi ? `${texts.account} ${accountNumber}` : ''}
      />
      <FactRow
        label={texts.on}
        value={updatedAt && modifyToFormat(updatedAt, dateFormats.DDMMMLT)}
      />
      <FactRow label={texts.id} value={id && `${UNICODE_SYMBOLS.hashtag}${id}`} />
    </FactsCard>
  );
}
