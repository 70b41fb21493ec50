import { recordServiceEvent } from '../services/servicesHost';

interface AttributionOptions {
  devKey: string;
  isDebug: boolean;
}

let isStarted = false;
let currency: string | undefined;

/** Learns which campaign brought the player. An empty key leaves the service off. */
export const attribution = {
  async start({ devKey }: AttributionOptions): Promise<string> {
    isStarted = devKey !== '';
    return isStarted ? 'started' : 'off';
  },

  setCurrencyCode(code: string): void {
    currency = code;
  },

  logEvent(name: string, values: Record<string, unknown>): void {
    if (!isStarted) return;
    recordServiceEvent('attribution', { name, properties: { ...values, currency } });
  },

  updateServerUninstallToken(token: string): void {
    if (isStarted)
      recordServiceEvent('attribution', { name: '$uninstallToken', properties: { token } });
  },
};
