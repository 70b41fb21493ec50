import type { Page } from '@playwright/test';
import { cashOf, expect, type Sandbox, test } from './journey';
import { card, drag } from './steps/cards';
import { asha, button, onItsSide, openStatement, tab } from './steps/screen';

test.use({ viewport: onItsSide });

const deal = { closed: '13h', joker: '2c' };
const perfect = { ...deal, hand: '1s 2s 3s 4s 5h 6h 7h 9c 10c 11c 4d 5d 6d' };
const hopeless = { ...deal, hand: '1s 3s 5s 7s 9s 11s 1h 3h 5h 7h 9h 11d 13d' };

const pass = ({ turn }: Sandbox, seconds: number) => turn('clock', { minutes: seconds / 60 });

/** Registers for the tournament of six that starts when it is full, and goes to its table. */
async function enter(page: Page, sandbox: Sandbox, hand: object) {
  await tab(page, 'Tournaments').tap();
  const tournament = page.getByTestId('tournament').filter({ hasText: 'Table For Six' }).first();
  await tournament.getByRole('button', { name: 'Join with ₹5' }).tap();
  await button(page, 'Okay').tap();
  await sandbox.turn('next-deal', { deal: hand });
  // The last seats are taken, and the table is drawn.
  for (const seconds of [21, 15]) await pass(sandbox, seconds);
  await tournament.getByRole('button', { name: 'Enter' }).tap();
}

/** Finishes at the first turn, rightly or wrongly. */
async function finishDeal(page: Page) {
  await expect(button(page, 'DROP')).toBeVisible();
  await button(page, 'SORT').tap();
  await button(page, 'Closed deck').tap();
  await card(page, '13h').waitFor();
  await drag(page, '13h', page.getByText('Finish Here'));
  await button(page, 'YES').tap();
  await button(page, 'DECLARE').tap();
  await button(page, 'YES').tap();
}

test('a player is knocked out of one tournament, wins the next, and finds the prize in the statement', async ({
  page,
  world,
}) => {
  const sandbox = await world.start('returning-player', { mobile: asha });
  const before = await cashOf(sandbox, asha);

  await enter(page, sandbox, hopeless);
  await finishDeal(page);
  // The others play on; the second deal goes by without a move of hers.
  await sandbox.turn('leisure', { times: 1 });
  await expect(async () => {
    for (let moves = 0; moves < 20; moves++) await pass(sandbox, 1.5);
    await expect(page.getByText('Nice Try!')).toBeVisible({ timeout: 50 });
  }).toPass({ intervals: [0] });
  await button(page, 'Close').tap();
  expect(await cashOf(sandbox, asha)).toBe(before - 5_00);

  await sandbox.turn('leisure', { times: 20 });
  await enter(page, sandbox, perfect);
  await finishDeal(page);
  await sandbox.turn('next-deal', { deal: perfect });
  await finishDeal(page);
  await expect(page.getByText('You Won ₹18', { exact: true })).toBeVisible();
  await button(page, 'Close').tap();
  expect(await cashOf(sandbox, asha)).toBe(before - 2 * 5_00 + 18_00);

  const entries = await openStatement(page);
  await expect(entries.first()).toContainText('+ ₹ 13');
  await expect(entries.nth(1)).toContainText('- ₹ 5');
});
