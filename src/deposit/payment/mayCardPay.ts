import { CARD_BIN_LENGTH } from '@/constants/limits';
import { TOAST_DURATIONS } from '@/constants/timing';
import { gressoClient, sulvaneFeatures } from '@/core/services/gressoClient';
import { store } from '@/store';
import { tellReason } from '@/utils/tellReason';
import { validateCard } from '../depositApi';

/** Asks the server whether it takes this card, by the start of its number. Tells the player if not. */
export async function mayCardPay(cardNumber: string): Promise<boolean> {
  const bin = cardNumber.replace(/\s/g, '').slice(0, CARD_BIN_LENGTH);
  try {
    const { status } = await store.dispatch(validateCard(bin));
    if (status?.success) return true;
    tellRefusal(bin);
  } catch (error) {
    tellRefusal(bin, error);
  }
  return false;
}

function tellRefusal(bin: string, refusal?: unknown): void {
  gressoClient.recordBinBlockedSulvaneEvents(sulvaneFeatures.cardBinBlocked, bin);
  tellReason(refusal, TOAST_DURATIONS.LONG);
}
