import type { Locator, Page } from '@playwright/test';
import { expect, test } from './journey';

const asha = '9000000001';

test.use({ viewport: { width: 800, height: 360 } });

/** Two packs are in play: a hand may hold the same card twice. */
const card = (page: Page, code: string) => page.getByTestId(`hand-${code}`).first();
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

/** Cards lie over each other: a finger finds the left edge of each. */
async function edgeOf(target: Locator) {
  const box = await target.boundingBox();
  if (!box) throw new Error('Nothing is there');
  return { x: box.x + 12, y: box.y + 30 };
}

async function select(page: Page, ...codes: string[]) {
  for (const code of codes) {
    const { x, y } = await edgeOf(card(page, code));
    await page.touchscreen.tap(x, y);
  }
}

async function drag(page: Page, code: string, target: Locator) {
  const from = await edgeOf(card(page, code));
  const to = await edgeOf(target);
  await page.mouse.move(from.x, from.y);
  await page.mouse.down();
  await page.mouse.move(to.x, to.y, { steps: 10 });
  await page.mouse.up();
}

test('a hand is arranged, finished with and declared', async ({ page, world }) => {
  await world.start('one-card-from-declaring', { mobile: asha });
  await page.getByRole('button', { name: /^Back to your table/ }).tap();
  await button(page, 'SORT').tap();
  await button(page, 'Closed deck').tap();
  await expect(card(page, '10s')).toBeVisible();

  await select(page, '4c', '4d', '4h');
  await button(page, 'GROUP').tap();
  await expect(button(page, 'GROUP')).toBeHidden();
  await select(page, '10c', '10d', '10h', '10s');
  await button(page, 'GROUP').tap();

  await drag(page, '13d', page.getByText('Finish Here'));
  await expect(page.getByText('Are you sure you want to finish?')).toBeVisible();
  await button(page, 'NO').tap();
  await expect(card(page, '13d')).toBeVisible();
  await drag(page, '13d', page.getByText('Finish Here'));
  await button(page, 'YES').tap();
  await expect(card(page, '13d')).toBeHidden();

  await button(page, 'DECLARE').tap();
  await button(page, 'YES').tap();
  await expect(page.getByText('View Results')).toBeVisible();
});

test('a card dragged to the open deck is discarded, but only by whoever has picked one', async ({
  page,
  world,
}) => {
  await world.start('your-turn', { mobile: asha });
  await page.getByRole('button', { name: /^Back to your table/ }).tap();
  const cards = page.getByTestId(/^hand-/);
  await expect(cards).toHaveCount(13);
  const [first = ''] = await cards.evaluateAll((all) => all.map((one) => one.dataset.testid ?? ''));
  const code = first.replace('hand-', '');

  await drag(page, code, button(page, 'Open deck'));
  await expect(cards).toHaveCount(13);
  await button(page, 'Closed deck').tap();
  await expect(cards).toHaveCount(14);
  await drag(page, code, button(page, 'Open deck'));
  await expect(cards).toHaveCount(13);
});
