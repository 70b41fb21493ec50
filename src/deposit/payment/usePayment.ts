import { useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { useOpenScreen } from '@/components/useOpenScreen';
import { PromotionsType } from '@/constants/banners';
import { ROUTES } from '@/constants/routes';
import { getPromotion } from '@/lobby/promotionsApi';
import { useBackButton } from '@/platform/backButton';
import { store } from '@/store';
import { noop } from '@/utils/callbacks';
import { underLoader } from '@/utils/underLoader';
import { getPacks } from '../depositApi';
import {
  addHyperSdkEventListener,
  IsHyperSdkBackPressed,
  removeHyperSdkEventListener,
} from './hyperSdkBridge';
import { leavePayment, type Payment, type PaymentEnd, runPayment } from './runPayment';

export type { Payment } from './runPayment';

/** The pack that was refused may be no more, and neither the offer above it. */
function refreshPacks(): void {
  const { selectedAmount } = store.getState().paymentReducer.packs;
  store.dispatch(getPacks(selectedAmount)).catch(noop);
  void store.dispatch(getPromotion(PromotionsType.WIDGET));
}

export type Pay = (payment: Payment) => Promise<PaymentEnd>;

/**
 * The one road on which money comes into the app. A screen calls this once and hands the function that
 * it gets to whatever it shows; a tap then pays with one call:
 *
 *     const { how } = await pay({
 *       amount,
 *       promotionCode,
 *       mode: 'upiCollect',
 *       requestFor: (order) => getUPIPayload({ ...order, custVpa }),
 *     });
 *
 * The road makes the order, hands it to the gateway, asks the server how it ended, and shows the
 * loader. A paid deposit opens the success screen; a failed or undecided one opens a sheet of the
 * payment modes; one that is refused leads back to the packs. While the screen is open the gateway is
 * heard, and gets each press of the back button first; a payment that is open when the screen closes
 * no longer holds up the next one.
 */
export function usePayment(): Pay {
  const openScreen = useOpenScreen();
  const navigation = useNavigation();
  const [screen] = useState(() => ({ goBack: () => navigation.goBack() }));

  useEffect(() => {
    addHyperSdkEventListener();
    return () => {
      leavePayment(screen);
      removeHyperSdkEventListener();
    };
  }, [screen]);
  useBackButton(IsHyperSdkBackPressed);

  return useCallback(
    async (payment) => {
      const end = await runPayment(payment, screen);
      if (end.how === 'refused' && payment.promotionCode) {
        refreshPacks();
        openScreen(ROUTES.Packs);
      }
      if (end.how === 'paid') {
        const { amount, promotionCode, mode: paymentMode, successParams } = payment;
        const orderId = end.result.payload?.orderId;
        // Whoever saw the ways to pay meanwhile would pay again.
        const more = successParams && (await underLoader(() => successParams(end.result)));
        openScreen(ROUTES.PaymentSuccess, { promotionCode, amount, orderId, paymentMode, ...more });
      }
      return end;
    },
    [openScreen, screen],
  );
}
