import type { CDPSession } from '@playwright/test';
import type { Figure } from './figure';
import { watchMainThread } from './mainThread';
import { joinButton, signedIn, withApp } from './servedApp';

/** The first requests are over by then, and what moves to be noticed has come to rest. */
const settlingMs = 25_000;
const watchedMs = 30_000;
const anHour = 3_600_000;

/** What a lobby that nobody touches takes of a phone's processor and data. */
export function measureIdleLobby(): Promise<Figure[]> {
  return withApp('returning-player', async (browser) => {
    const context = await browser.newContext({
      viewport: { width: 360, height: 640 },
      hasTouch: true,
    });
    const page = await context.newPage();
    const session = await context.newCDPSession(page);
    const worked = await watchMainThread(session);
    const received = await watchLine(session);
    const watch = async () => {
      const before = { work: await worked(), bytes: received() };
      await page.waitForTimeout(watchedMs);
      return { work: (await worked()) - before.work, bytes: received() - before.bytes };
    };

    const atRest = await watch();
    await page.goto(signedIn);
    await page.locator(joinButton).first().waitFor();
    await page.waitForTimeout(settlingMs);
    const lobby = await watch();
    const share = ({ work }: typeof lobby) => `${((100 * work) / watchedMs).toFixed(1)} %`;
    return [
      {
        name: 'A lobby that nobody touches: processor',
        value: share(lobby),
        yardstick: `an empty page ${share(atRest)}`,
      },
      {
        name: 'A lobby that nobody touches: data',
        value: `${((lobby.bytes * anHour) / watchedMs / 1e6).toFixed(1)} MB an hour`,
      },
    ];
  });
}

/** Counts the bytes that the page is sent. */
async function watchLine(session: CDPSession): Promise<() => number> {
  let bytes = 0;
  session.on('Network.loadingFinished', ({ encodedDataLength }) => {
    bytes += encodedDataLength;
  });
  session.on('Network.webSocketFrameReceived', ({ response }) => {
    bytes += response.payloadData.length;
  });
  await session.send('Network.enable');
  return () => bytes;
}
