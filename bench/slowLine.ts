import type { Browser, Page } from '@playwright/test';
import { serveApp } from '../scripts/appServer';
import { hostsFor } from '../scripts/hosts';
import { emptyApp } from './emptyApp';
import type { Figure } from './figure';
import { app, emptyAppPort, joinButton, signedIn, withApp } from './servedApp';

/** So long that the processor's own work hardly counts beside it. */
const roundTripMs = 4000;
const anyThroughput = -1;
/** A village's line: 300 ms there and back, 1.6 Mbit/s. */
const slowLine = { latency: 300, throughput: 200_000 };

/** How long a returning player waits on a slow line until a game can be joined, and for its table. */
export function measureSlowLine(): Promise<Figure[]> {
  return withApp('returning-player', async (browser) => {
    const folder = await emptyApp();
    const server = await serveApp({ port: emptyAppPort, flavour: 'cash', from: { folder } });
    const empty = { address: hostsFor(emptyAppPort).app, target: '[data-testid="first-screen"]' };
    const lobby = { address: app, target: joinButton };

    const line = { latency: roundTripMs, throughput: anyThroughput };
    const toEmpty = (await timeTo(browser, empty, line, 'code is there')) / roundTripMs;
    const toLobby = (await timeTo(browser, lobby, line, 'code is there')) / roundTripMs;
    const emptyAnew = await timeTo(browser, empty, slowLine, 'code is missing');
    const lobbyAnew = await timeTo(browser, lobby, slowLine, 'code is missing');
    server.close();
    const toTable = (await timeToTable(browser)) / roundTripMs;
    return [
      {
        name: 'Round trips to the first game',
        value: toLobby.toFixed(1),
        yardstick: `target 3; empty app ${toEmpty.toFixed(1)}, ${(toLobby / toEmpty).toFixed(2)} times`,
      },
      {
        name: 'To the first game, the code fetched as well',
        value: `${Math.round(lobbyAnew)} ms`,
        yardstick: `empty app ${Math.round(emptyAnew)} ms, ${(lobbyAnew / emptyAnew).toFixed(2)} times`,
      },
      {
        name: 'Round trips from Play to a cash table',
        value: toTable.toFixed(1),
        yardstick: 'target 3',
      },
    ];
  });
}

async function timeTo(
  browser: Browser,
  { address, target }: { address: string; target: string },
  { latency, throughput }: typeof slowLine,
  visit: 'code is there' | 'code is missing',
): Promise<number> {
  const context = await browser.newContext({
    viewport: { width: 360, height: 640 },
    hasTouch: true,
  });
  // Leaves the session with the browser, without opening the app.
  await context.request.get(signedIn, { maxRedirects: 0 });
  const page = await context.newPage();
  if (visit === 'code is there') {
    await page.goto(address);
    await page.locator(target).first().waitFor();
  }

  await slowDown(page, { latency, throughput });
  const start = performance.now();
  await page.goto(address, { waitUntil: 'commit' });
  await page.locator(target).first().waitFor();
  const time = performance.now() - start;
  await context.close();
  return time;
}

async function timeToTable(browser: Browser): Promise<number> {
  const context = await browser.newContext({
    viewport: { width: 360, height: 640 },
    hasTouch: true,
    permissions: ['geolocation'],
    geolocation: { latitude: 12.97, longitude: 77.59 },
  });
  const page = await context.newPage();
  await page.goto(signedIn);
  await page.locator(joinButton).first().waitFor();
  // What the lobby fetches for later is there as well.
  await page.waitForLoadState('networkidle');
  await slowDown(page, { latency: roundTripMs, throughput: anyThroughput });
  const start = performance.now();
  await page.locator(joinButton).first().click();
  await page.getByText('Turn your phone').waitFor();
  const time = performance.now() - start;
  await context.close();
  return time;
}

async function slowDown(page: Page, { latency, throughput }: typeof slowLine): Promise<void> {
  const session = await page.context().newCDPSession(page);
  await session.send('Network.emulateNetworkConditions', {
    offline: false,
    latency,
    downloadThroughput: throughput,
    uploadThroughput: throughput,
  });
}
