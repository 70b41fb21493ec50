import type { Page } from '@playwright/test';
import { expect, test } from './journey';
import { asha, tab } from './steps/screen';

/** Pushes the banners on until the wanted one stands, and taps it. */
async function tapBanner(page: Page, name: string) {
  const wanted = page.getByRole('link', { name, exact: true });
  await page.mouse.move(180, 120);
  await expect(async () => {
    if (!(await wanted.isVisible())) await page.mouse.wheel(300, 0);
    await expect(wanted).toBeInViewport({ ratio: 1, timeout: 1000 });
  }).toPass();
  await wanted.tap();
}

test('a banner leads where it says', async ({ page, world }) => {
  await world.start('returning-player', { mobile: asha });
  await expect(tab(page, 'Games')).toBeVisible();
  await tapBanner(page, 'Win ₹1,000');
  await expect(tab(page, 'Referral')).toHaveAttribute('aria-selected', 'true');

  await tab(page, 'Games').tap();
  await tapBanner(page, '10% bonus on every deposit');
  const terms = page.locator('iframe').last().contentFrame();
  await expect(terms.getByText('brings a bonus of 10%')).toBeVisible();
});
