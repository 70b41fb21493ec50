import type { Browser, Locator, Page } from '@playwright/test';
import { serveApp } from '../scripts/appServer';
import { hostsFor } from '../scripts/hosts';
import { emptyApp } from './emptyApp';
import type { Figure } from './run';
import { app, emptyAppPort, signedIn, withApp } from './servedApp';
import { median } from './statistics';

const rounds = 9;

interface Screen {
  url: string;
  /** What has to be there before a player can do something. */
  find(page: Page): Locator;
}

const empty: Screen = {
  url: hostsFor(emptyAppPort).app,
  find: (page) => page.getByTestId('first-screen'),
};
const login: Screen = { url: app, find: (page) => page.getByTestId('login-number') };
const lobby: Screen = {
  url: signedIn,
  find: (page) => page.getByRole('button', { name: 'Play' }).first(),
};

/** From opening the page to a screen that can be used, each round beside the empty app. */
export function measureStart(): Promise<Figure[]> {
  return withApp('returning-player', async (browser) => {
    const from = { folder: await emptyApp() };
    const emptyServer = await serveApp({ port: emptyAppPort, flavour: 'cash', from });
    const screens = [empty, login, lobby];
    const times: number[][] = screens.map(() => []);
    for (let round = 0; round < rounds; round++) {
      for (const [i, screen] of screens.entries()) times[i]?.push(await timeTo(browser, screen));
    }
    emptyServer.close();

    const [toEmpty = 0, toLogin = 0, toLobby = 0] = times.map(median);
    const beside = (time: number) =>
      `empty app ${toEmpty} ms, ${(time / toEmpty).toFixed(2)} times`;
    return [
      {
        name: 'Opening to the login screen',
        value: `${toLogin} ms`,
        yardstick: beside(toLogin),
      },
      { name: 'Opening to the lobby', value: `${toLobby} ms`, yardstick: beside(toLobby) },
    ];
  });
}

async function timeTo(browser: Browser, { url, find }: Screen): Promise<number> {
  const context = await browser.newContext({ viewport: { width: 360, height: 640 } });
  const page = await context.newPage();
  const began = performance.now();
  await page.goto(url, { waitUntil: 'commit' });
  await find(page).waitFor();
  const took = performance.now() - began;
  await context.close();
  return Math.round(took);
}
