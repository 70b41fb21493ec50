import { askServices } from '../services/servicesHost';
import { showToast } from '../toast/index.web';
import type { AppUpdate } from './types';

export type { AppUpdate } from './types';

const toastMs = 3000;

/** Fails when there is none. */
export const checkForAppUpdate = (): Promise<AppUpdate> => askServices('/app-update');

export async function installAppUpdate(_path: string): Promise<void> {
  const message = 'A browser cannot install the app';
  showToast(message, toastMs);
  throw new Error(message);
}
