import { toPaise } from '../money';
import { cashOf, expect, test } from './journey';
import {
  asha,
  backToTable,
  button,
  comeBackOnTurn,
  onItsSide,
  openStatement,
  tab,
  upright,
} from './steps/screen';

const dayInMinutes = 24 * 60;
/** From now to one o'clock tomorrow in India, when a board has just begun. */
const minutesToNextBoard = () => {
  const indianTime = (Date.now() / 60_000 + 5.5 * 60) % dayInMinutes;
  return dayInMinutes - indianTime + 13 * 60;
};
const taxedAbove = 10_000_00;

test('a board is joined, climbed and claimed, and the money stands in the statement', async ({
  page,
  world,
}) => {
  const sandbox = await world.start('your-turn', { mobile: asha });
  await sandbox.turn('clock', { minutes: minutesToNextBoard() });
  await sandbox.turn('account', {
    mobile: asha,
    fields: { kyc: { panStatus: 4, bankStatus: 4 } },
  });
  await page.reload();
  await tab(page, 'Leaderboard').tap();
  await button(page, 'Join for free').tap();
  await expect(page.getByText('Your Rank #0')).toBeVisible();

  await page.setViewportSize(onItsSide);
  await comeBackOnTurn(page);
  await button(page, 'Leave').tap();
  await page.getByText('Leave table').tap();
  await expect(backToTable(page)).toBeHidden();
  await page.setViewportSize(upright);
  await tab(page, 'Leaderboard').tap();
  // Whoever loses has points as well, once the game is settled.
  await expect(page.getByText(/^Your Rank #[1-9]/)).toBeVisible();

  await sandbox.turn('clock', { minutes: 30 });
  await page.reload();
  await tab(page, 'Leaderboard').tap();
  const claim = page.getByRole('button', { name: /^Claim ₹/ });
  const prize = toPaise(Number((await claim.textContent())?.replace(/\D/g, '')));
  const before = await cashOf(sandbox, asha);
  await claim.tap();
  await expect(page.getByText('Congrats! You earned')).toBeVisible();
  const tax = prize > taxedAbove ? 0.3 * prize : 0;
  expect(await cashOf(sandbox, asha)).toBe(before + prize - tax);

  await button(page, 'Close').last().tap();
  const entries = await openStatement(page);
  await expect(entries.filter({ hasText: 'Leaderboard prize' }).first()).toBeVisible();
});
