/*
 * Keeps a count in the phone's storage and compares it with a maximum from the remote
 * configuration. Reading and incrementing log a failure and throw it on, while the check turns it
 * into a refusal.
 */
import { Logger } from '@/core/logger';
import { readRemoteNumber } from '@/core/remoteConfig';
import { storage } from '@/platform/storage';

const KEY = 'CARD_TOKENIZATION_POPUP_COUNT';

/** How often players were to be invited on this phone. */
export async function getCardTokenizationPopupCountAS(): Promise<number> {
  try {
    return Number.parseInt((await storage.getItem(KEY)) ?? '0', 10);
  } catch (error) {
    Logger.write('Error in getCardTokenizationPopupCountAS: ', error);
    throw error;
  }
}

export async function incrementCardTokenizationPopupCountAS(): Promise<void> {
  try {
    // With nothing stored the count reads as 0, so the first call stores '1'.
    await storage.setItem(KEY, `${(await getCardTokenizationPopupCountAS()) + 1}`);
  } catch (error) {
    Logger.write('Error in incrementCardTokenizationPopupCountAS: ', error);
    throw error;
  }
}

export async function canShowCardTokenizationPopup(): Promise<boolean> {
  try {
    const most = readRemoteNumber('max_card_tokenization_popup_allowed');
    // With a maximum of 3, counts 0, 1 and 2 pass and 3 does not.
    return (await getCardTokenizationPopupCountAS()) < most;
  } catch (error) {
    Logger.write('Error in canShowCardTokenizationPopup: ', error);
    return false;
  }
}
