import type { Page } from '@playwright/test';
import { expect } from '../journey';
import { button } from './screen';

/** From the lobby to the ways to pay for the smallest pack. */
export async function choosePack(page: Page): Promise<void> {
  await page
    .getByRole('button', { name: /^Add cash/i })
    .first()
    .tap();
  await button(page, 'Continue • ₹100').tap();
}

export const isPaid = (page: Page) =>
  expect(page.getByRole('heading', { name: 'Successfully Added' })).toBeVisible();
