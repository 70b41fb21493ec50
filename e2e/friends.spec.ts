import type { Page } from '@playwright/test';
import { expect, test } from './journey';
import { openPrivateTable } from './steps/openPrivateTable';
import { asha, backToTable, button, onItsSide, ravi, tab, tapTwice, upright } from './steps/screen';

test.use({
  viewport: onItsSide,
  permissions: ['geolocation', 'camera', 'microphone'],
});

const onCamera = (page: Page, name: string) => page.getByRole('img', { name: `${name} on camera` });

test('friends at a private table see each other, and each decides what to hear and show', async ({
  page,
  browser,
  world,
}) => {
  const sandbox = await world.start('friends-at-a-table', { mobile: asha });
  const context = await browser.newContext();
  const friend = await context.newPage();
  await friend.goto(`${sandbox.page}/sign-in?mobile=${ravi}`);
  for (const player of [page, friend]) await backToTable(player).tap();
  await expect(onCamera(page, 'Ravi')).toBeVisible();
  await expect(onCamera(friend, 'Asha')).toBeVisible();

  await page.getByRole('button', { name: 'Menu' }).tap();
  await page.getByText('Settings', { exact: true }).tap();
  const camera = page.getByRole('switch', { name: 'camera' });
  const microphone = page.getByRole('switch', { name: 'microphone' });
  await camera.first().tap();
  await expect(onCamera(friend, 'Asha')).toBeHidden();
  await microphone.last().tap();
  await expect(microphone.last()).not.toBeChecked();

  await friend.goto('about:blank');
  await expect(camera.last()).toBeDisabled();
  await friend.goto(sandbox.app);
  await backToTable(friend).tap();
  await expect(camera.last()).toBeChecked();
  await expect(microphone.last()).toBeEnabled();
  await expect(microphone.last()).not.toBeChecked();
  await context.close();
});

test('whoever allows no camera and no microphone hears why once, and plays on', async ({
  page,
  context,
  world,
}) => {
  await context.clearPermissions();
  await context.grantPermissions(['geolocation']);
  await world.start('friends-at-a-table', { mobile: asha });
  await backToTable(page).tap();
  await page.getByRole('button', { name: 'Proceed' }).tap();
  const settings = page.getByRole('dialog', { name: 'App permissions' });
  await settings.getByRole('button', { name: 'Done' }).tap();
  await expect(settings).toBeHidden();

  await page.reload();
  await backToTable(page).tap();
  await page.getByRole('button', { name: 'Menu' }).tap();
  await page.getByText('Settings', { exact: true }).tap();
  for (const name of ['camera', 'microphone']) {
    await expect(page.getByRole('switch', { name }).first()).not.toBeChecked();
  }
});

test('a friend comes to a private table by its code', async ({ page, browser, world }) => {
  await page.setViewportSize(upright);
  const sandbox = await world.start('returning-player', { mobile: asha });
  const code = await openPrivateTable(page);
  await button(page, 'Close').tap();

  const context = await browser.newContext({ viewport: upright });
  const friend = await context.newPage();
  await friend.goto(`${sandbox.page}/sign-in?mobile=${ravi}`);
  await tab(friend, 'Private Tables').tap();
  await button(friend, 'Join').tap();
  await friend.getByPlaceholder('EG. 123456').fill(code);
  await tapTwice(button(friend, 'Continue'), 'Hosted by Asha');
  await expect(friend.getByText('Hosted by Asha')).toBeVisible();
  await button(friend, 'Join').last().tap();
  await expect(onCamera(page, 'Ravi')).toBeVisible();
  await context.close();
});
