import { CARD_BIN_LENGTH } from '@/constants/limits';
import { TOAST_DURATIONS } from '@/constants/timing';
import { refusalReason } from '@/core/api/firstError';
import { gressoClient, sulvaneFeatures } from '@/core/services/gressoClient';
import { ToastMessage } from '@/core/toast';
import ResourceController from '@/locale';
import { store } from '@/store';
import { validateCard } from '../depositApi';

/** Asks the server whether it takes this card, by the start of its number. Tells the player if not. */
export async function mayCardPay(cardNumber: string): Promise<boolean> {
  const bin = cardNumber.replace(/\s/g, '').slice(0, CARD_BIN_LENGTH);
  try {
    const { status } = await store.dispatch(validateCard(bin));
    if (status?.success) return true;
    tellRefusal(bin);
  } catch (error) {
    tellRefusal(bin, refusalReason(error));
  }
  return false;
}

function tellRefusal(bin: string, reason?: string): void {
  gressoClient.recordBinBlockedSulvaneEvents(sulvaneFeatures.cardBinBlocked, bin);
  const message = reason || ResourceController.get('Global.Text.GenericError');
  ToastMessage({ message, duration: TOAST_DURATIONS.LONG });
}
