import { askServices } from '../services/servicesHost';
import { showToast } from '../toast/index.web';
import type { AppUpdate } from './types';

export type { AppUpdate } from './types';

const toastMs = 3000;

/** Fails when there is none. */
export const checkForAppUpdate = (): Promise<AppUpdate> => askServices('/app-update');

/** Tells the player that this is a matter for phones. */
export async function installAppUpdate(_path: string): Promise<void> {
  showToast('A browser cannot install the app', toastMs);
}
