import { within } from '../within';
import { holdBattery } from './holdBattery';
import { type Battery, unknownBattery } from './types';

export type { Battery } from './types';

interface BrowserBattery extends EventTarget, Battery {}

const longestWaitMs = 1000;
const changes = ['levelchange', 'chargingchange'];

/** Some browsers have no battery to show, others never answer. */
function browserBattery(): Promise<BrowserBattery | null> {
  const { getBattery } = navigator as { getBattery?: () => Promise<BrowserBattery> };
  if (!getBattery) return Promise.resolve(null);
  return within(longestWaitMs, getBattery.call(navigator), null).catch(() => null);
}

const toBattery = ({ level, charging }: Battery): Battery => ({ level, charging });

export const readBattery = async (): Promise<Battery> =>
  toBattery((await browserBattery()) ?? unknownBattery);

export function onBatteryChange(listener: (battery: Battery) => void): () => void {
  const stop = new AbortController();
  void browserBattery().then((battery) => {
    if (!battery) return;
    const tell = () => listener(toBattery(battery));
    for (const change of changes) battery.addEventListener(change, tell, stop);
  });
  return () => stop.abort();
}

export const currentBattery = holdBattery(readBattery, onBatteryChange);
