import { expect, test } from './journey';
import { asha } from './steps/screen';

test.use({ viewport: { width: 800, height: 360 } });

test('who cannot see the table wins a game with a keyboard and a screen reader', async ({
  page,
  world,
}) => {
  test.slow();
  /** Goes from one thing to the next, hears what it is called, and presses the one that was sought. */
  const press = async (sought: string | RegExp) => {
    await expect(async () => {
      await page.keyboard.press('Tab');
      const heard = await page.evaluate(
        () => document.activeElement?.ariaLabel ?? document.activeElement?.textContent,
      );
      expect(heard).toMatch(sought);
    }).toPass({ intervals: [0] });
    await page.keyboard.press('Enter');
  };
  const announced = (text: string | RegExp) => expect(page.getByRole('log')).toContainText(text);

  await world.start('one-card-from-declaring', { mobile: asha });
  await page.getByRole('button', { name: /^Back to your table/ }).waitFor();
  await press(/^Back to your table/);
  await announced(/Your Turn \d+ seconds. Open deck: /);
  await press('SORT');
  await press('Closed deck');
  await announced('10 of spades');
  for (const rank of ['4', '10']) {
    for (const suit of ['clubs', 'diamonds', 'hearts']) await press(`${rank} of ${suit}`);
    if (rank === '10') await press('10 of spades');
    await press('GROUP');
  }
  await expect(page.locator('body')).toMatchAriaSnapshot(`
    - group "Group 3":
      - checkbox "4 of clubs"
      - checkbox "4 of diamonds"
      - checkbox "4 of hearts"
  `);

  await press('King of diamonds');
  await expect(page.getByRole('checkbox', { name: 'King of diamonds' })).toBeChecked();
  await press('FINISH');
  await expect(page.getByRole('dialog', { name: 'Finish?' })).toBeVisible();
  await press('YES');
  await press('DECLARE');
  await expect(page.getByRole('dialog', { name: 'Declare?' })).toBeVisible();
  await press('YES');
  await announced(/You Won ₹/);
  await expect(
    page.getByRole('row', { name: /^Asha Won Ace of spades; 2 of spades/ }),
  ).toBeVisible();
});
