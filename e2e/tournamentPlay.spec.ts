import type { Locator, Page } from '@playwright/test';
import { card, drag } from './cards';
import { cashOf, expect, type Sandbox, test } from './journey';
import { asha, backToTable, button, tab } from './screen';

test.use({
  viewport: { width: 800, height: 360 },
  permissions: ['geolocation'],
  geolocation: { latitude: 12.97, longitude: 77.59 },
});

const deal = { closed: '13h', joker: '2c' };
const perfect = { ...deal, hand: '1s 2s 3s 4s 5h 6h 7h 9c 10c 11c 4d 5d 6d' };
const hopeless = { ...deal, hand: '1s 3s 5s 7s 9s 11s 1h 3h 5h 7h 9h 11d 13d' };

/** Lets the others play on, faster than they would, until this is to be seen. */
const playUntil = ({ turn }: Sandbox, sight: Locator) =>
  expect(async () => {
    for (let moves = 0; moves < 8 && !(await sight.isVisible()); moves++) {
      await turn('clock', { minutes: 0.025 });
    }
    await expect(sight).toBeVisible({ timeout: 100 });
  }).toPass({ timeout: 60_000, intervals: [50] });

/** Finishes two deals at the first turn, rightly or wrongly. */
async function playRound(page: Page, sandbox: Sandbox, hand: object) {
  for (let deals = 0; deals < 2; deals++) {
    await playUntil(sandbox, button(page, 'SORT'));
    await button(page, 'SORT').tap();
    await button(page, 'Closed deck').tap();
    await card(page, '13h').waitFor();
    await sandbox.turn('next-deal', { deal: hand });
    await drag(page, '13h', page.getByText('Finish Here'));
    await button(page, 'YES').tap();
    await button(page, 'DECLARE').tap();
    await button(page, 'YES').tap();
  }
}

async function enter(page: Page, sandbox: Sandbox, name: string, hand: object) {
  await tab(page, 'Tournaments').tap();
  const tournament = page.getByTestId('tournament').filter({ hasText: name });
  await tournament.getByRole('button', { name: /^Join/ }).tap();
  await expect(tournament.getByText('Joined')).toBeVisible();
  await sandbox.turn('next-deal', { deal: hand });
}

test('a player is knocked out of one tournament, wins the next, and finds the prize in the statement', async ({
  page,
  world,
}) => {
  test.slow();
  const sandbox = await world.start('returning-player', { mobile: asha });
  const before = await cashOf(sandbox, asha);

  await enter(page, sandbox, 'Table For Six', hopeless);
  await button(page, 'Okay').tap();
  await playUntil(sandbox, backToTable(page));
  await backToTable(page).tap();
  await playRound(page, sandbox, hopeless);
  await playUntil(sandbox, page.getByText('Nice Try!'));
  await button(page, 'Close').tap();
  expect(await cashOf(sandbox, asha)).toBe(before - 500);

  await enter(page, sandbox, 'Quick Fire', perfect);
  for (const answer of ['Proceed', 'Allow', 'Allow']) await button(page, answer).last().tap();
  await sandbox.turn('clock', { minutes: 20 });
  await playUntil(sandbox, backToTable(page));
  await backToTable(page).tap();
  await playRound(page, sandbox, perfect);
  await playUntil(sandbox, page.getByText('You have made it through round 1!'));
  await playRound(page, sandbox, perfect);
  await playUntil(sandbox, page.getByText('You Won ₹100'));
  await button(page, 'Close').tap();
  expect(await cashOf(sandbox, asha)).toBe(before - 500 + 10_000);

  await page.getByRole('tab', { name: 'Wallet' }).tap();
  await button(page, 'View Statement').tap();
  const entries = page.getByTestId('statement-entry');
  await expect(entries.first()).toContainText('+ ₹ 100');
  await expect(entries.nth(1)).toContainText('- ₹ 5');
});
