import { recordServiceEvent } from '../services/servicesHost';

export interface Trace {
  putAttribute(name: string, value: string): void;
  putMetric(name: string, value: number): void;
  incrementMetric(name: string, step: number): void;
  /** Sends the trace with the time since its start. */
  stop(): Promise<void>;
}

export async function startTrace(name: string): Promise<Trace> {
  const startedAt = Date.now();
  const attributes = new Map<string, string>();
  const metrics = new Map<string, number>();
  return {
    putAttribute: (key, value) => void attributes.set(key, value),
    putMetric: (key, value) => void metrics.set(key, value),
    incrementMetric: (key, step) => void metrics.set(key, (metrics.get(key) ?? 0) + step),
    stop: async () =>
      recordServiceEvent('performance', {
        name,
        properties: {
          durationMs: Date.now() - startedAt,
          attributes: Object.fromEntries(attributes),
          metrics: Object.fromEntries(metrics),
        },
      }),
  };
}
