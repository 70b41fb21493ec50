import { forgetMediaChoice, forgetTournamentReminders } from '@gameplay-sdk';
import { UserInfo } from '@/core/identity/UserInfo';
import { Logger } from '@/core/logger';
import { forgetDocuments } from '@/platform/files';
import { onStoredElsewhere, storage } from '@/platform/storage';
import { removeASWowReminder } from '@/wow/wowReminder';

/**
 * Removes what the next player on this phone would take for their own wishes, and the copies of documents
 * that they could pass for this one with.
 */
export async function forgetPlayer(): Promise<void> {
  const steps = [
    forgetTournamentReminders(),
    removeASWowReminder(),
    forgetMediaChoice(),
    forgetDocuments(),
  ];
  for (const step of await Promise.allSettled(steps)) {
    if (step.status === 'rejected') Logger.write('Traces of the player not removed', step.reason);
  }
}

const KEY = 'LAST_PLAYER';

/**
 * Removes the traces of whoever was here before this player and never logged out, as their session had
 * ended on the server. Only now is it sure that they do not come back to it.
 */
export async function forgetFormerPlayer(userId: number): Promise<void> {
  try {
    const last = await storage.getItem(KEY);
    if (last === `${userId}`) return;
    if (last) await forgetPlayer();
    await storage.setItem(KEY, `${userId}`);
  } catch (error) {
    Logger.write('Not known who was here before', error);
  }
}

/** Tells when somebody else signs in in another window of this browser: the session is theirs then. */
export const onOtherPlayer = (listener: () => void): (() => void) =>
  onStoredElsewhere(KEY, (userId) => {
    // The other window may not know who is there.
    if (Number(userId) && userId !== `${UserInfo.getInstance().getUserId()}`) listener();
  });
