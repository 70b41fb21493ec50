/*
 * Asks after all known apps at once and keeps the installed ones, in the list's order.
 */
import { isAppInstalled } from '../sharing';
import { type InstalledApp, knownUpiApps } from './upiApps';

export async function listUpiApps(): Promise<InstalledApp[]> {
  const found = await Promise.all(knownUpiApps.map((app) => isAppInstalled(app.packageName)));
  return knownUpiApps.filter((_app, at) => found[at]);
}
