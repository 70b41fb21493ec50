/*
 * Shows the recommended wallets with their balances and charges one directly on a tap. A tap has
 * to pass two checks, that the wallet is linked with a name and a token, and that it is the one
 * wallet taken here; a tap that fails either is logged and goes no further.
 */
import { UNICODE_SYMBOLS } from '@/constants/layout';
import { PAYMENT_MODES, WALLET_MODE } from '@/constants/payments';
import { Logger } from '@/core/logger';
import { convertAmountToINRCurrency } from '@/utils/money';
import type { PreferredInstrument } from '../../depositRecords';
import { PaymentModeImage } from '../../PaymentModeImage';
import { getWalletPaymentPayload } from '../../payment/hyperSdkPayloads';
import { LowBalance } from '../LowBalance';
import { ModeRow, Ruled } from '../ModeRow';
import { type InstrumentsProps, reportTap } from './instruments';

/** Linked wallets, each with what it holds. */
export function WalletsWrapper({ instruments, amount, startInstrumentPayment }: InstrumentsProps) {
  const pay = ({ wallet: walletName, token: walletToken, linked }: PreferredInstrument) => {
    if (!walletToken || !walletName || !linked) {
      Logger.write(
        'WalletsWrapper, missing either wallet token, wallet name or linked wallet status',
      );
      return;
    }
    // Case does not matter: `Paytm` and `PAYTM` both pass, while `Other` stops here.
    if (walletName.toUpperCase() !== WALLET_MODE.PAYTM) {
      Logger.write('WalletsWrapper, the gateway takes no payment from this wallet', walletName);
      return;
    }
    startInstrumentPayment({
      mode: PAYMENT_MODES.paytmWallet,
      requestFor: (order) => getWalletPaymentPayload({ ...order, walletName, walletToken }),
    });
    reportTap('Wallet', walletName);
  };

  return (
    <Ruled>
      {instruments.map((each) => {
        // An absent balance counts as 0. With 300 in the wallet and a deposit of 500 the row shows
        // ₹300 and the low balance hint, yet still takes a tap.
        const { id, wallet = '', currentBalance = 0 } = each;
        const balance = `${UNICODE_SYMBOLS.rupee}${convertAmountToINRCurrency(currentBalance)}`;
        return (
          <ModeRow
            key={id}
            icon={<PaymentModeImage paymentType="WALLET" paymentInstrumentName={wallet} />}
            title={`${wallet}  (${balance})`}
            onPress={() => pay(each)}
          >
            {currentBalance < amount ? <LowBalance /> : null}
          </ModeRow>
        );
      })}
    </Ruled>
  );
}
