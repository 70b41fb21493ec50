import type { Page } from '@playwright/test';
import { expect, test } from './journey';
import { asha, backToTable, button, ravi, tab } from './steps/screen';

const onItsSide = { width: 800, height: 360 };
const upright = { width: 360, height: 640 };

test.use({
  viewport: onItsSide,
  permissions: ['geolocation', 'camera', 'microphone'],
  geolocation: { latitude: 12.97, longitude: 77.59 },
});

const hand = (page: Page) => page.getByTestId(/^hand-/);
const stakes = (page: Page) => page.getByTestId('stake').filter({ visible: true });

const patience = { timeout: 5000 };

/** Opens the sheet, which closes whenever it is the player's turn. */
async function openSheet(page: Page, name: string) {
  const sheet = tab(page, name);
  if (!(await sheet.isVisible())) await button(page, 'Add Game').tap(patience);
  await sheet.tap(patience);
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
  await backToTable(page).tap();
  await expect(hand(page)).toHaveCount(13);
  const card = page.getByTestId('tournament').filter({ hasText: 'Quick Fire' });
  await expect(async () => {
    await openSheet(page, 'Tournaments');
    const join = card.getByRole('button', { name: 'Join for FREE' });
    if (await join.isVisible()) await join.tap(patience);
    await expect(card.getByText('Joined')).toBeVisible(patience);
  }).toPass();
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

  await backToTable(page).tap();
  await expect(hand(page)).toHaveCount(13);
  const tables = page.getByRole('tab', { name: 'Table Points' });
  await expect(async () => {
    await openSheet(page, 'Private Table');
    if (!(await button(page, 'Continue').isVisible())) {
      await button(page, 'Join').tap(patience);
    }
    await page.getByPlaceholder('EG. 123456').fill(code, patience);
    await button(page, 'Continue').tap(patience);
    await expect(page.getByText('Hosted by Ravi')).toBeVisible(patience);
    await button(page, 'Join').last().tap(patience);
    await expect(tables).toHaveCount(2, { timeout: 15_000 });
  }).toPass();
  await context.close();
});
