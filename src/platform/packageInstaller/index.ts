import { File } from 'expo-file-system';
import { startActivityAsync } from 'expo-intent-launcher';
import { askServices } from '../services/servicesHost';
import type { AppUpdate } from './types';

export type { AppUpdate } from './types';

const mayRead = 1;
const packageType = 'application/vnd.android.package-archive';

/** Fails when there is none. */
export const checkForAppUpdate = (): Promise<AppUpdate> => askServices('/app-update');

/** Hands a downloaded package to the system, which asks the player and restarts the app. */
export async function installAppUpdate(path: string): Promise<void> {
  const data = new File(path).contentUri;
  await startActivityAsync('android.intent.action.VIEW', {
    data,
    type: packageType,
    flags: mayRead,
  });
}
