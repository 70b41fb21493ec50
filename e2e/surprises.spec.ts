import type { Page } from '@playwright/test';
import { cashOf, expect, test } from './journey';
import { answerRightly } from './steps/answerRightly';
import { asha, button, untilTouchable } from './steps/screen';

/** Rubs in lines from side to side, as a thumb does. */
async function scratch(page: Page) {
  const cover = page.getByTestId('scratch-view');
  await untilTouchable(cover);
  const { x, y, width } = (await cover.boundingBox()) ?? { x: 0, y: 0, width: 0 };
  await page.mouse.move(x + 5, y + 20);
  await page.mouse.down();
  for (let line = 0; line < 8; line++) {
    await page.mouse.move(x + (line % 2 ? 5 : width - 5), y + 20 + line * 24, { steps: 10 });
  }
  await page.mouse.up();
}

test('a card is scratched, answered and paid, though the app dies in the middle', async ({
  page,
  world,
}) => {
  const sandbox = await world.start('returning-player', { mobile: asha });
  const before = await cashOf(sandbox, asha);
  await sandbox.turn('surprise', { mobile: asha, kind: 'scratchCard', prize: 1, minutes: 60 });
  const openCard = async () => {
    await page.goto(`${sandbox.app}/dl/scratchCard`);
    await page.getByRole('button', { name: 'Scratch Card', exact: true }).first().tap();
    await scratch(page);
  };
  await openCard();
  await expect(page.getByText('3/3 Chances Left')).toBeVisible();

  await openCard();
  await answerRightly(page);
  await expect(page.getByText("You've done it!")).toBeVisible();
  expect(await cashOf(sandbox, asha)).toBe(before + 50_00);
  await button(page, "Let's Play Now").tap();
  await expect(page.getByRole('tab', { name: /Games$/ }).first()).toBeVisible();
});
