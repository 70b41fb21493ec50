import type { Locator } from '@playwright/test';
import { expect, test } from './journey';
import { asha } from './steps/screen';

test.use({ viewport: { width: 700, height: 400 }, hasTouch: false, isMobile: false });

test("a computer's window shows the whole phone, whatever its size becomes", async ({
  page,
  world,
}) => {
  await world.start('your-turn', { mobile: asha });
  const phone = page.frameLocator('iframe[name="phone"]');
  const isWhole = async (foot: Locator) => {
    for (const [width, height] of [
      [1280, 800],
      [1000, 560],
      [400, 700],
    ] as const) {
      await page.setViewportSize({ width, height });
      await expect(foot).toBeInViewport({ ratio: 0.99 });
    }
  };
  await isWhole(phone.getByRole('tab', { name: 'My Profile' }));
  await phone.getByRole('button', { name: /^Back to your table/ }).click();
  await isWhole(phone.getByRole('button', { name: 'Sort' }));
  const history = phone.getByRole('button', { name: 'Game History' });
  const besideTable = () =>
    history.evaluate((tab) => window.innerWidth - tab.getBoundingClientRect().right);
  await expect.poll(besideTable).toBeLessThan(1);
});
