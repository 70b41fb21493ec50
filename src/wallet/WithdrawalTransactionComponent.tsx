import { useOpenScreen } from '@/components/useOpenScreen';
import { dateFormats } from '@/constants/dates';
import { HELP_CENTER_ISSUE_TYPES, HELP_CENTER_SOURCE } from '@/constants/helpCenter';
import { BANK_VERIFY_METHODS } from '@/constants/kyc';
import { UNICODE_SYMBOLS } from '@/constants/layout';
import { NAVIGATION_SOURCE } from '@/constants/payments';
import { ROUTES } from '@/constants/routes';
import { WITHDRAWAL_STATUS_REVERSE } from '@/constants/serverCodes';
import { tellMixPanel } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { lookUp } from '@/foundation/lookUp';
import { useResourceController } from '@/locale';
import { getKycStatusForMixpanelEvents } from '@/utils/kycStatusHelpers';
import { modifyToFormat } from '@/utils/time';
import { expectedTime } from './expectedTime';
import { TransactionRow } from './TransactionRow';
import type { WithdrawalTransaction } from './walletRecords';
import { getBankNameFromIfsc, isUpiAccount } from './withdrawal/payoutAccounts';
import { getSimpleStatus } from './withdrawal/withdrawals';

const textKeys = {
  upi: 'Global.UPI',
  imps: 'Global.IMPS',
  completed: 'WithdrawTxnDetailsScreen.Text.TxnStatusCompleted',
  failed: 'WithdrawTxnDetailsScreen.Text.TxnStatusFailed',
  inProgress: 'WithdrawTxnDetailsScreen.Text.TxnStatusInProgress',
  estimated: 'WithdrawTxnDetailsScreen.Text.EstimatedDeposit',
  twoHours: 'WithdrawTxnDetailsScreen.Text.TwoHours',
} as const;

interface WithdrawalTransactionComponentProps {
  withdrawalStatement: WithdrawalTransaction;
  /** Where the row stands, if not under the withdrawal form. */
  source?: string;
}

/** One withdrawal in a list: where it went, and how far it has come. */
export function WithdrawalTransactionComponent({
  withdrawalStatement: withdrawal,
  source,
}: WithdrawalTransactionComponentProps) {
  const texts = useResourceController(textKeys, source);
  const openScreen = useOpenScreen();
  const { accountNumber, ifsc, amount, status, createdAt } = withdrawal;
  const isUpi = isUpiAccount(accountNumber);
  const account = isUpi ? accountNumber : `${getBankNameFromIfsc(ifsc)} ${accountNumber}`;
  const simpleStatus = getSimpleStatus(status);
  const progress = simpleStatus || 'inProgress';
  const expected =
    simpleStatus === 'inProgress' ? expectedTime(createdAt, texts.twoHours) : undefined;

  const openHelp = () => {
    tellMixPanel(ANALYTIC_EVENTS.MixPanel.TransactionListScreenCTAClicked, {
      issueType: HELP_CENTER_ISSUE_TYPES.withdrawals,
      txnId: withdrawal.id,
      status: lookUp(WITHDRAWAL_STATUS_REVERSE, status),
      amount,
      mode: isUpi ? BANK_VERIFY_METHODS.upi : BANK_VERIFY_METHODS.imps,
      createdDate: createdAt,
      updatedDate: withdrawal.updatedAt,
    });
    openScreen(ROUTES.WithdrawalTxnHelp, { transactionDetails: withdrawal });
  };
  const openStatus = () => {
    tellMixPanel(ANALYTIC_EVENTS.MixPanel.RecentTransactionClicked, {
      ...getKycStatusForMixpanelEvents(),
      transactionStatus: status,
      transactionAmount: amount,
      transactionDate: modifyToFormat(createdAt, dateFormats.LTDDMMMYYYY),
    });
    openScreen(ROUTES.WithdrawalTxnDetails, {
      transactionDetails: withdrawal,
      source: NAVIGATION_SOURCE.txnComponent,
    });
  };
  return (
    <TransactionRow
      title={`${isUpi ? texts.upi : texts.imps} ${UNICODE_SYMBOLS.interpunct} ${account}`}
      createdAt={createdAt}
      amount={`${UNICODE_SYMBOLS.rupee} ${amount ?? ''}`}
      progress={progress}
      status={texts[progress]}
      note={expected && texts.estimated + expected}
      onPress={source === HELP_CENTER_SOURCE ? openHelp : openStatus}
      testID="withdrawal"
    />
  );
}
