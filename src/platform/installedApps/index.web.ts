import { type InstalledApp, knownUpiApps } from './upiApps';

const installed = 6;

/** The drawn phone has the first few; the payment gateway answers in their place. */
export const listUpiApps = async (): Promise<InstalledApp[]> => knownUpiApps.slice(0, installed);
