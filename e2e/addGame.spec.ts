import type { Page } from '@playwright/test';
import { expect, test } from './journey';
import { hand } from './steps/cards';
import { openPrivateTable } from './steps/openPrivateTable';
import { asha, button, comeBackOnTurn, onItsSide, ravi, tab, upright } from './steps/screen';

test.use({
  viewport: onItsSide,
  permissions: ['geolocation', 'camera', 'microphone'],
});

async function openSheet(page: Page, name: string) {
  await comeBackOnTurn(page);
  await button(page, 'Add Game').tap();
  await tab(page, name).tap();
}

test('a player in a running game takes a seat in a tournament', async ({ page, world }) => {
  await world.start('your-turn', { mobile: asha });
  await openSheet(page, 'Tournaments');
  const card = page.getByTestId('tournament').filter({ hasText: 'Quick Fire' });
  await card.getByRole('button', { name: 'Join for FREE' }).tap();
  await expect(card.getByText('Joined')).toBeVisible();
  await expect(hand(page)).toHaveCount(13);
});

test('a player in a running game comes to a friend by the code of the table', async ({
  page,
  browser,
  world,
}) => {
  const sandbox = await world.start('your-turn', { mobile: asha });
  const context = await browser.newContext({ viewport: upright });
  const friend = await context.newPage();
  await friend.goto(`${sandbox.page}/sign-in?mobile=${ravi}`);
  const code = await openPrivateTable(friend);

  await openSheet(page, 'Private Table');
  await button(page, 'Join').tap();
  await page.getByPlaceholder('EG. 123456').fill(code);
  await button(page, 'Continue').tap();
  await expect(page.getByText('Hosted by Ravi')).toBeVisible();
  await button(page, 'Join').last().tap();
  await expect(page.getByRole('tab', { name: 'Table Points' })).toHaveCount(2);
  await context.close();
});
