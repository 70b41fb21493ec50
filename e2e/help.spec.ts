import type { Page } from '@playwright/test';
import { expect, test } from './journey';
import { asha, button, ravi } from './steps/screen';
import { choosePicture } from './steps/sendCard';

interface SupportRecord {
  what: string;
  transactionId?: string;
  topic?: string;
  subtopic?: string;
  description?: string;
  files?: { type: string }[];
}

const path = '/_uploads/api/freshdesk/createTicket';
const complaint = 'My prize of Sunday has not come.';

/** From the lobby to the question what the player needs help with. */
async function askForHelp(page: Page, app: string) {
  await expect(page.getByRole('tab', { name: 'Games' }).last()).toBeVisible();
  await page.goto(`${app}/dl/helpCenter`);
  await page.getByRole('radio', { name: 'English' }).tap();
  await button(page, 'Talk to us').tap();
}

/** From the lobby to the form for a tournament's prize that did not come. */
async function complainAboutPrize(page: Page, app: string) {
  await askForHelp(page, app);
  await page.getByRole('button', { name: /^Others/ }).tap();
  await button(page, 'Tournaments').tap();
  await button(page, 'I have not received my prize').tap();
  await page.getByRole('textbox', { name: 'Tell us more' }).fill(complaint);
}

test('a ticket with two pictures reaches support once, though its answer is lost', async ({
  page,
  world,
}) => {
  const sandbox = await world.start('returning-player', { mobile: asha });
  await complainAboutPrize(page, sandbox.app);
  for (const [index, name] of ['pan-asha', 'pan-ravi'].entries()) {
    await page.getByTestId('add-files').tap();
    await choosePicture(page, sandbox, name, { isAsked: index === 0 });
    await expect(page.getByRole('button', { name: /^Remove/ })).toHaveCount(index + 1);
  }

  await sandbox.turn('lose-answer', { path, times: 1 });
  for (let taps = 0; taps < 2; taps++) {
    await button(page, 'Submit and call us').tap();
    await expect(page.getByRole('link', { name: 'Call' })).toBeVisible();
    await page.keyboard.press('Escape');
  }
  const cases = await sandbox.read<SupportRecord[]>('support');
  expect(cases).toMatchObject([
    {
      what: 'ticket',
      topic: 'Tournaments',
      subtopic: 'I have not received my prize',
      description: complaint,
      files: [{ type: 'image/jpeg' }, { type: 'image/jpeg' }],
    },
  ]);
});

test('support calls back in the slot that it has promised', async ({ page, world }) => {
  const sandbox = await world.start('returning-player', { mobile: ravi });
  await complainAboutPrize(page, sandbox.app);
  await button(page, 'Submit and contact us').tap();
  await button(page, 'Okay').tap();
  await expect(page.getByText(/^Today, \d+:\d\d[ap]m - \d+:\d\d[ap]m$/)).toBeVisible();

  await sandbox.turn('clock', { minutes: 15 });
  const cases = await sandbox.read<SupportRecord[]>('support');
  expect(cases).toMatchObject([
    { what: 'call', description: complaint },
    { what: 'An agent calls' },
  ]);
});

test('a failed deposit is three taps from the help center, and support gets to know which it was', async ({
  page,
  world,
}) => {
  const sandbox = await world.start('much-to-ask-about', { mobile: asha });
  await askForHelp(page, sandbox.app);
  await page.getByRole('button', { name: /^Add Cash/ }).tap();
  await page.getByRole('button', { name: /XXXX-1111/ }).tap();
  await expect(page.getByText('Add Cash via debit card failed')).toBeVisible();
  const id = await page.getByText(/^#VQ/).textContent();
  await button(page, 'Call now').tap();
  await expect(page.getByRole('link', { name: 'Call' })).toBeVisible();
  const cases = await sandbox.read<SupportRecord[]>('support');
  expect(cases).toMatchObject([{ what: 'ticket', transactionId: id?.slice(1) }]);
});
