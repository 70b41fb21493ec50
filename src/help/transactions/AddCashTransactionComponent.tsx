/*
 * Draws one deposit as a wallet row and, on a press, reports it and opens the help screen for it.
 * The means of payment, the progress and the reported facts come from the shared deposit helpers,
 * and the words from the help center's text source, so the row can speak another language than the
 * app.
 */
import { useOpenScreen } from '@/components/useOpenScreen';
import { HELP_CENTER_SOURCE } from '@/constants/helpCenter';
import { UNICODE_SYMBOLS } from '@/constants/layout';
import { ROUTES } from '@/constants/routes';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { useResourceController } from '@/locale';
import { TransactionRow } from '@/wallet/TransactionRow';
import type { AddCashHistoryEntry } from '@/wallet/walletRecords';
import { useHelpReport } from '../useHelpReport';
import { progressOfDeposit, reportOfDeposit } from './depositFacts';
import { instrumentKeys, instrumentOf } from './depositInstrument';

/**
 * The names completed, failed and inProgress are the values that progressOfDeposit gives, so the
 * progress itself picks the status text.
 */
const textKeys = {
  ...instrumentKeys,
  rupee: 'Global.Rupee',
  completed: 'Global.Text.Successful',
  failed: 'Global.Text.Failed',
  inProgress: 'Global.Text.InProgress',
} as const;

/** One deposit in a list: with what it was paid, and whether it arrived. */
export function AddCashTransactionComponent({
  addCashStatement: deposit,
}: {
  addCashStatement: AddCashHistoryEntry;
}) {
  const texts = useResourceController(textKeys, HELP_CENTER_SOURCE);
  const openScreen = useOpenScreen();
  const report = useHelpReport();
  const { kind, name } = instrumentOf(deposit);
  const progress = progressOfDeposit(deposit);
  const open = () => {
    report(ANALYTIC_EVENTS.MixPanel.TransactionListScreenCTAClicked, reportOfDeposit(deposit));
    openScreen(ROUTES.AddCashTxnHelp, { transactionDetails: deposit });
  };
  // A completed deposit of 500 reads "+ ", the rupee text and 500; in the other two states the
  // plus is left out, as no money has arrived. A missing amount leaves the rupee text alone.
  return (
    <TransactionRow
      title={`${kind ? texts[kind] : ''} ${UNICODE_SYMBOLS.interpunct} ${name}`}
      createdAt={deposit.createdAt}
      amount={`${progress === 'completed' ? '+ ' : ''}${texts.rupee} ${deposit.amount ?? ''}`}
      progress={progress}
      status={texts[progress]}
      onPress={open}
    />
  );
}
