import { recordServiceEvent } from '../services/servicesHost';

type Properties = Record<string, unknown>;

export type ProductAnalytics = ReturnType<typeof createProductAnalytics>;

/** A client of the service that learns how players use the app. An empty token leaves it off. */
export function createProductAnalytics(token: string) {
  let user: string | null = null;
  let superProperties: Properties = {};

  const record = (name: string, properties: unknown) => {
    if (token) recordServiceEvent('productAnalytics', { name, properties, user });
  };

  return {
    init: async (): Promise<void> => {},

    /** Super properties travel with every event; the event's own come first. */
    track(name: string, properties: unknown): void {
      const isRecord = typeof properties === 'object' && properties !== null;
      record(name, isRecord ? { ...superProperties, ...properties } : properties);
    },

    registerSuperProperties(properties: Properties): void {
      superProperties = { ...superProperties, ...properties };
    },

    identify(id: string): void {
      user = id;
    },

    setProfileProperty: (name: string, value: unknown): void =>
      record('$profile', { [name]: value }),

    reset(): void {
      user = null;
      superProperties = {};
    },
  };
}
