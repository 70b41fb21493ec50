import type { Page } from '@playwright/test';
import { expect, test } from './journey';
import { asha, button, comeBackOnTurn, ravi, tab } from './steps/screen';

const onItsSide = { width: 800, height: 360 };
const upright = { width: 360, height: 640 };

test.use({
  viewport: onItsSide,
  permissions: ['geolocation', 'camera', 'microphone'],
  geolocation: { latitude: 12.97, longitude: 77.59 },
});

const hand = (page: Page) => page.getByTestId(/^hand-/);
const stakes = (page: Page) => page.getByTestId('stake').filter({ visible: true });

async function openSheet(page: Page, name: string) {
  await comeBackOnTurn(page);
  await button(page, 'Add Game').tap();
  await tab(page, name).tap();
}

/** Opens a private table in the lobby and reads the code for friends. */
async function openPrivateTable(page: Page): Promise<string> {
  await tab(page, 'Private Tables').tap();
  await stakes(page).getByRole('button', { name: 'Create' }).first().tap();
  await expect(page.getByText('Turn your phone')).toBeVisible();
  await page.setViewportSize(onItsSide);
  await page
    .getByRole('button', { name: /Invite/ })
    .first()
    .tap();
  return (await button(page, 'Copy').innerText()).trim();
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
  const context = await browser.newContext({
    viewport: upright,
    permissions: ['geolocation', 'camera', 'microphone'],
  });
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
