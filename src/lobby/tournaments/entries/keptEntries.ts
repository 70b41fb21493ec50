import { UserInfo } from '@/core/identity/UserInfo';
import { Logger } from '@/core/logger';
import { hasSameContent } from '@/foundation/keepEqual';
import { storage } from '@/platform/storage';
import type { Entries } from './followEntries';

const storageKey = () => `TOURNAMENT_ENTRIES${UserInfo.getInstance().getUserId()}`;

let kept: Promise<Entries> | undefined;

async function readStored(): Promise<Entries> {
  try {
    return { ...JSON.parse((await storage.getItem(storageKey())) ?? '{}') };
  } catch (error) {
    Logger.write('Tournament entries not read', error);
    return {};
  }
}

/** The player's entries as the app last knew them, also before it was closed. */
export function keptEntries(): Promise<Entries> {
  kept ??= readStored();
  return kept;
}

/** Without storage they last as long as the app runs. */
export async function changeEntries(
  change: (before: Entries) => Entries,
): Promise<{ before: Entries; now: Entries }> {
  const earlier = keptEntries();
  kept = earlier.then(change);
  const [before, now] = await Promise.all([earlier, kept]);
  if (!hasSameContent(before, now)) {
    storage
      .setItem(storageKey(), JSON.stringify(now))
      .catch((error) => Logger.write('Tournament entries not stored', error));
  }
  return { before, now };
}
