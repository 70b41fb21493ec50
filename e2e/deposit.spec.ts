import type { Page } from '@playwright/test';
import { expect, pursesOf, test } from './journey';
import { hand } from './steps/cards';
import { isPaid } from './steps/depositing';
import { asha, button, comeBackOnTurn, onItsSide, upright } from './steps/screen';

const addCash = (page: Page) => page.getByRole('button', { name: /^Add cash/i }).first();

test('a first deposit brings what its pack has promised', async ({ page, world }) => {
  const sandbox = await world.start('practice-player', { mobile: asha });
  await addCash(page).tap();
  await page.getByRole('radio', { name: '₹500' }).tap();
  await button(page, 'Continue • ₹500').tap();
  await page.getByText('PhonePe').tap();
  await button(page, 'Pay').tap();

  await expect(page.getByRole('log')).toContainText('₹ 500 Successfully Added');
  await isPaid(page);
  await expect(page.getByRole('button', { name: '₹10 Extra Cash' })).toBeVisible();
  expect(await pursesOf(sandbox, asha)).toMatchObject({ deposits: 510, bonus: 50 });

  await page.getByRole('button', { name: '₹50 Bonus' }).tap();
  await button(page, 'VIEW BONUS').tap();
  await expect(page.getByText('Bonus History')).toBeVisible();
  await page.goBack();
  await isPaid(page);
});

test('four taps bring money to the table, where the hand is as it was', async ({ page, world }) => {
  await page.setViewportSize(onItsSide);
  const sandbox = await world.start('your-turn', { mobile: asha });
  await sandbox.turn('configuration', {
    record: 'remote',
    fields: { is_gameplay_add_cash_visible: true },
  });
  await page.reload();
  await comeBackOnTurn(page);
  await expect(hand(page)).toHaveCount(13);
  const cards = () => hand(page).evaluateAll((all) => all.map((one) => one.dataset.testid));
  const before = await cards();
  const balance = async () =>
    Number((await addCash(page).getAttribute('aria-label'))?.replace(/\D/g, ''));
  const cash = await balance();

  await addCash(page).tap();
  await page.setViewportSize(upright);
  await page.getByRole('button', { name: /^Continue • / }).tap();
  await page.getByText('PhonePe').tap();
  await button(page, 'Pay').tap();
  await isPaid(page);

  await page.setViewportSize(onItsSide);
  await comeBackOnTurn(page);
  await expect(hand(page)).toHaveCount(13);
  expect(await cards()).toEqual(before);
  await expect.poll(balance).toBe(cash + 100);
});
