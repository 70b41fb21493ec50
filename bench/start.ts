import type { Browser, Page } from '@playwright/test';
import { serveApp } from '../scripts/appServer';
import { hostsFor } from '../scripts/hosts';
import { emptyApp } from './emptyApp';
import type { Figure } from './figure';
import { app, emptyAppPort, signedIn, withApp } from './servedApp';
import { median } from './statistics';

const rounds = 15;

interface Screen {
  url: string;
  /** What a player touches first. */
  target: string;
  /** Fails unless the screen does what it is there for. */
  use?(page: Page): Promise<void>;
}

const empty: Screen = {
  url: hostsFor(emptyAppPort).app,
  target: '[data-testid="first-screen"]',
};
const login: Screen = {
  url: app,
  target: '[data-testid="login-number"]',
  async use(page) {
    await page.getByTestId('login-number').click();
    // A number gets only so many codes.
    await page.keyboard.type(`${9_100_000_000 + Math.round(performance.now())}`);
    await page.getByRole('button', { name: 'Continue' }).click();
    await page.getByTestId('login-code').waitFor();
  },
};
const lobby: Screen = { url: signedIn, target: '[aria-label="Play"]' };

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

async function timeTo(browser: Browser, { url, target, use }: Screen): Promise<number> {
  const context = await browser.newContext({ viewport: { width: 360, height: 640 } });
  const page = await context.newPage();
  // The page itself looks at each frame: questions from outside would come late and slow it down.
  await page.addInitScript(async (selector) => {
    for (let isOpen = false; !isOpen; ) {
      await new Promise(requestAnimationFrame);
      const element = document.querySelector(selector);
      const { x, y, width, height } = element?.getBoundingClientRect() ?? new DOMRect();
      const touched = document.elementFromPoint(x + width / 2, y + height / 2);
      isOpen = width > 0 && !!element?.contains(touched);
    }
    // By then the frame is drawn, and the page is free to answer.
    await new Promise((resolve) => setTimeout(resolve));
    console.debug('usable', performance.timeOrigin + performance.now());
  }, target);
  const usable = page.waitForEvent('console', (message) => message.text().startsWith('usable'));
  const began = performance.timeOrigin + performance.now();
  await page.goto(url, { waitUntil: 'commit' });
  const took = Number((await usable).text().split(' ')[1]) - began;
  await use?.(page);
  await context.close();
  return Math.round(took);
}
