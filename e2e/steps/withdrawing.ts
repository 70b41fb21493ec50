import type { Page } from '@playwright/test';
import { expect, type Sandbox } from '../journey';
import { button } from './screen';

/** Places the withdrawal that was asked for, with the code from the player's messages. */
export async function confirmByCode(page: Page, { read }: Sandbox): Promise<void> {
  const field = page.getByTestId('withdrawal-code');
  await expect(field).toBeVisible();
  const messages = await read<{ code?: string }[]>('sms');
  await field.fill(messages.at(-1)?.code ?? '');
  await button(page, 'Verify and Withdraw').tap();
  await expect(page.getByText('Withdrawal request placed')).toBeVisible();
}
