import { expect, test } from './journey';
import { asha, onItsSide } from './steps/screen';

test.use({ viewport: onItsSide });

test('who cannot see the table wins a game with a keyboard and a screen reader', async ({
  page,
  world,
}) => {
  const session = await page.context().newCDPSession(page);
  const tabKey = { key: 'Tab', code: 'Tab', windowsVirtualKeyCode: 9 };
  const focused = `(({ ariaLabel, textContent }) => ariaLabel ?? textContent)(
    document.querySelector(':focus') ?? {},
  )`;
  /**
   * Goes from one thing to the next, hears what it is called, and presses the one that was sought. So many
   * steps would take minutes if each were drawn for the journey's trace, which the session's are not.
   */
  const press = async (sought: string | RegExp) => {
    let heard = '';
    while (!heard.match(sought)) {
      await session.send('Input.dispatchKeyEvent', { type: 'rawKeyDown', ...tabKey });
      await session.send('Input.dispatchKeyEvent', { type: 'keyUp', ...tabKey });
      const { result } = await session.send('Runtime.evaluate', { expression: focused });
      heard = `${result.value}`;
    }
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
  // The open deck may show a card of the same name.
  const pick = (card: string) => press(new RegExp(`^${card}`));
  for (const rank of ['4', '10']) {
    for (const suit of ['clubs', 'diamonds', 'hearts']) await pick(`${rank} of ${suit}`);
    if (rank === '10') await pick('10 of spades');
    await press('GROUP');
  }
  await expect(page.locator('body')).toMatchAriaSnapshot(`
    - group "Group 3":
      - checkbox "4 of clubs"
      - checkbox "4 of diamonds"
      - checkbox "4 of hearts"
  `);

  await pick('King of diamonds');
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
