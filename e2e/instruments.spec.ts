import { cashOf, expect, test } from './journey';
import { choosePack, isPaid } from './steps/depositing';
import { asha, button } from './steps/screen';

test('a new card pays, is saved, and pays again with its code alone', async ({ page, world }) => {
  const sandbox = await world.start('returning-player', { mobile: asha });
  const before = await cashOf(sandbox, asha);
  await choosePack(page);
  await button(page, '+ Add new card').tap();
  await page.getByLabel('Card Number').fill('4111111111111111');
  await page.getByLabel('Name on Card').fill('Asha Rao');
  await page.getByLabel('Valid Thru (MM/YY)').pressSequentially('1250');
  await page.getByLabel('Enter CVV').fill('123');
  await button(page, 'Continue').tap();
  await button(page, 'Pay').tap();
  await isPaid(page);

  await button(page, 'View All Games').tap();
  await choosePack(page);
  await page.getByLabel('Enter CVV').first().fill('123');
  await button(page, 'Pay Now').tap();
  await button(page, 'Pay').tap();
  await isPaid(page);
  expect(await cashOf(sandbox, asha)).toBe(before + 200_00);
});

test('a UPI id is completed, checked and paid with, and is offered the next time', async ({
  page,
  world,
}) => {
  const sandbox = await world.start('returning-player', { mobile: asha });
  const before = await cashOf(sandbox, asha);
  await choosePack(page);
  await button(page, 'Pay with registered UPI ID').tap();
  await page.getByLabel('Enter UPI ID').pressSequentially('asha@ok');
  await button(page, 'asha@okicici').tap();
  await button(page, 'Continue').tap();
  await button(page, 'Pay').tap();
  await isPaid(page);

  await button(page, 'View All Games').tap();
  await choosePack(page);
  await page.getByText('asha@okicici').tap();
  await button(page, 'Pay').tap();
  await isPaid(page);
  expect(await cashOf(sandbox, asha)).toBe(before + 200_00);
});

test('a wallet is linked with a code, after a wrong one, and pays', async ({ page, world }) => {
  const sandbox = await world.start('returning-player', { mobile: asha });
  const before = await cashOf(sandbox, asha);
  await choosePack(page);
  await page.getByRole('button', { name: /^PAYTM/ }).tap();
  await button(page, 'Confirm').tap();
  const code = page.getByLabel('Enter OTP');
  await code.fill('000001');
  await button(page, 'Link Wallet').tap();
  await expect(page.getByText('Incorrect OTP. Please try again.')).toBeVisible();
  const messages = await sandbox.read<{ text: string }[]>('sms');
  await code.fill(messages.at(-1)?.text ?? '');
  await button(page, 'Link Wallet').tap();

  await page.getByRole('button', { name: 'PAYTM (₹2000)' }).tap();
  await button(page, 'Pay').tap();
  await isPaid(page);
  expect(await cashOf(sandbox, asha)).toBe(before + 100_00);
});

test('who is invited to secure a card earns the reward with one rupee', async ({ page, world }) => {
  const sandbox = await world.start('card-to-secure', { mobile: asha });
  const before = await cashOf(sandbox, asha);
  await page.getByRole('button', { name: /^Choose card to secure/i }).tap();
  await page.getByLabel('Enter CVV').fill('123');
  await button(page, 'Pay now').tap();
  await button(page, 'Pay').tap();
  await expect(page.getByRole('heading', { name: 'Security upgrade successful' })).toBeVisible();
  await expect(page.getByRole('button', { name: '₹50 Bonus' })).toBeVisible();
  expect(await cashOf(sandbox, asha)).toBe(before + 1_00);
});
