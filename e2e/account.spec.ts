import type { Locator, Page } from '@playwright/test';
import { expect, test } from './journey';
import {
  asha,
  backToTable,
  button,
  onItsSide,
  openStatement,
  playButtons,
  tab,
  upright,
} from './steps/screen';

const entries = (page: Page) => page.getByTestId('statement-entry');

test('a game that was given up stands in the statement with its price', async ({ page, world }) => {
  await page.setViewportSize(onItsSide);
  await world.start('your-turn', { mobile: asha });
  await backToTable(page).tap();
  await button(page, 'Leave').tap();
  await page.getByText('Leave table').tap();
  await expect(playButtons(page).first()).toBeVisible();

  await page.setViewportSize(upright);
  await tab(page, 'Wallet').tap();
  await expect(page.getByText('₹ 480').first()).toBeVisible();
  await button(page, 'View Statement').tap();
  await expect(entries(page).first()).toContainText('Points Table');
  await expect(entries(page).first()).toContainText('- ₹ 20');
  await expect(entries(page).last()).toContainText('₹ 500');

  await entries(page).first().tap();
  await expect(page.getByText('Game Details')).toBeVisible();
  await page.getByRole('button', { name: /^Game Id:/ }).tap();
  await expect(page.getByText('No Invoice is generated on winning a points game')).toBeVisible();
});

test('a statement that takes its time holds nobody back from their turn', async ({
  page,
  world,
}) => {
  const sandbox = await world.start('your-turn', { mobile: asha });
  await openStatement(page);
  await sandbox.turn('delay', { path: '/api/user/downloadStatement', ms: 5000 });
  await page.getByRole('button', { name: /download older account statements/ }).tap();
  await page.getByRole('radio').first().tap();
  const file = page.waitForEvent('download');
  await button(page, 'Download Now').tap();
  await backToTable(page).tap();
  await expect(page.getByText('Download Completed')).toBeVisible();
  await button(page, 'Go to Lobby').tap();
  expect((await file).suggestedFilename()).toMatch(/^Velquaron-Statement-.+\.pdf$/);
});

/** Boxes in the place of letters are all of one width. */
const widthsOfLetters = (text: Locator) =>
  text.evaluate((element) => {
    const pen = new OffscreenCanvas(0, 0).getContext('2d') as OffscreenCanvasRenderingContext2D;
    pen.font = getComputedStyle(element).font;
    const widths = [...`${element.textContent}`].map((letter) => pen.measureText(letter).width);
    return new Set(widths).size;
  });

test('another language changes the whole app at once, and is there after a reload', async ({
  page,
  world,
}) => {
  await world.start('returning-player', { mobile: asha });
  await tab(page, 'Wallet').tap();
  await expect(button(page, 'View Statement')).toBeVisible();
  await tab(page, 'My Profile').tap();
  await button(page, 'Edit profile').tap();
  await button(page, 'LANGUAGE English').tap();
  for (const name of ['हिंदी', 'தமிழ்', 'ಕನ್ನಡ', 'తెలుగు', 'മലയാളം']) {
    await expect.poll(() => widthsOfLetters(page.getByText(name))).toBeGreaterThan(1);
  }
  await page.getByRole('radio', { name: 'हिंदी' }).tap();
  await button(page, 'Go back').tap();

  await expect(page.getByText('ईमेल नहीं जोड़ा है')).toBeVisible();
  await tab(page, 'वॉलेट').tap();
  await expect(button(page, 'स्टेटमेंट देखें')).toBeVisible();
  await page.reload();
  await expect(tab(page, 'वॉलेट')).toBeVisible();
});
