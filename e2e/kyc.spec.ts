import type { Page } from '@playwright/test';
import { expect, test } from './journey';
import { asha, button, tab, tapUntil } from './steps/screen';
import { sendCard } from './steps/sendCard';
import { confirmByCode } from './steps/withdrawing';

const toWithdrawals = async (page: Page) => {
  await tab(page, 'Wallet').tap();
  await button(page, 'Withdraw').tap();
};

async function addUpiId(page: Page, name: string) {
  await page.getByPlaceholder('e.g. someone@bank').fill(name);
  await button(page, '@okaxis').tap();
  await button(page, 'Verify UPI ID').dblclick();
}

test('a player proves who they are, adds a UPI id and takes their winnings', async ({
  page,
  world,
}) => {
  const sandbox = await world.start('returning-player', { mobile: asha });
  await toWithdrawals(page);
  await button(page, 'Verify KYC Now').tap();
  await tapUntil(button(page, 'Upload'), button(page, 'Choose from gallery'));
  await sendCard(page, sandbox, 'pan-asha', { isAsked: true });
  await button(page, 'Confirm PAN Details').dblclick();
  await button(page, 'Add').tap();
  await button(page, 'UPI').tap();
  await addUpiId(page, 'asha');
  await expect(page.getByText('Great! Your KYC is complete')).toBeVisible();

  await button(page, 'Withdraw Now').tap();
  await page.getByLabel(/^Enter Amount/).fill('1000');
  await button(page, 'Withdraw Now').tap();
  await confirmByCode(page, sandbox);
  await expect(page.getByText('asha@okaxis').last()).toBeVisible();
});

test('after two refused cards a player types what stands on the third', async ({ page, world }) => {
  const sandbox = await world.start('returning-player', { mobile: asha });
  await page.goto(`${sandbox.app}/dl/profile/kyc`);
  await tapUntil(button(page, 'Upload'), button(page, 'Choose from gallery'));
  for (const isAsked of [true, false]) {
    await sendCard(page, sandbox, 'pan-blurred', { isAsked });
    await expect(page.getByText(/^We could not read your card/)).toBeVisible();
    await button(page, 'Retake Image').tap();
  }
  await sendCard(page, sandbox, 'pan-blurred');
  // Who is quick types before the keyboard has opened for the first field.
  await page.getByLabel('PAN Number').pressSequentially('ABCPR1234F', { delay: 20 });
  await page.getByLabel('Name', { exact: true }).fill('Asha Rao');
  await page.getByRole('button', { name: /^Date Of Birth/ }).tap();
  await page.locator('input[type=date]').fill('1990-01-31');
  await button(page, 'OK').tap();
  await button(page, 'Save Details').tap();
  await button(page, 'Confirm PAN Details').tap();
  await expect(page.getByText('Your PAN verification is in progress')).toBeVisible();
  await sandbox.turn('clock', { minutes: 1 });
  await page.reload();
  await expect(page.getByText(/^Your PAN details are verified/)).toBeVisible();
});

test('a player whose bank is down has the money sent to a new UPI id', async ({ page, world }) => {
  const sandbox = await world.start('verified-player', { mobile: asha });
  await sandbox.turn('payout-downtime', { isImpsDown: true });
  await toWithdrawals(page);
  await page.getByLabel(/^Enter Amount/).fill('2000');
  await button(page, 'Change').tap();
  await button(page, 'Add new UPI Account').tap();
  await addUpiId(page, 'rao');
  await button(page, 'rao@okaxis').tap();
  await button(page, 'Withdraw Now').tap();
  await confirmByCode(page, sandbox);
  await expect(page.getByText('rao@okaxis').last()).toBeVisible();
});
