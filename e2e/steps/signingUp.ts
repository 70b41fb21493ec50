import type { Page } from '@playwright/test';
import { expect, type Sandbox } from '../journey';

export const newcomer = '9812345678';

export const loginNumber = (page: Page) => page.getByTestId('login-number');
export const continueButton = (page: Page) => page.getByRole('button', { name: 'Continue' });

export async function sentCodes(sandbox: Sandbox): Promise<string[]> {
  return (await sandbox.read<{ code: string }[]>('sms')).map((message) => message.code);
}

/** The keyboard is open and waits for the number. */
export async function askForCode(page: Page, sandbox: Sandbox, mobile: string): Promise<string> {
  await expect(loginNumber(page)).toBeFocused();
  await page.keyboard.type(mobile);
  await continueButton(page).tap();
  await expect(page.getByTestId('login-code')).toBeFocused();
  return (await sentCodes(sandbox)).at(-1) ?? '';
}

/** Up to the field for the player's name. */
export async function signUp(page: Page, sandbox: Sandbox): Promise<void> {
  await page.keyboard.type(await askForCode(page, sandbox, newcomer));
  await continueButton(page).tap();
  await expect(page.getByTestId('display-name')).toBeFocused();
}
