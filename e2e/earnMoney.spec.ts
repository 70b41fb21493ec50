import { cashOf, expect, pursesOf, type Sandbox, test } from './journey';
import { asha, button, comeBackOnTurn, onItsSide, openEarnMoney, tab } from './steps/screen';

const hour = 60;

const bonusOf = async (sandbox: Sandbox) => (await pursesOf(sandbox, asha)).bonus;

test('a mission whose claim was never answered is paid once, and the player sees it', async ({
  page,
  world,
}) => {
  const sandbox = await world.start('returning-player', { mobile: asha });
  await openEarnMoney(page);
  await expect(button(page, 'Verify Now')).toBeVisible();
  await sandbox.turn('account', {
    mobile: asha,
    fields: { kyc: { panStatus: 4, bankStatus: 4 } },
  });
  await tab(page, 'Games').tap();
  await openEarnMoney(page);

  const before = await cashOf(sandbox, asha);
  // A browser repeats a request by itself when its line breaks.
  await sandbox.turn('lose-answer', { path: '/api/quests/claim', times: 9 });
  await button(page, 'Claim').tap();
  await expect(page.getByText('Congratulations!')).toBeVisible();
  await expect(button(page, 'Claim')).toBeHidden();
  expect(await cashOf(sandbox, asha)).toBe(before + 50_00);
});

test('whoever comes on three days is rewarded on each', async ({ page, world }) => {
  const sandbox = await world.start('returning-player', { mobile: asha });
  const before = await bonusOf(sandbox);
  let earned = 0;
  for (const [index, reward] of [20, 30, 40].entries()) {
    await openEarnMoney(page);
    await button(page, 'Claim Now').tap();
    await expect(page.getByText(`Day ${index + 1} of Daily Rewards`)).toBeVisible();
    await expect(page.getByText(`₹${reward} Bonus!`)).toBeVisible();
    earned += reward;
    expect(await bonusOf(sandbox)).toBe(before + earned);
    // The first day ends at midnight, or at the next one if it began in the four hours before.
    await sandbox.turn('clock', { minutes: (index === 0 ? 28 : 24) * hour });
    await page.reload();
  }
});

test('an offer and a ticket lead to the tournaments', async ({ page, world }) => {
  const sandbox = await world.start('returning-player', { mobile: asha });
  await sandbox.turn('ticket', { mobile: asha, tournament: 'Evening Cup', worth: 10 });
  const atTournaments = async () => {
    await expect(tab(page, 'Games')).toHaveAttribute('aria-selected', 'true');
    await expect(page.getByRole('tab', { name: 'Tournaments' })).toHaveAttribute(
      'aria-selected',
      'true',
    );
  };
  await openEarnMoney(page);
  await page.getByRole('link', { name: 'View All' }).tap();
  await page.getByRole('link', { name: 'Tournaments' }).last().tap();
  await button(page, 'View Tournaments').tap();
  await atTournaments();

  await openEarnMoney(page);
  await page.getByRole('button', { name: /Evening Cup/ }).tap();
  await button(page, 'View Tournament').tap();
  await atTournaments();
});

test.describe('at a game table', () => {
  test.use({ viewport: onItsSide });

  test('a mission is activated, played and claimed without leaving the table', async ({
    page,
    world,
  }) => {
    const sandbox = await world.start('your-turn', { mobile: asha });
    const missions = button(page, 'Click to see available missions!');
    await comeBackOnTurn(page);
    await missions.tap();
    await button(page, 'Activate').tap();
    await expect(page.getByText('0/3 games played')).toBeVisible();
    await button(page, 'Close').first().tap();

    const before = await bonusOf(sandbox);
    for (let games = 0; games < 3; games++) {
      await sandbox.turn('next-deal', { deal: {} });
      await button(page, 'DROP').tap();
      await button(page, 'YES').tap();
      await expect(page.getByText(/^Game will start in/)).toBeVisible();
      await expect(button(page, 'DROP')).toBeVisible();
    }
    await missions.tap();
    await button(page, 'Claim').tap();
    await expect(page.getByText('Congratulations!')).toBeVisible();
    expect(await bonusOf(sandbox)).toBe(before + 15);
  });
});
