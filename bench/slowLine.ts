import type { Browser } from '@playwright/test';
import { serveApp } from '../scripts/appServer';
import { hostsFor } from '../scripts/hosts';
import { emptyApp } from './emptyApp';
import type { Figure } from './figure';
import { app, emptyAppPort, joinButton, signedIn, withApp } from './servedApp';

/** So long that the processor's own work hardly counts beside it. */
const roundTripMs = 4000;

/** How many answers a returning player waits for, one after the other, until a game can be joined. */
export function measureSlowLine(): Promise<Figure[]> {
  return withApp('returning-player', async (browser) => {
    const folder = await emptyApp();
    const server = await serveApp({ port: emptyAppPort, flavour: 'cash', from: { folder } });
    const emptyAddress = hostsFor(emptyAppPort).app;
    const toEmpty = await roundTrips(browser, emptyAddress, '[data-testid="first-screen"]');
    const toLobby = await roundTrips(browser, app, joinButton, signedIn);
    server.close();
    return [
      {
        name: 'Slow line, round trips to the first game',
        value: toLobby.toFixed(1),
        yardstick: `target 3; empty app ${toEmpty.toFixed(1)}, ${(toLobby / toEmpty).toFixed(2)} times`,
      },
    ];
  });
}

/** The first visit, on a quick line, leaves the code on the device. */
async function roundTrips(
  browser: Browser,
  address: string,
  target: string,
  firstVisit = address,
): Promise<number> {
  const context = await browser.newContext({ viewport: { width: 360, height: 640 } });
  const page = await context.newPage();
  await page.goto(firstVisit);
  await page.locator(target).first().waitFor();

  const session = await context.newCDPSession(page);
  await session.send('Network.emulateNetworkConditions', {
    offline: false,
    latency: roundTripMs,
    downloadThroughput: -1,
    uploadThroughput: -1,
  });
  const start = performance.now();
  await page.goto(address, { waitUntil: 'commit' });
  await page.locator(target).first().waitFor();
  const time = performance.now() - start;
  await context.close();
  return time / roundTripMs;
}
