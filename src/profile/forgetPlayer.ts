import { forgetTournamentReminders } from '@gameplay-sdk';
import { Logger } from '@/core/logger';
import { buildConfig } from '@/platform/build';
import { forgetCookies } from '@/platform/cookies';
import { forgetDocuments } from '@/platform/files';
import { storage } from '@/platform/storage';
import { removeASWowReminder } from '@/wow/wowReminder';

/**
 * Removes what the next player on this phone would take for their own wishes, and what they could pass
 * for this one with: copies of documents, and other sites on which this one is still signed in.
 */
export async function forgetPlayer(keptOrigin?: string): Promise<void> {
  const steps = [
    forgetTournamentReminders(),
    removeASWowReminder(),
    forgetCookies(keptOrigin),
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
    if (last) await forgetPlayer(buildConfig.hosts.api);
    await storage.setItem(KEY, `${userId}`);
  } catch (error) {
    Logger.write('Not known who was here before', error);
  }
}
