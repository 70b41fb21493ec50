import type { Page } from '@playwright/test';
import type { Sandbox } from './journey';
import { button } from './screen';

/** Chooses one of the sandbox's cards. Before the first, the phone asks whether the app may see pictures. */
export async function sendCard(
  page: Page,
  sandbox: Sandbox,
  name: string,
  { isAsked = false } = {},
) {
  const picture = await fetch(`${sandbox.page}/specimens/${name}.png`);
  const buffer = Buffer.from(await picture.arrayBuffer());
  const chooser = page.waitForEvent('filechooser');
  await button(page, 'Choose from gallery').tap();
  if (isAsked) await button(page, 'Allow').tap();
  await (await chooser).setFiles({ name: `${name}.png`, mimeType: 'image/png', buffer });
  await button(page, 'Use This Image').tap();
}
