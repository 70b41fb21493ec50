/*
 * Draws one row that pays from the PhonePe wallet, and greys it out or adds a warning by the
 * wallet's downtime. A tap reports the step and then hands pay a function that builds the
 * gateway's request, so the payload is made from the order that pay supplies.
 */
import { PAYMENT_MODES } from '@/constants/payments';
import { useResourceController } from '@/locale';
import { Icon } from '@/ui/icons/Icon';
import { SIZES } from '@/ui/theme';
import type { PaymentDowntimes } from '../depositRecords';
import { getPhonePeQcLitePayload } from '../payment/hyperSdkPayloads';
import type { PayingProps } from './deposit';
import { ModeRow } from './ModeRow';
import { reportStep } from './reports';

const textKeys = { title: 'AddCash.Wallet.PhonePe' } as const;

interface PhonePeQcLiteProps extends PayingProps {
  /** Whether the app on this phone can take the payment; otherwise the gateway opens a page. */
  isDeviceReady: boolean;
  /**
   * Only the PHONEPE entry is read; without it the row is enabled and has no warning.
   */
  downtimes?: PaymentDowntimes['wallets'];
}

/** Pays from the PhonePe wallet with one tap. */
export function PhonePeQcLite({
  amount,
  promotionCode,
  pay,
  isDeviceReady,
  downtimes,
}: PhonePeQcLiteProps) {
  const { title } = useResourceController(textKeys);
  const downtime = downtimes?.PHONEPE;
  // Separate from the message: a downtime that does not disable the wallet still shows its warning
  // on a row that can be tapped.
  const isDisabled = downtime?.isDisabled;
  const payNow = () => {
    const mode = PAYMENT_MODES.phonePeQCLite;
    reportStep({ action: 'Add Cash Continue', paymentMode: 'Wallet', walletType: mode });
    void pay({
      amount,
      promotionCode,
      mode,
      // One flag feeds both the payload and isInsideScreen, so the two must change together.
      requestFor: (order) => getPhonePeQcLitePayload({ ...order, isDeviceReady }),
      isInsideScreen: isDeviceReady,
    });
  };
  return (
    <ModeRow
      icon={
        <Icon
          pngIcon
          name={isDisabled ? 'PhonePeRoundGrey' : 'PhonePeRound'}
          iconStyle={{ width: SIZES.s_32, height: SIZES.s_32 }}
        />
      }
      title={title}
      isDisabled={isDisabled}
      warning={downtime?.message}
      onPress={payNow}
    />
  );
}
