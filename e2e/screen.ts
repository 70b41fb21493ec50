import type { Page } from '@playwright/test';

/** The numbers of players whom the sandbox knows. */
export const asha = '9000000001';
export const ravi = '9000000002';

export const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

/** A tab of the lobby. */
export const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true });

/** In the lobby, while the player still has a seat at a table. */
export const backToTable = (page: Page) =>
  page.getByRole('button', { name: /^Back to your table/ });
