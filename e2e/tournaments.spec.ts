/*
 * Walks one player through a tournament in the browser: a reminder, the join once it opens, and
 * the cancellation. The sandbox moves the clock and tells the balance, so both the screen and the
 * money are checked after joining and after cancelling.
 */
import { cashOf, expect, test } from './journey';
import { asha, button, tab, tapUntil } from './steps/screen';

test('a player is reminded of a tournament, takes a seat, and gives it back for the entry', async ({
  page,
  world,
}) => {
  const sandbox = await world.start('returning-player', { mobile: asha });
  const before = await cashOf(sandbox, asha);
  await tab(page, 'Tournaments').tap();
  const card = page.getByTestId('tournament').filter({ hasText: 'Night Owls' });
  // Exact names keep longer labels out, and of several matches the last in the page is tapped.
  const press = (name: string) => page.getByRole('button', { name, exact: true }).last().tap();

  await card.getByRole('button', { name: 'Remind Me' }).tap();
  await press('Proceed');
  await press('Allow');
  await press('Allow');
  await expect(card.getByText('Reminder Set')).toBeVisible();

  await sandbox.turn('clock', { minutes: 46 });
  await expect(page.getByText('Night Owls is open')).toBeVisible();
  await card.getByRole('button', { name: 'Join with ₹25' }).tap();
  await expect(card.getByText('Joined')).toBeVisible();
  // The balance is in hundredths of a rupee: ₹25 takes 2500 from it.
  expect(await cashOf(sandbox, asha)).toBe(before - 25_00);

  // So soon after the join a tap still counts as the second one on its button.
  await tapUntil(card.getByText('Night Owls'), button(page, 'Cancel Registration').last());
  await press('Cancel Registration');
  await expect(page.getByRole('button', { name: 'Join with ₹25' }).last()).toBeVisible();
  expect(await cashOf(sandbox, asha)).toBe(before);
});
