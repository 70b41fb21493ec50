/*
 * Shows the total cash, the deposits and the winnings as three rows, each with a button. The
 * amounts come from the balances hook, and the total is handed on to the wallet actions, which
 * supply the handlers for deposit and withdrawal. When a withdrawal cannot begin, those actions
 * set an obstacle, and the sheet at the end of the rows explains it until it is closed.
 */
import { useOpenScreen } from '@/components/useOpenScreen';
import { ROUTES } from '@/constants/routes';
import { tellCleverTap, tellMixPanel } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { useResourceController } from '@/locale';
import { spacedRupees } from '../amounts';
import { WalletItem } from '../WalletItem';
import { KycForWithdrawalModal } from './KycForWithdrawalModal';
import { useBalances } from './useBalances';
import { useWalletActions } from './useWalletActions';

const textKeys = {
  cashBalance: 'WalletScreen.Text.CashBalance',
  viewStatement: 'WalletScreen.BtnText.ViewStatement',
  deposit: 'WalletScreen.Text.DepositCash',
  addCash: 'LobbyScreen.Button.AddCash',
  winnings: 'WalletScreen.Text.Winnings',
  withdraw: 'WithdrawScreen.Form.WithdrawBtnTxt',
  leastWithdrawal: 'WalletScreen.Text.minWithdrawAmount',
  freeWithdrawals: 'WalletScreen.Text.WithdrawalsMessage',
} as const;

/** The player's money, with the ways to the statement, to a deposit and to a withdrawal. */
export function CashBalances() {
  const openScreen = useOpenScreen();
  const texts = useResourceController(textKeys);
  const { total, deposit, winnings } = useBalances();
  // The obstacle lives in this hook and not in the sheet, so the sheet must call clearObstacle to
  // be closed. An undefined obstacle means that there is nothing to explain.
  const { withdraw, addCash, obstacle, clearObstacle } = useWalletActions(total);
  // The statement needs no check beforehand, so this handler lives here, unlike the other two.
  // Both reports go out before the screen opens, and only the one to MixPanel carries the balance.
  const viewStatement = () => {
    const toScreen = 'View Statement';
    tellCleverTap(ANALYTIC_EVENTS.CleverTap.walletScreen, { toScreen });
    tellMixPanel(ANALYTIC_EVENTS.MixPanel.ViewStatementClicked, {
      walletBalance: total,
    });
    openScreen(ROUTES.AccountStatement);
  };
  // The sheet is always rendered and hides itself while there is no obstacle, so it needs no
  // condition here.
  return (
    <>
      <WalletItem
        iconName="wallet-coins"
        labelText={texts.cashBalance}
        amount={spacedRupees(total)}
        btnText={texts.viewStatement}
        buttonGradient
        btnHandler={viewStatement}
      />
      <WalletItem
        iconName="wallet-deposit"
        labelText={texts.deposit}
        amount={spacedRupees(deposit)}
        btnText={texts.addCash}
        buttonprimary
        btnHandler={addCash}
      />
      <WalletItem
        iconName="wallet-withdraw"
        labelText={texts.winnings}
        amount={spacedRupees(winnings)}
        btnText={texts.withdraw}
        buttonprimary
        btnHandler={withdraw}
        btnSubText={texts.leastWithdrawal}
        itemContent={[{ icon: { iconName: 'green-tick-icon' }, labelText: texts.freeWithdrawals }]}
      />
      <KycForWithdrawalModal obstacle={obstacle} handleClose={clearObstacle} />
    </>
  );
}
