import { toPaise } from '../money';
import { cashOf, expect, test } from './journey';
import { arrangeWinningHand, drag, hand } from './steps/cards';
import { asha, backToTable, button, onItsSide, playButtons } from './steps/screen';

test.use({ viewport: onItsSide });

test('a win is shown and paid, the next deal follows, and whoever leaves pays for the drop alone', async ({
  page,
  world,
}) => {
  // Two deals, with everybody's time to declare and the pause between them.
  const sandbox = await world.start('one-card-from-declaring', { mobile: asha });
  await backToTable(page).tap();
  await arrangeWinningHand(page);
  await drag(page, '13d', page.getByText('Finish Here'));
  await button(page, 'YES').tap();
  await button(page, 'DECLARE').tap();
  await sandbox.turn('next-deal', { deal: {} });
  await button(page, 'YES').tap();

  const outcome = page.getByText(/^You Won ₹[\d.]+$/);
  await expect(outcome).toBeVisible();
  const won = toPaise(Number((await outcome.textContent())?.replace('You Won ₹', '')));
  expect(won).toBeGreaterThan(0);

  await expect(page.getByText(/^Game will start in/)).toBeVisible();
  await expect(button(page, 'DROP')).toBeVisible();
  await expect(hand(page)).toHaveCount(13);
  await button(page, 'Leave').tap();
  await expect(page.getByText('If you leave now you will be dropped by 20 points.')).toBeVisible();
  await page.getByText('Leave table').tap();

  await expect(playButtons(page).first()).toBeVisible();
  await expect(backToTable(page)).toBeHidden();
  const drop = 20_00;
  await expect.poll(() => cashOf(sandbox, asha)).toBe(500_00 + won - drop);
});
