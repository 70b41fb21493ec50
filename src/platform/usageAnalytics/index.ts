import { recordServiceEvent } from '../services/servicesHost';

let user: string | null = null;

const record = async (name: string, properties: object): Promise<void> =>
  recordServiceEvent('usageAnalytics', { name, properties, user });

/** Counts screens and purchases for the whole app. */
export const usageAnalytics = {
  setUserId: async (id: string): Promise<void> => {
    user = id;
  },
  logPurchase: (purchase: { currency: string; value: number }) => record('purchase', purchase),
  logScreenView: (screen: { screen_name: string; screen_class: string }) =>
    record('screen_view', screen),
};
