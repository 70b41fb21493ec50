import type { Page } from '@playwright/test';
import { expect, test } from './journey';
import { asha, button, tab, tapPlay } from './steps/screen';
import { sendCard } from './steps/sendCard';

async function chooseDocument(page: Page, name: string) {
  await page.getByRole('radio', { name: 'Karnataka' }).tap();
  await button(page, 'Continue').tap();
  await button(page, name).tap();
}

test('an address is proved by a voter id that could not be read at first', async ({
  page,
  world,
}) => {
  const sandbox = await world.start('address-required', { mobile: asha });
  await sandbox.turn('fail', {
    path: '/api/user/extractPanDetails',
    times: 1,
    code: '2086',
    message: 'We could not read your card',
  });
  await tapPlay(page);
  await expect(page.getByText('Upload address document')).toBeVisible();
  await button(page, 'Continue').tap();

  for (const isFirst of [true, false]) {
    await chooseDocument(page, 'Or, Voter ID Card');
    for (const side of ['front', 'back']) {
      await button(page, `Upload ${side} side of your Voter ID`).tap();
      await sendCard(page, sandbox, 'pan-asha', { isAsked: isFirst && side === 'front' });
    }
    await button(page, 'Upload').tap();
    if (!isFirst) break;
    await expect(page.getByText('Verification Failed')).toBeVisible();
    await button(page, 'Retry').last().tap();
  }
  await expect(page.getByText('ABC1234567')).toBeVisible();
  await button(page, 'Confirm').dblclick();
  await button(page, 'Submit Details').dblclick();
  await expect(page.getByText('Your Voter ID verification is in progress')).toBeVisible();

  await sandbox.turn('clock', { minutes: 1 });
  await page.goto(sandbox.app);
  await tapPlay(page);
  await expect(tab(page, 'Games')).toBeHidden();
});
