import type { Page } from '@playwright/test';
import { cashOf, expect, type Sandbox, test } from './journey';
import { choosePack, isPaid } from './steps/depositing';
import { asha, button, tab } from './steps/screen';
import { signUp } from './steps/signingUp';

test.use({ permissions: ['geolocation', 'clipboard-read', 'clipboard-write'] });

async function enterAsFriend(friend: Page, sandbox: Sandbox) {
  await expect(friend.getByText('Referral code applied')).toBeVisible();
  await signUp(friend, sandbox);
  await friend.keyboard.type('Meena');
  await friend.keyboard.press('Enter');
  await button(friend, "Let's Play").tap();
  // The welcome gift.
  await friend.getByText('Later', { exact: true }).tap();
}

test('a friend follows the link of a player, and their first deposit rewards both', async ({
  page,
  browser,
  world,
}) => {
  const sandbox = await world.start('returning-player', { mobile: asha });
  const before = await cashOf(sandbox, asha);
  await tab(page, 'Referral').tap();
  await button(page, 'Copy link').tap();
  await expect(page.getByText('Referral Link copied!')).toBeVisible();
  const link = await page.evaluate(() => navigator.clipboard.readText());

  const context = await browser.newContext();
  const friend = await context.newPage();
  await friend.goto(link);
  await enterAsFriend(friend, sandbox);
  await choosePack(friend);
  await friend.getByText('PhonePe').tap();
  await button(friend, 'Pay').tap();
  await isPaid(friend);
  await friend.goto(sandbox.app);
  await tab(friend, 'Referral').tap();
  await expect(friend.getByText('You won ₹100, earn ₹1,900 more. Hurry!')).toBeVisible();
  await context.close();

  await page.reload();
  await tab(page, 'Referral').tap();
  await page.getByText('My Invites').last().tap();
  await expect(page.getByText('You won ₹150, earn ₹5,850 more. Hurry!')).toBeVisible();
  expect(await cashOf(sandbox, asha)).toBe(before + 50_00);
});
