import type { Page } from '@playwright/test';
import { cashOf, expect, test } from './journey';
import {
  asha,
  backToTable,
  button,
  comeBackOnTurn,
  onItsSide,
  playButtons,
  tab,
  tapPlay,
} from './steps/screen';

const lobby = (page: Page) => tab(page, 'Games');

test('who has too little for a seat hears how much is missing, and can add it', async ({
  page,
  world,
}) => {
  const sandbox = await world.start('low-balance');
  await sandbox.turn('account', {
    mobile: asha,
    fields: { appConfig: { isUpdatedGameitemsPlayButtonEnabled: true } },
  });
  await page.goto(`${sandbox.page}/sign-in?mobile=${asha}`);

  await tapPlay(page);
  await expect(page.getByText('Add another ₹15 to join it.', { exact: false })).toBeVisible();
  await button(page, 'Add Cash').tap();
  await expect(page.getByRole('heading', { name: 'Add Cash', exact: true })).toBeVisible();
});

test('who has no name yet chooses one and goes on to the table', async ({ page, world }) => {
  const sandbox = await world.start('returning-player');
  await sandbox.turn('account', { mobile: asha, fields: { displayName: '9XX000XX0X' } });
  await page.goto(`${sandbox.page}/sign-in?mobile=${asha}`);
  // Was to choose one at the login already, and left.
  await tapPlay(page);
  await expect(page.getByTestId('display-name')).toBeFocused();
  await page.keyboard.type('Ravi');
  await page.keyboard.press('Enter');
  await expect(page.getByText('already taken')).toBeVisible();
  await page.keyboard.type(' K');
  await page.keyboard.press('Enter');
  await expect(lobby(page)).toBeHidden();
});

test('where the law bars play for money, the player hears it and can still practise', async ({
  page,
  world,
}) => {
  const sandbox = await world.start('banned-state');
  await sandbox.turn('account', {
    mobile: asha,
    fields: { appConfig: { locationPermissionNewUIEnabled: true } },
  });
  await page.goto(`${sandbox.page}/sign-in?mobile=${asha}`);

  const notice = page.getByText('residents of Karnataka are not allowed', { exact: false });
  await tapPlay(page);
  await expect(notice).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(notice).toBeHidden();
  await tapPlay(page);
  await page.getByRole('button', { name: 'Go to Home page' }).tap();
  await expect(notice).toBeHidden();

  await playButtons(page).last().tap();
  await expect(lobby(page)).toBeHidden();
});

test('an account that plays on another device is told, and the lobby stays', async ({
  page,
  context,
  world,
}) => {
  const sandbox = await world.start('returning-player', { mobile: asha });
  await tapPlay(page);
  await expect(lobby(page)).toBeHidden();
  await page.keyboard.press('Escape');
  await expect(lobby(page)).toBeVisible();

  const other = await context.newPage();
  await other.goto(sandbox.app);
  await backToTable(other).tap();
  await expect(lobby(other)).toBeHidden();

  const notice = page.getByText('You are playing in another window');
  await expect(notice).toBeVisible();
  await page.getByRole('button', { name: 'Confirm' }).tap();
  await expect(notice).toBeHidden();
  await expect(lobby(page)).toBeVisible();
});

test('a second table whose answer stays out comes up by itself, and is paid once', async ({
  page,
  world,
}) => {
  const sandbox = await world.start('your-turn', { mobile: asha });
  await page.setViewportSize(onItsSide);
  await comeBackOnTurn(page);
  const before = await cashOf(sandbox, asha);
  await sandbox.turn('hold-answer', { path: '/table/joinTable', ms: 600_000 });
  await button(page, 'Add Game').tap();
  await playButtons(page).first().tap();
  await expect(page.getByRole('tab', { name: 'Table Points' })).toHaveCount(2);
  expect(await cashOf(sandbox, asha)).toBe(before - 20_00);
});
