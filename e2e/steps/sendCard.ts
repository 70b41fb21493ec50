import type { Page } from '@playwright/test';
import type { Sandbox } from '../journey';
import { button } from './screen';

interface Choice {
  /** Before the first picture, the phone asks whether the app may see any. */
  isAsked?: boolean;
}

/** Chooses one of the sandbox's cards from the phone's gallery. */
export async function choosePicture(
  page: Page,
  sandbox: Sandbox,
  name: string,
  { isAsked = false }: Choice = {},
) {
  const picture = await fetch(`${sandbox.page}/specimens/${name}.png`);
  const buffer = Buffer.from(await picture.arrayBuffer());
  const chooser = page.waitForEvent('filechooser');
  await button(page, 'Choose from gallery').tap();
  if (isAsked) await button(page, 'Allow').tap();
  await (await chooser).setFiles({ name: `${name}.png`, mimeType: 'image/png', buffer });
}

export async function sendCard(page: Page, sandbox: Sandbox, name: string, choice?: Choice) {
  await choosePicture(page, sandbox, name, choice);
  await button(page, 'Use This Image').tap();
}
