import type { Browser } from '@playwright/test';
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

/** How long a returning player waits on a slow line until a game can be joined. */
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
    ];
  });
}

async function timeTo(
  browser: Browser,
  { address, target }: { address: string; target: string },
  { latency, throughput }: typeof slowLine,
  visit: 'code is there' | 'code is missing',
): Promise<number> {
  const context = await browser.newContext({ viewport: { width: 360, height: 640 } });
  // Leaves the session with the browser, without opening the app.
  await context.request.get(signedIn, { maxRedirects: 0 });
  const page = await context.newPage();
  if (visit === 'code is there') {
    await page.goto(address);
    await page.locator(target).first().waitFor();
  }

  const session = await context.newCDPSession(page);
  await session.send('Network.emulateNetworkConditions', {
    offline: false,
    latency,
    downloadThroughput: throughput,
    uploadThroughput: throughput,
  });
  const start = performance.now();
  await page.goto(address, { waitUntil: 'commit' });
  await page.locator(target).first().waitFor();
  const time = performance.now() - start;
  await context.close();
  return time;
}
