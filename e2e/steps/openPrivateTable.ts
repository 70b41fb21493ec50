import { expect, type Page } from '@playwright/test';
import { button, onItsSide, stakes, tab } from './screen';

/** From the lobby. Gives the code for friends, which stays on the screen. */
export async function openPrivateTable(page: Page): Promise<string> {
  await tab(page, 'Private Tables').tap();
  await stakes(page).getByRole('button', { name: 'Create' }).first().tap();
  await expect(page.getByText('Turn your phone')).toBeVisible();
  await page.setViewportSize(onItsSide);
  await page
    .getByRole('button', { name: /Invite/ })
    .first()
    .tap();
  return (await button(page, 'Copy').innerText()).trim();
}
