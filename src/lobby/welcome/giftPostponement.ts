import { UserInfo } from '@/core/identity/UserInfo';
import { serverNow } from '@/foundation/serverClock';
import { storage } from '@/platform/storage';

const PAUSE_MS = 6 * 3_600_000;

const storageKey = () => `CHECK_REGISTRATION_GIFT_LATER${UserInfo.getInstance().getUserId()}`;

/** From now on the gift is not offered for a while. */
export const setCheckRegistrationGiftLater = (): Promise<void> =>
  storage.setItem(storageKey(), `${serverNow()}`);

export const removeCheckRegistrationGiftLater = (): Promise<void> =>
  storage.removeItem(storageKey());

/** Whether the player has put the gift off, and not long ago. */
export async function getCheckRegistrationGiftLater(): Promise<boolean> {
  try {
    const postponedAt = await storage.getItem(storageKey());
    return serverNow() - Number.parseInt(postponedAt ?? '', 10) < PAUSE_MS;
  } catch {
    return false;
  }
}
