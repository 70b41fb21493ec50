import { toRupees } from '../money';
import { cashOf, expect, test } from './journey';
import { answerRightly } from './steps/answerRightly';
import { asha, button, openEarnMoney, tab } from './steps/screen';

const weekInMinutes = 7 * 24 * 60;
/** From now to a minute before the next Friday, 8 PM in India. The clock began on a Thursday. */
const minutesToEvent = () => {
  const indianTime = Date.now() / 60_000 + 5.5 * 60;
  const fridayEvening = (24 + 20) * 60 - 1;
  return weekInMinutes - ((indianTime - fridayEvening) % weekInMinutes);
};
const eventInMinutes = 52 * 60;

test('an event begins, a spin of its wheel is won, and the hall of fame tells of it', async ({
  page,
  world,
}) => {
  const sandbox = await world.start('returning-player', { mobile: asha, hasEvent: true });
  await sandbox.turn('clock', { minutes: minutesToEvent() });
  await page.reload();
  await openEarnMoney(page);
  await expect(page.getByText('Surprises', { exact: true })).toBeVisible();

  await sandbox.turn('clock', { minutes: 2 });
  await tab(page, 'Games').tap();
  await openEarnMoney(page);
  const before = await cashOf(sandbox, asha);
  await button(page, 'Spin Now').tap();
  await page.getByRole('dialog').getByRole('button', { name: 'Spin Now' }).tap();
  await answerRightly(page);
  await expect(page.getByText("You've done it!")).toBeVisible();
  const won = toRupees((await cashOf(sandbox, asha)) - before);
  expect(won).toBeGreaterThan(0);

  await sandbox.turn('configuration', {
    record: 'app',
    fields: { ulmarcExperiments: { VQ_hofExperiment: { value: 'TEST_A' } } },
  });
  await sandbox.turn('clock', { minutes: eventInMinutes });
  await page.reload();
  await openEarnMoney(page);
  await page.getByRole('link', { name: 'Hall of fame' }).tap();
  await expect(page.getByText('Congratulations! You are on the top')).toBeVisible();
  await expect(page.getByText(`Won ₹${won.toLocaleString('en-IN')}`)).toBeVisible();
});
