import { setTimeout as sleep } from 'node:timers/promises';
import type { Locator, Page } from '@playwright/test';
import { DOUBLE_TAP_REACH, READING_MS, type Tap } from '../src/foundation/hastyTaps';

type Spot = Pick<Tap, 'x' | 'y'>;

export async function middleOf(target: Locator): Promise<Spot> {
  const box = await target.boundingBox();
  if (!box) throw new Error(`Nothing is to be seen of ${target}`);
  return { x: box.x + box.width / 2, y: box.y + box.height / 2 };
}

const lastTaps = new WeakMap<Page, Spot>();
let isKept = false;

/**
 * What has just come where the last tap was takes a quick one for the second of a double tap. Players look
 * at it first, and from now on all journeys do.
 */
export function keepPlayersPace(page: Page): void {
  if (isKept) return;
  isKept = true;
  const everyLocator: Locator = Object.getPrototypeOf(page.locator('html'));
  const { tap, dblclick } = everyLocator;
  const lookAt = async (target: Locator, timeout?: number) => {
    // Scrolls to it, and waits until it can be touched.
    await tap.call(target, { trial: true, timeout });
    const spot = await middleOf(target);
    const last = lastTaps.get(target.page());
    lastTaps.set(target.page(), spot);
    const isClose = last && Math.hypot(spot.x - last.x, spot.y - last.y) < 2 * DOUBLE_TAP_REACH;
    if (isClose) await sleep(READING_MS);
  };
  everyLocator.tap = async function (this: Locator, options) {
    if (!options?.trial) await lookAt(this, options?.timeout);
    return tap.call(this, options);
  };
  everyLocator.dblclick = async function (this: Locator, options) {
    await lookAt(this, options?.timeout);
    return dblclick.call(this, options);
  };
}
