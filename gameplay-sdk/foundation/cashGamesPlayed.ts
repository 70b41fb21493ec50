import { storage } from '@/platform/storage';

const key = 'CASH_GAMES_PLAYED';

/** How many cash tables were joined on this device. */
export const cashGamesPlayedCounter = {
  getCashGamesPlayed: (): Promise<string | null> => storage.getItem(key),

  async incrementCashGamesPlayed(): Promise<void> {
    const played = Number(await storage.getItem(key));
    await storage.setItem(key, `${(played || 0) + 1}`);
  },
};
