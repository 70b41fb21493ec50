import type { Page } from '@playwright/test';
import { expect, type Sandbox, test } from './journey';
import { isPaid } from './steps/depositing';
import { asha, button, comeBackOnTurn } from './steps/screen';

test.use({ permissions: ['geolocation'], geolocation: { latitude: 12.97, longitude: 77.59 } });

const addCash = (page: Page) => page.getByRole('button', { name: /^Add cash/i }).first();

/** In rupees, as the ledger holds them. */
async function pursesOf({ read }: Sandbox, mobile: string) {
  const players = await read<{ mobile: string; purses: Record<string, number> }[]>('players');
  return players.find((player) => player.mobile === mobile)?.purses;
}

test('a first deposit brings what its pack has promised', async ({ page, world }) => {
  const sandbox = await world.start('practice-player', { mobile: asha });
  await addCash(page).tap();
  await page.getByRole('radio', { name: '₹500' }).tap();
  await button(page, 'Continue • ₹500').tap();
  await page.getByText('PhonePe').tap();
  await button(page, 'Pay').tap();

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
  const portrait = { width: 360, height: 640 };
  const landscape = { width: 800, height: 360 };
  await page.setViewportSize(landscape);
  const sandbox = await world.start('your-turn', { mobile: asha });
  await sandbox.turn('configuration', {
    record: 'remote',
    fields: { is_gameplay_add_cash_visible: true },
  });
  await page.reload();
  await comeBackOnTurn(page);
  const hand = page.getByTestId(/^hand-/);
  await expect(hand).toHaveCount(13);
  const cards = () => hand.evaluateAll((all) => all.map((one) => one.dataset.testid));
  const before = await cards();
  const balance = async () =>
    Number((await addCash(page).getAttribute('aria-label'))?.replace(/\D/g, ''));
  const cash = await balance();

  await addCash(page).tap();
  await page.setViewportSize(portrait);
  await page.getByRole('button', { name: /^Continue • / }).tap();
  await page.getByText('PhonePe').tap();
  await button(page, 'Pay').tap();
  await isPaid(page);

  await page.setViewportSize(landscape);
  await comeBackOnTurn(page);
  await expect(hand).toHaveCount(13);
  expect(await cards()).toEqual(before);
  await expect.poll(balance).toBe(cash + 100);
});
