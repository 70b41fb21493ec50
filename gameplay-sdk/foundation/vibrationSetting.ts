import { storage } from '@/platform/storage';
import { GameplaySettingKeys } from './constants/settings';
import { Logger } from './logger';

/** Whether the phone vibrates at the player's turn: yes, until they have switched it off. */
export async function getDefaultVibrationSetting(): Promise<boolean> {
  try {
    const stored = await storage.getItem(GameplaySettingKeys.vibrateEnabledByUser);
    return !stored || stored === 'true';
  } catch (error) {
    Logger.write('Error in getDefaultVibrationSetting(SDK): ', error);
    return false;
  }
}
