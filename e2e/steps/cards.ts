import type { Locator, Page } from '@playwright/test';
import { atRest, button } from './screen';

export const hand = (page: Page) => page.getByTestId(/^hand-/);

/** Two packs are in play: a hand may hold the same card twice. */
export const card = (page: Page, code: string) => page.getByTestId(`hand-${code}`).first();

/** Cards lie over each other: a finger finds the left edge of each. */
async function edgeOf(target: Locator) {
  const { x, y } = await atRest(target);
  return { x: x + 12, y: y + 30 };
}

export async function select(page: Page, ...codes: string[]) {
  for (const code of codes) {
    const { x, y } = await edgeOf(card(page, code));
    await page.touchscreen.tap(x, y);
  }
}

export async function drag(page: Page, code: string, target: Locator, steps = 10) {
  const to = await edgeOf(target);
  const from = await edgeOf(card(page, code));
  await page.mouse.move(from.x, from.y);
  await page.mouse.down();
  await page.mouse.move(to.x, to.y, { steps });
  await page.mouse.up();
}

/** Brings the hand of the situation "one-card-from-declaring" into its melds; the king of diamonds is left over. */
export async function arrangeWinningHand(page: Page) {
  await button(page, 'SORT').tap();
  await button(page, 'Closed deck').tap();
  await card(page, '10s').waitFor();
  await select(page, '4c', '4d', '4h');
  await button(page, 'GROUP').tap();
  await button(page, 'GROUP').waitFor({ state: 'hidden' });
  await select(page, '10c', '10d', '10h', '10s');
  await button(page, 'GROUP').tap();
}
