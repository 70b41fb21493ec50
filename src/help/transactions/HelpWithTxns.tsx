/*
 * Turns a route parameter into a list of the player's deposits or withdrawals. Each of the two
 * reads its own part of the wallet store and hands TransactionList the records, whether fetching
 * failed, the request that fetches them, a way to read an entry's progress and the row to draw.
 * TransactionList does the fetching and the reporting, so the two differ only in what they pass.
 */
import { useScreenParameters } from '@/components/useScreenParameters';
import { HELP_CENTER_ISSUE_TYPES, HELP_CENTER_SOURCE } from '@/constants/helpCenter';
import type { ROUTES } from '@/constants/routes';
import { WITHDRAWAL_SIMPLE_STATUS_REVERSE } from '@/constants/serverCodes';
import { lookUp } from '@/foundation/lookUp';
import { useAppSelector } from '@/store';
import { appImages } from '@/ui/images/appImages';
import { walletImages } from '@/ui/images/walletImages';
import { WithdrawalTransactionComponent } from '@/wallet/WithdrawalTransactionComponent';
import { getAddCashStatement, getWithdrawStatement } from '@/wallet/walletApi';
import type { WithdrawalTransaction } from '@/wallet/walletRecords';
import { AddCashTransactionComponent } from './AddCashTransactionComponent';
import { progressOfDeposit } from './depositFacts';
import { TransactionList } from './TransactionList';

const { addCash, withdrawals } = HELP_CENTER_ISSUE_TYPES;

/** Leads from the player's deposits or withdrawals to the one that they need help with. */
export function HelpWithTxns() {
  const { txnType, source = 'Normal' } = useScreenParameters<typeof ROUTES.HelpWithTxns>();
  // Anything but addCash leads to the withdrawals, a missing txnType included.
  return txnType === addCash ? <Deposits source={source} /> : <Withdrawals source={source} />;
}

/**
 * TransactionList translates these keys and draws header itself; the other names are those that
 * HelpList expects among its texts, so they must match withdrawalKeys.
 */
const depositKeys = {
  header: 'HelpCenter.HelpWithAddCash.Header',
  footer: 'HelpCenter.HelpWithAddCash.Text.Footer',
  footerForOne: 'HelpCenter.HelpWithAddCash.Text.Footer2',
  none: 'AddCashHistory.Text.NoAddCashTxnsIn3Months',
  needHelp: 'HelpCenter.EntryPoint.Text.NeedHelpWithAddCash',
} as const;

function Deposits({ source }: { source: string }) {
  // The error is compared with null and nothing else, so the reducer has to hold null while there
  // is none; undefined would count as a failure.
  const { addCashStatment, addCashStatmentErrors } = useAppSelector(
    (state) => state.WalletReducer.addCashStatmentReducer,
  );
  return (
    <TransactionList
      issue={addCash}
      source={source}
      textKeys={depositKeys}
      picture={appImages.zeroAddCash}
      transactions={addCashStatment}
      hasFailed={addCashStatmentErrors !== null}
      fetchAll={getAddCashStatement}
      progressOf={progressOfDeposit}
      renderEntry={(deposit) => (
        <AddCashTransactionComponent key={deposit.orderId} addCashStatement={deposit} />
      )}
    />
  );
}

const withdrawalKeys = {
  header: 'HelpCenter.HelpWithWithdrawals.Header',
  footer: 'HelpCenter.HelpWithWithdrawal.Text.Footer',
  footerForOne: 'HelpCenter.HelpWithWithdrawal.Text.Footer2',
  none: 'WithdrawScreen.Text.NoWithdrawalsTxnsIn30Days',
  needHelp: 'HelpCenter.EntryPoint.Text.NeedHelpWithWithdrawal',
} as const;

/**
 * Binds the source, because TransactionList calls fetchAll without arguments.
 */
const getWithdrawals = () => getWithdrawStatement(HELP_CENTER_SOURCE);

/**
 * Reduces the server's status code to one of the simple states. A code that the table lacks counts
 * as in progress, so the player is not told of a success or a failure that nobody has confirmed.
 */
const progressOfWithdrawal = ({ status }: WithdrawalTransaction) =>
  lookUp(WITHDRAWAL_SIMPLE_STATUS_REVERSE, status) ?? 'inProgress';

function Withdrawals({ source }: { source: string }) {
  const { withdrawStatment, withdrawStatmentErrors } = useAppSelector(
    (state) => state.WalletReducer.withdrawStatmentReducer,
  );
  return (
    <TransactionList
      issue={withdrawals}
      source={source}
      textKeys={withdrawalKeys}
      picture={walletImages.zeroWithdrawals}
      transactions={withdrawStatment}
      hasFailed={withdrawStatmentErrors !== null}
      fetchAll={getWithdrawals}
      progressOf={progressOfWithdrawal}
      renderEntry={(withdrawal) => (
        <WithdrawalTransactionComponent
          key={withdrawal.id}
          withdrawalStatement={withdrawal}
          source={HELP_CENTER_SOURCE}
        />
      )}
    />
  );
}
