/*
 * Shows UPI instruments as rows that pay with one tap. The same rows serve two modes: in collect
 * mode the payment is made out to the UPI id, otherwise to the package of an app. `upiMode`
 * settles which of the two a row must have, what it shows, which request is built and how the tap
 * is reported.
 */
import { STRING_ENUMS } from '@/constants/common';
import { PREFERRED_PAYMENT_MODES } from '@/constants/paymentModes';
import { PAYMENT_MODES, PAYMENT_MODES_MAP } from '@/constants/payments';
import { Logger } from '@/core/logger';
import { lookUp } from '@/foundation/lookUp';
import { useResourceController } from '@/locale';
import { handleIn } from '@/ui/upiId/upiHandles';
import type { PreferredInstrument } from '../../depositRecords';
import { packageOf, upiIdOf } from '../../formatPreferredModeData';
import { PaymentModeImage } from '../../PaymentModeImage';
import { getUPIIntentPayload, getUPIPayload } from '../../payment/hyperSdkPayloads';
import { ModeRow, Ruled } from '../ModeRow';
import { type InstrumentsProps, reportTap } from './instruments';

const textKeys = { upi: 'Global.UPI' } as const;

/**
 * Keyed by an instrument's `vpaMode`. Apps listed here are paid under a mode of their own; for
 * others the lookup finds nothing and `upiIntent` is used.
 */
const appModes = {
  [PAYMENT_MODES_MAP.paytm]: PAYMENT_MODES.paytm,
  [PAYMENT_MODES_MAP.amazonPay]: PAYMENT_MODES.amazonPay,
};

/**
 * Blank text counts as missing, and so does the text constant for null, which would otherwise pass
 * as a real id.
 */
const isMissing = (text: string) => !text.trim() || text === STRING_ENUMS.null;

interface UPIWrapperProps extends InstrumentsProps {
  /** Of a UPI id the bank asks for the money; an app opens to pay it. */
  upiMode: string;
}

/** UPI ids, or the UPI apps of this phone. */
export function UPIWrapper({ instruments, upiMode, startInstrumentPayment }: UPIWrapperProps) {
  const { upi } = useResourceController(textKeys);
  const isUPICollectMode = upiMode === PREFERRED_PAYMENT_MODES.upiCollect;

  const pay = (instrument: PreferredInstrument) => {
    const custVpa = upiIdOf(instrument);
    const appPackageId = packageOf(instrument);
    // Only the value that this mode pays with is checked; an app without a UPI id can still be
    // paid with.
    if (isMissing(isUPICollectMode ? custVpa : appPackageId)) {
      Logger.write(
        `UPIWrapper, missing vpa id or package name, isUPICollectMode: ${isUPICollectMode}`,
      );
      return;
    }
    if (isUPICollectMode) {
      startInstrumentPayment({
        mode: PAYMENT_MODES.upiCollect,
        // Called once there is an order, whose fields are joined with the id chosen at the tap.
        requestFor: (order) => getUPIPayload({ ...order, custVpa }),
      });
      reportTap('UPI COLLECT', instrument.vpaAppName ?? '');
    } else {
      startInstrumentPayment({
        mode: lookUp(appModes, instrument.vpaMode) ?? PAYMENT_MODES.upiIntent,
        requestFor: (order) => getUPIIntentPayload({ ...order, appPackageId }),
      });
      // The start is not awaited, so the tap is reported whatever becomes of the payment.
      reportTap('UPI INTENT', handleIn(custVpa));
    }
  };

  return (
    <Ruled>
      {instruments.map((each) => (
        <ModeRow
          key={each.id}
          icon={
            <PaymentModeImage
              paymentType="UPI"
              paymentInstrumentName={packageOf(each)}
              upiMode={upiMode}
            />
          }
          title={isUPICollectMode ? upi.toUpperCase() : (each.vpaAppName ?? '')}
          detail={isUPICollectMode ? upiIdOf(each) : undefined}
          onPress={() => pay(each)}
        />
      ))}
    </Ruled>
  );
}
