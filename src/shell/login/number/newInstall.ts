/*
 * Remembers in storage whether the login screen has shown before; reportVisit reads the flag first
 * and sets it afterwards.
 */
import { Logger } from '@/core/logger';
import { storage } from '@/platform/storage';

const KEY = 'NEW_APP_INSTALLED';

/** True until the login screen has shown once. */
export async function getIsNewAppInstalledFlagFromAS(): Promise<boolean> {
  try {
    return !(await storage.getItem(KEY));
  } catch (error) {
    Logger.write(`Error in getIsNewAppInstalledFlagFromAS : ${error}`);
    return true;
  }
}

export async function setIsNewAppInstalledFlagFromAS(): Promise<void> {
  try {
    // The key serves as its own value, because the reader checks merely that something is there.
    await storage.setItem(KEY, KEY);
  } catch (error) {
    Logger.write(`Error in setIsNewAppInstalledFlagFromAS : ${error}`);
  }
}
