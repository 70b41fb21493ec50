import type { BrowserContext, Page } from '@playwright/test';

/** How many times slower the processor of a cheap phone is. */
export const slowdown = 4;

export async function slowPage(context: BrowserContext): Promise<Page> {
  const page = await context.newPage();
  const session = await context.newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: slowdown });
  return page;
}
