import { storage } from '@/platform/storage';
import { ConfigController } from '../../../foundation/config/ConfigController';
import { PARALLEL_GAME_NUDGE_PROPERTIES } from '../../../foundation/constants/tooltips';
import { Logger } from '../../../foundation/logger';

// How many nudges this device has seen, ever.

const key = PARALLEL_GAME_NUDGE_PROPERTIES.PARALLEL_GAME_NUDGE_COUNT;

/** Not a number when the count cannot be read: then nothing is known that allows another nudge. */
export async function getParallelGameNudgeCountAS(): Promise<number> {
  try {
    return Number((await storage.getItem(key)) ?? 0);
  } catch (error) {
    Logger.write('Error in getParallelGameNudgeCountAS in Vantor: ', error);
    return Number.NaN;
  }
}

export async function setParallelGameNudgeCountAS(count: number) {
  try {
    await storage.setItem(key, `${count}`);
  } catch (error) {
    Logger.write('Error in setParallelGameNudgeCountAS in Vantor: ', error);
  }
}

export const maxNudges = () => ConfigController.getParallelGameNudgeMaxCount() ?? 0;

/** The player knows by now. */
export const endNudges = () => setParallelGameNudgeCountAS(maxNudges() + 1);
