import { Logger } from '@/core/logger';
import { storage } from '@/platform/storage';

const KEY = 'POOL_61_GAME_TAB_CLICK_COUNT_AS';

async function readCount(): Promise<number> {
  try {
    return Number(await storage.getItem(KEY)) || 0;
  } catch (error) {
    Logger.write('Error inside getASPool61GameTabClickCount : ', error);
    return 0;
  }
}

/** Counts on this phone how often the player was drawn to the youngest kind of game. */
export async function incrementASPool61GameTabClickCount(): Promise<void> {
  try {
    await storage.setItem(KEY, `${(await readCount()) + 1}`);
  } catch (error) {
    Logger.write('Error inside setASPool61GameTabClickCount : ', error);
  }
}
