/*
 * Persists a single reminder time as a string under one key; failed reads and writes are logged,
 * not thrown.
 */
import { Logger } from '@/core/logger';
import { storage } from '@/platform/storage';

const key = 'WOW_REMINDER';

/** Until when the player wants to be reminded. */
export async function getASWowReminder(): Promise<number> {
  try {
    // Nothing stored gives 0, the same as a failed read.
    return Number((await storage.getItem(key)) ?? 0);
  } catch (error) {
    Logger.write('Error in getASWowReminder : ', error);
    return 0;
  }
}

export async function setASWowReminder(until: number): Promise<void> {
  try {
    await storage.setItem(key, `${until}`);
  } catch (error) {
    Logger.write('Error in setASWowReminder : ', error);
  }
}

export const removeASWowReminder = (): Promise<void> => storage.removeItem(key);
