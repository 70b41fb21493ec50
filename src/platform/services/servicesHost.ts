import { onAppStateChange } from '@/platform/appState';
import { buildConfig } from '../build';

// While the app starts, a slow phone may look at an answer long after it has come.
const timeoutMs = 15_000;
const longestLine = 500;

interface ServiceEvent {
  name: string;
  properties?: unknown;
  /** The player as this service knows them; null before a login. */
  user?: string | null;
}

/** Asks the outside services and gives the reply's `data`; rejects when no good answer comes. */
export async function askServices<Data>(path: string, body?: object): Promise<Data> {
  const stop = new AbortController();
  const timer = setTimeout(() => stop.abort(), timeoutMs);
  try {
    const response = await fetch(`${buildConfig.hosts.services}${path}`, {
      method: body ? 'POST' : 'GET',
      headers: body && { 'content-type': 'application/json' },
      body: body && JSON.stringify(body),
      signal: stop.signal,
    });
    const reply = await response.json();
    if (!response.ok || !reply.status?.success) {
      throw new Error(`${path} was refused with status ${response.status}`);
    }
    return reply.data;
  } finally {
    clearTimeout(timer);
  }
}

let line: Promise<unknown> = Promise.resolve();
let waiting = 0;

/** Sends in the order of the calls. A service that is down costs its reports, never the app. */
export function tellServices(path: string, body: object): void {
  if (waiting >= longestLine) return;
  waiting += 1;
  line = line
    .then(() => askServices(path, body))
    .catch(() => {})
    .finally(() => {
      waiting -= 1;
    });
}

const gatherMs = 2000;
const gathered = new Map<string, ServiceEvent[]>();

function sendGathered(): void {
  for (const [service, events] of gathered) tellServices(`/events/${service}`, { events });
  gathered.clear();
}

/** Events travel together, for each request keeps a phone's radio awake. */
export function recordServiceEvent(service: string, event: ServiceEvent): void {
  if (gathered.size === 0) setTimeout(sendGathered, gatherMs);
  gathered.set(service, [...(gathered.get(service) ?? []), event]);
}

// A phone may end an app that nobody looks at.
onAppStateChange((activity) => {
  if (activity !== 'active') sendGathered();
});
