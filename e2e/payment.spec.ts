import { cashOf, expect, test } from './journey';
import { choosePack, isPaid } from './steps/depositing';
import { asha, button } from './steps/screen';

test('a declined payment is made good with a saved card', async ({ page, world }) => {
  const sandbox = await world.start('ready-to-pay', { mobile: asha });
  const before = await cashOf(sandbox, asha);
  await choosePack(page);
  await page.getByText('PhonePe').tap();
  await button(page, 'Decline').tap();
  await button(page, 'Retry Add Cash').tap();
  expect(await cashOf(sandbox, asha)).toBe(before);

  await page.getByLabel('Enter CVV').first().fill('123');
  await button(page, 'Pay Now').tap();
  await button(page, 'Pay').tap();
  await isPaid(page);
  expect(await cashOf(sandbox, asha)).toBe(before + 100_00);
});

test('money that was taken is added once, though nobody could say so at first', async ({
  page,
  world,
}) => {
  const sandbox = await world.start('ready-to-pay', { mobile: asha });
  const before = await cashOf(sandbox, asha);
  await choosePack(page);
  await page.getByText('PhonePe').tap();
  await sandbox.turn('lose-answer', { path: '/api/juspay/updateOrderStatus' });
  await button(page, 'Pay').tap();
  await expect(page.getByText('We are checking your payment')).toBeVisible();
  await expect(button(page, 'Retry Add Cash')).toHaveCount(0);

  await page.reload();
  await expect(page.getByRole('button', { name: /^Add cash/i }).first()).toBeVisible();
  await sandbox.turn('clear-faults');
  await expect(page.getByText('Money Added: ₹100')).toBeVisible();
  expect(await cashOf(sandbox, asha)).toBe(before + 100_00);
});
