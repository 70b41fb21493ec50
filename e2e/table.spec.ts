import type { Page } from '@playwright/test';
import { expect, test } from './journey';
import { card, drag, hand } from './steps/cards';
import {
  asha,
  atRest,
  backToTable,
  button,
  comeBackOnTurn,
  onItsSide,
  stakes,
  tab,
} from './steps/screen';

test.use({ viewport: onItsSide });

const table = (page: Page, game: string) => page.getByRole('tab', { name: `Table ${game}` });
const order = (page: Page) =>
  hand(page).evaluateAll((cards) => cards.map((one) => one.dataset.testid));

test('a player whose line breaks in their own turn goes on where they were', async ({
  page,
  context,
  world,
}) => {
  const sandbox = await world.start('one-card-from-declaring', { mobile: asha });
  await backToTable(page).tap();
  await button(page, 'SORT').tap();
  await expect(button(page, 'SORT')).toBeHidden();

  const loseLine = async () => {
    await context.setOffline(true);
    await sandbox.turn('disconnect', { mobile: asha, to: 'table' });
    await expect(page.getByText('Reconnecting...')).toBeVisible();
  };
  await loseLine();
  const sorted = await order(page);
  await drag(page, '13d', card(page, '3s'));
  await expect.poll(() => order(page)).not.toEqual(sorted);
  const arranged = await order(page);
  await context.setOffline(false);
  await expect(page.getByText('Reconnecting...')).toBeHidden();

  await button(page, 'Closed deck').tap();
  await expect(card(page, '10s')).toBeVisible();
  const picked = [...arranged, 'hand-10s'];
  expect(await order(page)).toEqual(picked);

  await page.reload();
  await backToTable(page).tap();
  await expect.poll(() => order(page)).toEqual(picked);

  await atRest(card(page, '13d'));
  await card(page, '13d').tap();
  await button(page, 'FINISH').tap();
  await loseLine();
  await button(page, 'YES').tap();
  await expect(page.getByRole('dialog', { name: 'Finish?' })).toContainText('Reconnecting...');
  await context.setOffline(false);
  await expect(button(page, 'DECLARE')).toBeVisible();
});

test('a second game is added beside the first, and the player switches between them', async ({
  page,
  world,
}) => {
  const sandbox = await world.start('your-turn', { mobile: asha });
  await comeBackOnTurn(page);
  await expect(hand(page)).toHaveCount(13);
  const first = await order(page);

  await button(page, 'Add Game').tap();
  await tab(page, 'Deals').tap();
  // The games for points slide away.
  const deals = stakes(page).filter({ hasNotText: 'Point Value' });
  const play = deals.getByRole('button', { name: 'Play' }).first();
  await atRest(play);
  await play.tap();
  // The first table waits for a move, and stays on screen.
  await expect(table(page, 'Deals')).toBeVisible();
  expect(await order(page)).toEqual(first);
  await table(page, 'Deals').tap();
  await expect(hand(page)).toHaveCount(0);

  await table(page, 'Points').tap();
  await expect(table(page, 'Points')).toHaveAttribute('aria-selected', 'true');
  expect(await order(page)).toEqual(first);
  await button(page, 'Closed deck').tap();
  await expect(hand(page)).toHaveCount(14);

  // The server answers late: the card has gone all the same.
  await sandbox.turn('delay', { path: '/table/discardCard', ms: 8000 });
  await atRest(hand(page).last());
  await hand(page).last().tap();
  await button(page, 'DISCARD').tap();
  await table(page, 'Deals').tap();
  await expect(hand(page)).toHaveCount(0);
  await table(page, 'Points').tap();
  const countInHand = () =>
    hand(page).evaluateAll(
      (cards) => cards.filter((one) => one.getBoundingClientRect().top > 180).length,
    );
  // Long before the server answers.
  await expect.poll(countInHand, { timeout: 5000 }).toBe(13);
});

test('who cannot pay for a second game adds cash, and finds the first table again', async ({
  page,
  world,
}) => {
  await world.start('your-turn', { mobile: asha });
  await comeBackOnTurn(page);
  await expect(hand(page)).toHaveCount(13);
  await button(page, 'Add Game').tap();
  await page.getByRole('radio', { name: '2 Players' }).tap();
  // At ₹10 a point a player takes ₹800 to the table.
  await stakes(page).filter({ hasText: '₹800' }).getByRole('button', { name: 'Add Cash' }).tap();
  await expect(page.getByRole('heading', { name: 'Add Cash', exact: true })).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(hand(page)).toHaveCount(13);
});
