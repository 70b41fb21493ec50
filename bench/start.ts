import { type Browser, chromium } from '@playwright/test';
import { startSandbox } from '../sandbox/main';
import { serveApp } from '../scripts/appServer';
import { buildBundle } from '../scripts/bundle';
import { findChromium } from '../scripts/chromium.mjs';
import { hostsFor } from '../scripts/hosts';
import { emptyApp } from './emptyApp';
import type { Figure } from './run';

const port = 7200;
const emptyAppPort = 7230;
const rounds = 9;

/** From opening the page to a screen that can be used, each round beside the empty app. */
export async function measureStart(): Promise<Figure[]> {
  const sandbox = await startSandbox({ port, situation: 'new-player', flavour: 'cash' });
  await serveApp({ port, flavour: 'cash', from: { folder: await buildBundle('web') } });
  await serveApp({
    port: emptyAppPort,
    flavour: 'cash',
    from: { folder: await emptyApp() },
  });
  const browser = await chromium.launch({ executablePath: findChromium() });

  const login: number[] = [];
  const empty: number[] = [];
  for (let round = 0; round < rounds; round++) {
    login.push(await timeTo(browser, hostsFor(port).app, 'login-number'));
    empty.push(await timeTo(browser, hostsFor(emptyAppPort).app, 'first-screen'));
  }
  await browser.close();
  await sandbox.stop();

  const ratio = (median(login) / median(empty)).toFixed(2);
  return [
    {
      name: 'Opening to the login screen',
      value: `${median(login)} ms`,
      yardstick: `empty app ${median(empty)} ms, ${ratio} times`,
    },
  ];
}

async function timeTo(browser: Browser, url: string, testId: string): Promise<number> {
  const context = await browser.newContext({ viewport: { width: 360, height: 640 } });
  const page = await context.newPage();
  const began = performance.now();
  await page.goto(url, { waitUntil: 'commit' });
  await page.getByTestId(testId).waitFor();
  const took = performance.now() - began;
  await context.close();
  return Math.round(took);
}

function median(values: number[]): number {
  return [...values].sort((a, b) => a - b)[Math.floor(values.length / 2)] ?? 0;
}
