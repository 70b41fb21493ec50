/*
 * Chooses the title and the press handler of the button under a statement entry. The transaction
 * types are tried in order: added cash, then a table buy-in, then a tournament join, and whatever
 * is left gets a plain okay. Most handlers come from one helper that reports the press, closes the
 * details and then goes on to the next screen or table. A buy-in also depends on the balance and
 * on whether its game still runs.
 */
import { useOpenScreen } from '@/components/useOpenScreen';
import { TRANSACTION_TYPES } from '@/constants/payments';
import { ELK_LOG_TYPES } from '@/constants/reports';
import { ROUTES } from '@/constants/routes';
import { tellCleverTap, tellMixPanel } from '@/core/analytics';
import {
  ANALYTIC_EVENTS,
  ANALYTIC_EVENTS_ACTIONS,
  MIX_PANEL_ACTION_VALUE_CONSTANTS,
} from '@/core/analytics/events';
import { EVENT_EMIT_LOCATION } from '@/core/appEventEmitter';
import { gressoFeatures } from '@/core/services/gressoClient';
import { openTournaments } from '@/lobby/lobbyWays';
import { type JoinPlace, useTableJoin } from '@/lobby/useTableJoin';
import { formatText, useResourceController } from '@/locale';
import { isKycVerified } from '@/utils/kycStatusHelpers';
import { amountOf } from '../amounts';
import type { AccountStatementEntry } from '../walletRecords';
import { getTxnModalAmount, getTxnProgress, type Running } from './results';

const textKeys = {
  addCash: 'Wallet.AccountStatement.ButtonText.AddCash',
  playing: 'StatementLabels.CurrentlyPlaying',
  okay: 'Wallet.AccountStatement.ButtonText.Okay',
  playAgainAndWin: 'Wallet.AccountStatement.ButtonText.PlayAgainAndWin',
  playAgain: 'Wallet.AccountStatement.ButtonText.PlayAgain',
  playTournament: 'Wallet.AccountStatement.ButtonText.PlayTournament',
} as const;

const actions = ANALYTIC_EVENTS_ACTIONS.CleverTap;
const { addCash, buyIn, autoBuyIn, tournamentJoin } = TRANSACTION_TYPES;

/**
 * Tells the join hook where a join started and under which names its failures are logged and
 * counted.
 */
const statement: JoinPlace = {
  source: EVENT_EMIT_LOCATION.joinGame.accountStatementList,
  screenName: MIX_PANEL_ACTION_VALUE_CONSTANTS.wallet,
  reportedAs: 'AccountStatement',
  failures: {
    from: 'AccountStatement',
    logType: ELK_LOG_TYPES.joinGameAccountStatement,
    counter: gressoFeatures.joinGameFailedAccountStmt,
  },
};

interface Subject {
  entry: AccountStatementEntry;
  running: Running;
  total?: number;
  handleClose: () => void;
}

/** The button under an entry: to do the same again, where that makes sense. */
export function useEntryAction({ entry, running, total, handleClose }: Subject) {
  const texts = useResourceController(textKeys);
  const openScreen = useOpenScreen();
  const join = useTableJoin(statement);

  // The details close before goOn runs, so the next screen or table does not open while they are
  // still up. Without goOn the button just reports and closes.
  const closing = (title: string, action: string, goOn?: () => void) => ({
    title,
    onPress() {
      tellCleverTap(ANALYTIC_EVENTS.CleverTap.accountStatementView, { action });
      handleClose();
      goOn?.();
    },
  });
  const okay = () => closing(texts.okay, actions.okay);

  const { transactionType = [], variantId } = entry;
  if (transactionType.includes(addCash)) {
    // The sign is dropped, so the title and the Packs screen get the same positive amount, such as
    // 500.
    const amount = Math.abs(amountOf(entry.amount));
    return closing(formatText(texts.addCash, '₹', amount), actions.addCash, () => {
      tellMixPanel(ANALYTIC_EVENTS.MixPanel.AddCashViewLoaded, {
        from: 'View Statement',
        kycStatus: isKycVerified(),
      });
      openScreen(ROUTES.Packs, { amount: String(amount) });
    });
  }
  if (transactionType.includes(buyIn) || transactionType.includes(autoBuyIn)) {
    // While the game runs the button only closes, and no press is reported.
    if (getTxnProgress(entry, running)) return { title: texts.playing, onPress: handleClose };
    // An unknown total becomes NaN, and a comparison with NaN is false, so the button falls back
    // to okay until the balance is known.
    const canPay = (total ?? Number.NaN) >= amountOf(entry.amountIn);
    if (!canPay || variantId === undefined) return okay();
    const playAgain = () => void join(variantId);
    // netProfit leaves game cash out: 90 back for 100 with 20 of game cash shows as + 10 in the
    // row, yet netProfit is -10 and the title is the plain one. A cancelled entry has 0 and gets
    // the plain one too.
    return getTxnModalAmount(entry, running).netProfit > 0
      ? closing(texts.playAgainAndWin, actions.playAgainAndWin, playAgain)
      : closing(texts.playAgain, actions.playAgain, playAgain);
  }
  if (transactionType.includes(tournamentJoin)) {
    return closing(texts.playTournament, actions.playTournament, openTournaments);
  }
  return okay();
}
