import type { Page } from '@playwright/test';
import { cashOf, expect, test } from './journey';
import { hand } from './steps/cards';
import { asha, backToTable, button, onItsSide, untilTouchable } from './steps/screen';

test.use({ viewport: onItsSide });

async function endDealWithDrop(page: Page) {
  await backToTable(page).tap();
  await button(page, 'DROP').tap();
  await button(page, 'YES').tap();
}

test('the last three of a pool game share the prize to the paisa', async ({ page, world }) => {
  const sandbox = await world.start('pool-about-to-split', { mobile: asha });
  await endDealWithDrop(page);
  // A hasty thumb taps twice where SPLIT is; the others' answers may have opened the question before.
  const question = page.getByText('Split the prize money?');
  await untilTouchable(button(page, 'SPLIT').or(question).first());
  for (let taps = 0; taps < 2; taps++) await page.touchscreen.tap(760, 336);
  await button(page, 'YES').tap();
  await expect(page.getByText('You Won ₹38.58', { exact: true })).toBeVisible();
  expect(await cashOf(sandbox, asha)).toBe(500_00 - 25_00 + 38_58);
});

test('whoever is out of a pool game buys back in, and pays once though the line breaks', async ({
  page,
  world,
}) => {
  const sandbox = await world.start('eliminated-can-rejoin', { mobile: asha });
  await endDealWithDrop(page);
  await sandbox.turn('drop', { path: '/table/rejoin', times: 1 });
  await button(page, 'REJOIN').tap();
  await expect.poll(() => cashOf(sandbox, asha)).toBe(500_00 - 2 * 25_00);
  // The next deal begins at once.
  await sandbox.turn('clock', { minutes: 10 });
  await expect(hand(page)).toHaveCount(13);
  expect(await cashOf(sandbox, asha)).toBe(500_00 - 2 * 25_00);
});
