import { type Browser, chromium } from '@playwright/test';
import { startSandbox } from '../sandbox/main';
import { serveApp } from '../scripts/appServer';
import { buildBundle } from '../scripts/bundle';
import { findChromium } from '../scripts/chromium.mjs';
import { hostsFor } from '../scripts/hosts';

/** Twenty ports for the app and its sandbox, and one more for the empty app. */
export const port = Number(process.env.BENCH_PORT ?? 7200);
export const emptyAppPort = port + 20;

const hosts = hostsFor(port);
export const app = hosts.app;
/** Opens the app as a player who has signed in before. */
export const signedIn = `${hosts.page}/sign-in?mobile=9000000001`;

/** The button that joins a game of the lobby. */
export const joinButton = '[data-testid="stake"] > :last-child [role="button"]';

/** Serves the app in a named situation for as long as a measurement takes. */
export async function withApp<Result>(
  situation: string,
  measure: (browser: Browser) => Promise<Result>,
): Promise<Result> {
  const folder = await buildBundle('web');
  const sandbox = await startSandbox({ port, situation, flavour: 'cash' });
  const server = await serveApp({ port, flavour: 'cash', from: { folder } });
  const browser = await chromium.launch({ executablePath: findChromium() });
  try {
    return await measure(browser);
  } finally {
    await browser.close();
    server.close();
    await sandbox.stop();
  }
}
