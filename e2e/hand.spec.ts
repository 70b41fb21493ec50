import { expect, test } from './journey';
import { arrangeWinningHand, card, drag, hand } from './steps/cards';
import { asha, backToTable, button, onItsSide } from './steps/screen';

test.use({ viewport: onItsSide });

test('a hand is arranged, finished with and declared', async ({ page, world }) => {
  await world.start('one-card-from-declaring', { mobile: asha });
  await backToTable(page).tap();
  await arrangeWinningHand(page);

  await drag(page, '13d', page.getByText('Finish Here'));
  await expect(page.getByText('Are you sure you want to finish?')).toBeVisible();
  await button(page, 'NO').tap();
  await expect(card(page, '13d')).toBeVisible();
  await drag(page, '13d', page.getByText('Finish Here'));
  await button(page, 'YES').tap();
  await expect(card(page, '13d')).toBeHidden();

  await button(page, 'DECLARE').tap();
  await button(page, 'YES').tap();
  await expect(page.getByRole('row', { name: /^Asha/ })).toBeVisible();
});

test('a card dragged to the open deck is discarded, but only by whoever has picked one', async ({
  page,
  world,
}) => {
  await world.start('your-turn', { mobile: asha });
  await backToTable(page).tap();
  const cards = hand(page);
  await expect(cards).toHaveCount(13);
  const [first = ''] = await cards.evaluateAll((all) => all.map((one) => one.dataset.testid ?? ''));
  const code = first.replace('hand-', '');

  await drag(page, code, page.getByRole('button', { name: /^Open deck/ }));
  await expect(cards).toHaveCount(13);
  await button(page, 'Closed deck').tap();
  await expect(cards).toHaveCount(14);
  // A busy phone tells of a quick finger's whole way at once.
  await drag(page, code, page.getByRole('button', { name: /^Open deck/ }), 1);
  await expect(cards).toHaveCount(13);
});
